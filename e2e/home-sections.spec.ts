import type { Page } from '@playwright/test';

import { expect, openApp, openLink, platformCalls, test, type Services } from './app';
import { expectMessage } from './booking';

const events = async (page: Page, name: string) =>
  (await platformCalls(page, 'product-analytics'))
    .map(({ details }) => details as { name?: string; params?: Record<string, string> })
    .filter((event) => event.name === name)
    .map(({ params }) => params);

const lookUps = async (services: Services) =>
  (await services.requests('/common/get-route')).map(({ body }) => body?.url);

test('a start asks for the sections once, and without them the forms still search', async ({ page, services }) => {
  await openApp(page);
  await expect(page.getByText("Türkiye'nin En Güzel Tatilleri Burada!")).toBeVisible();
  await expect(page.getByTestId('homepage-email-subscribe-input')).toBeAttached();
  expect(await services.requests('/home/index')).toHaveLength(1);

  await services.behave({ path: '/home/index', kind: 'refuse', message: 'Bakımdayız.' });
  await page.reload();
  await expect(page.getByTestId('alert-modal')).toContainText('Bakımdayız.');
  await page.getByTestId('alert-modal-ok-button').click();
  await page.getByTestId('hotel-search-button').click();
  await expect(page.getByTestId('hotel-card-0')).toBeVisible();
});

test('a promotion is reported and leads to its page; its picture leads nowhere', async ({ page, services }) => {
  await openApp(page);
  const button = page.getByTestId('homepage-promo-button-1');
  await button.click();
  await expect(page.getByTestId('hotel-list-header-title')).toBeVisible();
  expect(await events(page, 'select_promotion')).toMatchObject([
    { creative_slot: '2', location_id: 'homepage_multi_banner' },
  ]);
  expect(await lookUps(services)).toHaveLength(1);
});

test('the hotels seen last are offered from the next start on', async ({ page }) => {
  await openApp(page);
  await expect(page.getByTestId('homepage-last-viewed-hotel-0')).toBeAttached();
  await expect(page.getByText('Son Gezdiğiniz Oteller')).toHaveCount(0);
  await openLink(page, 'hotel/detailid/1001');
  await expect(page.getByTestId('hotel-detail-hotel-name')).toHaveText('Deniz Yıldızı Otel');
  await openApp(page);
  await page.getByTestId('homepage-hotel-list-dropdown').click();
  await page
    .getByTestId(/^homepage-hotel-list-dropdown-item-/)
    .filter({ hasText: 'Son Gezdiğiniz' })
    .click();
  await page.getByTestId('homepage-last-viewed-hotel-0').click();
  await expect(page.getByTestId('hotel-detail-hotel-name')).toHaveText('Deniz Yıldızı Otel');
});

test('the newsletter wants an address and a consent, and keeps both when it is refused', async ({ page, services }) => {
  await openApp(page);
  const [input, box, send] = ['input', 'checkbox', 'button'].map((name) =>
    page.getByTestId(`homepage-email-subscribe-${name}`),
  ) as [ReturnType<Page['getByTestId']>, ReturnType<Page['getByTestId']>, ReturnType<Page['getByTestId']>];
  await send.click();
  await expectMessage(page, 'Lütfen e-posta adresinizi giriniz');
  await input.fill('ayse@example.com');
  await send.click();
  await expectMessage(page, 'Kampanyalardan haberdar olmak için onay vermelisiniz');
  await box.click();
  await services.behave({ path: '/home/newsletter', kind: 'refuse', message: 'Adres kayıtlı.', times: 1 });
  await send.click();
  await expectMessage(page, 'Adres kayıtlı.');
  await expect(input).toHaveValue('ayse@example.com');
  await send.click();
  await page.getByTestId('alert-modal-ok-button').click();
  await expect(input).toHaveValue('');
  await expect(box).toHaveAttribute('aria-checked', 'false');
});

test('the menu unfolds one entry at a time, and each level leads to its own page', async ({ page, services }) => {
  await openApp(page);
  await page.getByTestId('bottom-tab-category').click();
  await page.getByTestId('category-item-0').click();
  await page.getByTestId('category-item-2').click();
  await expect(page.getByTestId('category-item-0-submenu-0')).toHaveCount(0);
  await expect(page.getByTestId('category-item-2-submenu-0')).toBeVisible();
  await page.getByTestId('category-item-0').click();
  await page.getByTestId('category-item-0-submenu-0').click();
  await page.getByTestId('category-item-0-submenu-0-all').click();
  await expect(page.getByTestId('hotel-list-header-title')).toContainText('Antalya');
  expect(await lookUps(services)).toEqual(['/antalya-otelleri']);
});

test('a theme opens its hotels, or becomes the destination of the search that asked', async ({ page }) => {
  await openApp(page);
  await page.getByTestId('homepage-hotel-type-show-more-button').click();
  const name = await page.getByTestId('hotel-theme-0').innerText();
  await page.getByTestId('hotel-theme-0').click();
  await expect(page.getByTestId('hotel-list-header-title')).toContainText(name.slice(0, 20));
  await page.getByTestId('hotel-list-header-back-button').click();

  await page.getByTestId('hotel-search-location-input').click();
  await page.getByText('Otel Kategorileri').click();
  await page.getByTestId('hotel-theme-1').click();
  await expect(page.getByTestId('hotel-search-location-input')).toContainText('Premium Oteller');
});
