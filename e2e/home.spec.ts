import type { Page } from '@playwright/test';

import { members } from '../local-services/member/data/members';

import { expect, openApp, store, test } from './app';

const destination = 'hotel-search-location-input';
const dates = 'hotel-search-date-input';
const guests = 'hotel-search-customer-input';
const search = 'hotel-search-button';
const typed = 'hotel-search-modal-input';
const alertBox = 'alert-modal';

/** The home screen once it can be used. */
async function openHome(page: Page) {
  await openApp(page);
  await expect(page.getByTestId('loader-overlay')).toBeHidden();
}

test('nothing chosen: the default destination is searched', async ({ page, services }) => {
  await openHome(page);
  await page.getByTestId(search).dblclick();
  await expect(page.getByTestId('hotel-list-header-title')).toContainText('Yurtiçi Oteller');
  await expect(page.getByTestId(alertBox)).toBeHidden();
  expect((await services.requests('/hotel/search')).map(({ body }) => body?.url)).toEqual(['/yurtici-oteller']);
});

test('suggestions follow the typing, and a late answer replaces none', async ({ page, services }) => {
  await openHome(page);
  await page.getByTestId(destination).click();
  await page.getByTestId(typed).fill(' b ');
  await page.waitForTimeout(700);
  expect(await services.requests('/hotel/search-term')).toEqual([]);

  await services.behave({ path: '/hotel/search-term', kind: 'slow', isHeld: true, times: 1 });
  await page.getByTestId(typed).fill('bodr');
  await expect.poll(async () => (await services.requests('/hotel/search-term')).length).toBe(1);
  await page.getByTestId(typed).fill(' anta');
  const region = page.getByTestId('hotel-search-suggestion-hotelAreas-0');
  await expect(region).toContainText('Antalya');
  await services.letGo('/hotel/search-term');
  await page.waitForTimeout(300);
  await expect(region).toContainText('Antalya');
  expect((await services.requests('/hotel/search-term')).map(({ query }) => query)).toEqual([
    'term=bodr',
    'term=+anta',
  ]);

  await services.behave({ path: '/hotel/search-term', kind: 'drop' });
  await page.getByTestId(typed).fill('antal');
  await expect(page.getByTestId(alertBox)).toContainText('İnternet bağlantınızı kontrol ediniz.');
  await page.getByTestId('alert-modal-ok-button').click();
  await region.click();
  await expect(page.getByTestId(destination)).toContainText('Antalya');
});

test('the menu offers destinations, and its themes leave the form as it is', async ({ page }) => {
  await openHome(page);
  await page.getByTestId(destination).click();
  await page.getByText('Otel Kategorileri').click();
  await expect(page.getByTestId(typed)).toBeHidden();
  await page.getByTestId('hotel-themes-back-button').click();
  await page.getByTestId('header-back-button').click();
  await expect(page.getByTestId(destination)).toHaveText('Otel, Şehir, Bölge veya Tema Adı');
});

test.describe('nearby hotels', () => {
  test.use({ geolocation: { latitude: 36.9, longitude: 30.7 } });

  test('are searched for in a box around the traveller', async ({ page, context, services }) => {
    await context.grantPermissions(['geolocation']);
    await openHome(page);
    await page.getByTestId(destination).click();
    await page.getByTestId('hotel-search-nearby').click();
    await expect(page.getByTestId(destination)).toContainText('Yakınımdaki Oteller');
    await page.getByTestId(search).click();
    await expect(page.getByTestId('hotel-card-0')).toBeVisible();
    const [request] = await services.requests('/hotel/search');
    expect(request?.body?.latitudeTop).toBeCloseTo(37.05);
    expect(request?.body?.longitudeLeft).toBeCloseTo(30.6);
  });

  test('without permission the app offers its settings, and goes on working', async ({ page }) => {
    await openHome(page);
    await page.getByTestId(destination).click();
    await page.getByTestId('hotel-search-nearby').click();
    await expect(page.getByTestId('dialog')).toContainText('Konum İzni Gerekli');
    await page.getByText('İptal').click();
    await page.getByTestId('hotel-menu-item-1').click();
    await expect(page.getByTestId(destination)).toContainText('Kıbrıs Otelleri');
  });
});

test('new dates show at once, and are those of today again when they have passed', async ({ page, services }) => {
  await page.clock.install({ time: new Date('2027-06-10T12:00:00+03:00') });
  await openHome(page);
  await expect(page.getByTestId(dates)).toContainText('10 - 15 Haziran 2027');

  await page.getByTestId(dates).click();
  await page.getByTestId('calendar-day-2027-06-28').click();
  await page.getByTestId('calendar-day-2027-07-03').click();
  await expect(page.getByTestId('calendar-nights-count')).toHaveText('5 gece seçildi.');
  await page.getByTestId('calendar-apply-button').dblclick();
  await expect(page.getByTestId(dates)).toContainText('28 Haziran - 03 Temmuz 2027');
  expect(await services.requests('/hotel/search')).toEqual([]);

  await page.clock.setSystemTime(new Date('2027-06-29T09:00:00+03:00'));
  await page.getByTestId(destination).click();
  await page.getByTestId('header-back-button').click();
  await expect(page.getByTestId(dates)).toContainText('29 Haziran - 04 Temmuz 2027');
});

test('each child needs an age, and tours count their own guests', async ({ page }) => {
  await openHome(page);
  await page.getByTestId(guests).click();
  const addChild = page.getByTestId('customer-number-children-increase-button');
  await addChild.click();
  await addChild.click();
  await page.getByTestId('customer-number-child-age-picker-0').click();
  await page.getByTestId('customer-number-child-age-picker-0-item-7').click();
  await page.getByTestId('customer-number-apply-button').click();
  await expect(page.getByTestId('customer-number-modal')).toContainText('Lütfen çocukların yaşını seçiniz');
  await page.keyboard.press('Escape');
  await page.getByTestId('customer-number-child-age-picker-1').click();
  await page.getByTestId('customer-number-child-age-picker-1-item-1').click();
  await page.getByTestId('customer-number-apply-button').dblclick();
  await expect(page.getByTestId(guests)).toContainText('2 Yetişkin + 2 Çocuk');

  await page.getByTestId('search-tab-tour').click();
  await expect(page.getByTestId('tour-search-customer-input')).toContainText('2 Yetişkin');
  await page.getByTestId('tour-search-customer-input').click();
  const addAdult = page.getByTestId('customer-number-adult-increase-button');
  for (let adults = 2; adults < 6; adults++) await addAdult.click();
  await expect(addAdult).toBeDisabled();
  await page.getByTestId('customer-number-header-back-button').click();
  await expect(page.getByTestId('tour-search-customer-input')).toHaveText('2 Yetişkin');
});

test('a member whose session has ended is signed out, and told every reason', async ({ page, services }) => {
  const { id: memberId, loginId: memberLoginId } = members[0]!;
  await store(page, { account: { isLogin: true, user: { memberId, memberLoginId } } });
  await services.behave({
    path: '/home/index',
    kind: 'unauthorised',
    errors: { session: ['Oturumunuz sona erdi.'], member: ['Lütfen tekrar giriş yapınız.'] },
    times: 1,
  });
  await openApp(page);
  await expect(page.getByTestId(alertBox).getByText('Oturumunuz sona erdi.', { exact: true })).toBeVisible();
  await expect(page.getByTestId(alertBox).getByText('Lütfen tekrar giriş yapınız.', { exact: true })).toBeVisible();
  await page.getByTestId('alert-modal-ok-button').click();
  await expect(page.getByTestId('bottom-tab-accountstack')).toHaveAttribute('aria-selected', 'true');
  const isLogin = () => page.evaluate(() => JSON.parse(localStorage.getItem('root') ?? '{}').account.isLogin);
  await expect.poll(isLogin).toBe(false);
});

for (const [kind, text] of [
  ['drop', 'İnternet bağlantınızı kontrol ediniz.'],
  ['nonsense', 'Beklenmedik bir hata oluştu.'],
] as const) {
  test(`the forms work although the home page failed (${kind})`, async ({ page, services }) => {
    await services.behave({ path: '/home/index', kind });
    await openApp(page);
    await expect(page.getByTestId(alertBox)).toContainText(text);
    await page.getByTestId('alert-modal-ok-button').click();
    await page.getByTestId(destination).click();
    await expect(page.getByTestId(typed)).toBeVisible();
  });
}
