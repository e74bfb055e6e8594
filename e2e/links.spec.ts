/*
 * Sends links to the app at launch, while it runs, through push messages and as deferred links,
 * and checks which screen opens and what it replaces. Addresses are looked up at
 * `/common/get-route`, so `lookUps` shows which links were really followed, while `reportedLinks`
 * shows which were passed on to attribution. Some pages of the web site end up in a sheet instead.
 * Setup that shapes the start, such as a held splash, an init script or the fake clock, has to
 * come before the app is opened.
 */
import type { Page } from '@playwright/test';

import { expect, launchWith, openApp, openLink, platformCalls, test, type Services } from './app';
import { hotelSearches, nextYear, openHotelList } from './hotels';

const listTitle = 'hotel-list-header-title';
const summary = 'hotel-list-search-display-mode';
const sheet = 'web-view-modal';
const alertBox = 'alert-modal';
const ok = 'alert-modal-ok-button';

/** The addresses whose pages the app asked for. */
async function lookUps(services: Services) {
  return (await services.requests('/common/get-route')).map(({ body }) => body?.url);
}

const reportedLinks = async (page: Page) =>
  (await platformCalls(page, 'attribution')).filter(({ call }) => call === 'reportLink');

test('a search link opens its hotels with its dates and guests', async ({ page, services }) => {
  const link = (query: string) => `${services.address}/search?type=otel&url=antalya-otelleri&${query}`;
  const dateText = `01 - 06 Temmuz ${nextYear}`;
  await launchWith(page, link(`firstDay=${nextYear}-07-01&endDay=${nextYear}-07-06&adult=2&child=1&childAges=5`));
  await expect(page.getByTestId(summary)).toHaveText(new RegExp(`${dateText}, 2 Yetişkin, 1 Çocuk$`));

  // Missing or invalid parts of the next link keep their values, though it comes while the first one's hotels show.
  await openLink(page, link(`firstDay=${nextYear}-02-31&endDay=${nextYear}-03-05&adult=0`));
  // February has no 31st day, so neither date of the second link is taken, and 0 adults leave the
  // 2 from before. The child is not kept: the `$` right after the adults and the empty `childAges`
  // below both ask for none.
  await expect(page.getByTestId(summary)).toHaveText(new RegExp(`${dateText}, 2 Yetişkin$`));
  const dates = { url: '/antalya-otelleri', checkInDate: `${nextYear}-07-01`, checkOutDate: `${nextYear}-07-06` };
  expect(await hotelSearches(services)).toMatchObject([
    { ...dates, adultCount: 2, childAges: [5] },
    { ...dates, adultCount: 2, childAges: [] },
  ]);
});

test('pages of the web site open in a sheet, and other links close it', async ({ page, services }) => {
  await launchWith(page, 'zentravoya://payment/abc?d=1');
  const web = page.getByTestId('web-view-modal-page').locator('iframe');
  // The app's own scheme is turned into an address of the web site, with path and query kept.
  await expect(web).toHaveAttribute('src', `${services.address}/payment/abc?d=1`);
  await expect(web.contentFrame().getByRole('heading', { name: 'Güvenli Ödeme' })).toBeVisible();
  await expect(page.getByTestId('web-view-modal-title')).toBeEmpty();

  await openLink(page, `${services.address}/gizlilik-sozlesmesi`);
  await expect(page.getByTestId('web-view-modal-title')).toHaveText('Gizlilik Sözleşmesi');
  await expect(web.contentFrame().getByRole('heading', { name: 'Gizlilik Sözleşmesi' })).toBeVisible();

  await openLink(page, 'zentravoya://antalya-otelleri');
  await expect(page.getByTestId(listTitle)).toContainText('Antalya');
  await expect(page.getByTestId(sheet)).toBeHidden();
});

test('of the links that come during the splash the latest opens once, after the tabs', async ({ page, services }) => {
  await services.behave({ path: '/home/splash', kind: 'slow', isHeld: true });
  await launchWith(page, 'zentravoya://kibris-otelleri');
  await expect(page.getByTestId('splash-screen')).toBeVisible();
  await openLink(page, 'zentravoya://antalya-otelleri');
  // The same address as before with a space in front; it must not count as a further page to open.
  await openLink(page, ' zentravoya://antalya-otelleri');
  // As long as the splash is held, no link may be followed yet.
  expect(await lookUps(services)).toEqual([]);

  await services.letGo('/home/splash');
  await expect(page.getByTestId(listTitle)).toContainText('Antalya');
  // One step back has to reach the home screen, which shows that the list was opened once and on
  // top of the tabs.
  await page.getByTestId('hotel-list-header-back-button').click();
  await expect(page.getByTestId('home-screen')).toBeVisible();
  expect(await lookUps(services)).toEqual(['antalya-otelleri']);
  // Three links came in, one of them a repeat; two are reported, although a single one is looked
  // up.
  expect(await reportedLinks(page)).toHaveLength(2);
});

test('short links open where they lead, links from before the installation too', async ({ page }) => {
  const short = 'https://zentravoya.link.example/yaz';
  // Runs before the page's own scripts, so the table is there when the app starts.
  await page.addInitScript((link) => {
    globalThis.shortLinks = { [link]: 'zentravoya://antalya-otelleri' };
  }, short);
  await openApp(page);
  await openLink(page, short);
  await expect(page.getByTestId(listTitle)).toContainText('Antalya');

  await page.evaluate(() =>
    window.dispatchEvent(new CustomEvent('app-deferred-link', { detail: 'zentravoya://kibris-otelleri' })),
  );
  await expect(page.getByTestId(listTitle)).toContainText('Kıbrıs');
});

/** Opens a push message that carries a link. */
const openPush = (page: Page, link: string) =>
  page.evaluate((target) => {
    const detail = { 'Zentravoya-link': target };
    window.dispatchEvent(new CustomEvent('app-notification-opened', { detail }));
  }, link);

for (const [name, open] of [
  ['link', openLink],
  ['push', openPush],
] as const) {
  test(`a ${name} first closes what lies above the tabs`, async ({ page }) => {
    await openApp(page);
    await page.getByTestId('hotel-search-location-input').click();
    await expect(page.getByTestId('hotel-search-modal-input')).toBeVisible();
    // The query must not end up in the hotel's number.
    await open(page, 'zentravoya://hotel/detailid/1001?utm=1');
    await expect(page.getByTestId('hotel-detail-hotel-name')).toHaveText('Deniz Yıldızı Otel');
    await page.getByTestId('hotel-detail-header-back-button').click();
    await expect(page.getByTestId('hotel-search-location-input')).toBeVisible();
    await expect(page.getByTestId('hotel-search-modal-input')).toBeHidden();
  });
}

test('pages of the categories open in their tab from anywhere, and lead back home', async ({ page }) => {
  await openHotelList(page, 'antalya-otelleri');
  // The first pass starts at the hotel list, the second at the home screen where the first one
  // ended.
  for (const [link, title, back] of [
    ['kayak-merkezleri', 'Kış Otelleri Rehberi', 'modal-header-back-button'],
    ['resmi-tatil-gunleri', 'Resmi Tatil Günleri', 'public-holidays-back-button'],
  ] as const) {
    await openLink(page, `zentravoya://${link}`);
    await expect(page.getByRole('heading', { name: title }).first()).toBeVisible();
    await expect(page.getByTestId('bottom-tab-category')).toHaveAttribute('aria-selected', 'true');
    await page.getByTestId(back).click();
    await expect(page.getByTestId('home-screen')).toBeVisible();
  }
});

test('a campaign that leads nowhere says so, and the next press works', async ({ page, services }) => {
  await openHotelList(page, 'antalya-otelleri');
  // Empty data names no page to go to. Holding the answer keeps the loader up long enough to be
  // seen, and `times: 1` lets the second press succeed.
  await services.behave({ path: '/common/get-route', kind: 'answer', data: {}, isHeld: true, times: 1 });
  const campaign = page.getByTestId('hotel-campaign-501').first();
  await campaign.click();
  await expect(page.getByTestId('loader-overlay')).toBeVisible();
  await services.letGo('/common/get-route');
  await expect(page.getByTestId(alertBox)).toContainText('Yönlendirme işlemi yapılamadı.');
  await expect(page.getByTestId('loader-overlay')).toBeHidden();
  await page.getByTestId(ok).click();
  await campaign.click();
  await expect(page.getByTestId(listTitle)).toContainText('Erken Rezervasyon');
});

test('a link whose page is never found out does not hold up the next one', async ({ page, services }) => {
  // Installed before the app starts, so that its timers run on the clock that `runFor` moves.
  await page.clock.install();
  await openApp(page);
  for (const behaviour of [{ kind: 'drop' }, { kind: 'slow', ms: 60_000 }] as const) {
    await services.behave({ path: '/common/get-route', times: 1, ...behaviour });
    const sofar = (await lookUps(services)).length;
    await openLink(page, `zentravoya://kibris-otelleri?try=${behaviour.kind}`);
    // The request has to be out before time is moved, or the app might not have begun to wait for
    // its answer.
    await expect.poll(() => lookUps(services)).toHaveLength(sofar + 1);
    // 30 of the 60 seconds pass, so the alert comes from the app giving up and not from the late
    // answer.
    if (behaviour.kind === 'slow') await page.clock.runFor(30_000);
    await expect(page.getByTestId(alertBox)).toContainText('İnternet bağlantınızı kontrol ediniz.');
    await page.getByTestId(ok).click();
  }
  await openLink(page, 'zentravoya://antalya-otelleri');
  await expect(page.getByTestId(listTitle)).toContainText('Antalya');
});
