/*
 * Follows a hotel from its card to checkout and watches whether the hotel page, the list beneath
 * it and the service agree. The list stays open under the page, so several tests compare
 * `pageRequests` with `hotelSearches` to tell which of the two asked again. Guests changed on the
 * page are expected in the list, and the stay searched for in the list is expected on the page.
 * Special replies are set after the list has opened and before the card is pressed, since the
 * press sends the request.
 */
import type { Page } from '@playwright/test';

import { expect, openLink, platformCalls, test, type Services } from './app';
import { hotelSearches, nextYear, openHotelList } from './hotels';

const name = 'hotel-detail-hotel-name';
const back = 'hotel-detail-header-back-button';
const price = 'hotel-detail-starting-price';
const alertBox = 'alert-modal';

const card = (page: Page, index: number) => page.getByTestId(`hotel-card-${index}-hotel-image-0`);

/** What the app asked hotel pages for, the oldest first. */
const pageRequests = async (services: Services) =>
  (await services.requests('/hotel/hotel-page')).map(({ body }) => body);

/** Distance of a part of the page from the tab bar. */
async function belowTabs(page: Page, testId: string) {
  // Both boxes are read together, so that a scroll still under way shifts the result as little as
  // possible. `boundingBox` gives null for something invisible, so both have to be visible on the
  // page.
  const [bar, part] = await Promise.all(
    ['hotel-detail-tabs', testId].map((id) => page.getByTestId(id).first().boundingBox()),
  );
  // With the bar at 60, 40 high, and the part at 110, this gives 110 - 60 - 40 = 10 pixels. A
  // negative result means that the part has slid under the bar.
  return part!.y - bar!.y - bar!.height;
}

test('from a card to the rooms, and on to checkout', async ({ page, services }) => {
  await openHotelList(page, 'antalya-otelleri');
  await card(page, 0).click();
  await expect(page.getByTestId(name)).toHaveText('Deniz Yıldızı Otel');
  // 30% off 10.000 TL leaves 7.000 TL.
  await expect(page.getByTestId(price)).toHaveText(/Başlangıç Fiyatı.*%30 indirim.*10\.000 TL.*7\.000 TL/);
  expect(await pageRequests(services)).toHaveLength(1);

  await page.getByTestId('overview-show-rooms-button').click();
  await expect(page.getByTestId('overview-show-rooms-button')).toBeHidden();
  // Polled because the page may still be scrolling; together the two bounds place the first room
  // from 0 to just under 30 pixels below the tabs.
  await expect.poll(() => belowTabs(page, 'room-card-0')).toBeLessThan(30);
  await expect.poll(() => belowTabs(page, 'room-card-0')).toBeGreaterThanOrEqual(0);

  await page.getByTestId('hotel-detail-tabs-tab-0').click();
  await expect(page.getByTestId('overview-show-rooms-button')).toBeVisible();
  await page.getByTestId('hotel-detail-tabs-tab-1').click();
  await expect.poll(() => belowTabs(page, 'room-card-0')).toBeLessThan(30);
  await expect(page.getByTestId('hotel-detail-tabs-tab-1')).toHaveAttribute('aria-selected', 'true');

  await page.getByTestId('room-card-0-reserve').first().click();
  await expect(page.getByTestId('customers-info-title')).toBeVisible();
});

test('a hotel that was left too soon stays away from the next one', async ({ page, services }) => {
  await openHotelList(page, 'antalya-otelleri');
  await services.behave({ path: '/hotel/hotel-page', kind: 'slow', isHeld: true, times: 1 });
  await card(page, 0).click();
  // Leaving has to wait until the request has arrived: the one held reply must belong to the first
  // hotel and not to the next.
  await expect.poll(() => pageRequests(services)).toHaveLength(1);
  await page.getByTestId(back).click();
  await page.getByTestId('hotel-card-1').scrollIntoViewIfNeeded();
  await card(page, 1).click();
  const other = await page.getByTestId(name).innerText();
  expect(other).not.toBe('Deniz Yıldızı Otel');
  // Now the first hotel's answer comes in while the second is shown. The pause lets it arrive
  // before the name is compared again.
  await services.letGo('/hotel/hotel-page');
  await page.waitForTimeout(300);
  await expect(page.getByTestId(name)).toHaveText(other);
  // The closing quote in the search text ends the event name, so longer names that begin with
  // `view_item` are not counted. A single view may remain, although two hotels were pressed.
  const views = (await platformCalls(page, 'product-analytics')).filter(({ details }) =>
    JSON.stringify(details)?.includes('view_item"'),
  );
  expect(views).toHaveLength(1);
});

test('a refused page is told once and leaves the list as it was', async ({ page, services }) => {
  await openHotelList(page, 'antalya-otelleri');
  await services.behave({ path: '/hotel/hotel-page', kind: 'refuse', message: 'Otel satışa kapalı.', times: 1 });
  await card(page, 0).click();
  await expect(page.getByTestId(alertBox)).toContainText('Otel satışa kapalı.');
  await page.getByTestId('alert-modal-ok-button').click();
  await card(page, 0).click();
  await expect(page.getByTestId(name)).toBeVisible();
  expect(await hotelSearches(services)).toHaveLength(1);
});

test('more guests have their own prices, on the page and in the list below it', async ({ page, services }) => {
  await openHotelList(page, 'antalya-otelleri');
  await card(page, 0).click();
  await page.getByTestId('hotel-detail-customer-input').click();
  await page.getByTestId('customer-number-adult-increase-button').click();
  await page.getByTestId('customer-number-apply-button').click();
  await expect(page.getByTestId('hotel-detail-warning-message')).toContainText('Lütfen "Güncelle" butonuna basarak');
  // The old price stays until the update button is pressed. 7.000 TL for 2 adults is 3.500 each,
  // so 3 adults come to the 10.500 expected further down.
  await expect(page.getByTestId(price)).toContainText('7.000 TL');
  expect(await pageRequests(services)).toHaveLength(1);

  await page.getByTestId('hotel-detail-update-button').click();
  await expect(page.getByTestId(price)).toContainText('10.500 TL');
  await expect(page.getByTestId('hotel-detail-preferences-title')).toBeInViewport();
  expect((await pageRequests(services)).map((request) => request?.adultCount)).toEqual([2, 3]);

  // Going back makes the list search once more for 3 adults, so that its card agrees with the
  // page.
  await page.getByTestId(back).click();
  await expect(page.getByTestId('hotel-card-0')).toContainText('10.500 TL');
  expect((await hotelSearches(services)).map((search) => search?.adultCount)).toEqual([2, 3]);
});

test('a package holds its flights and transfers in every price', async ({ page, services }) => {
  await openHotelList(page, 'kibris-otelleri');
  await card(page, 0).click();
  await expect(page.getByTestId('hotel-detail-switch-0')).toBeChecked();
  await expect(page.getByTestId(price)).toContainText('20.000 TL');
  await page.getByTestId('hotel-detail-switch-1').click();
  await expect(page.getByTestId(price)).toContainText('24.000 TL');
  expect((await pageRequests(services)).map((request) => request?.isPackage)).toEqual([false, true]);
  const boxes = page.getByTestId(/^package-(outbound|return)-(flight|transfer)-list$/);
  // `evaluateAll` sees the elements in document order, so this also fixes the sequence: outbound
  // flight, outbound transfer, return flight, return transfer.
  expect(await boxes.evaluateAll((all) => all.map((box) => box.getAttribute('data-testid')))).toEqual(
    ['outbound', 'return'].flatMap((way) => ['flight', 'transfer'].map((kind) => `package-${way}-${kind}-list`)),
  );

  await page.getByTestId('package-outbound-flight-3').getByText('Uçuşu Seç').click();
  await expect(page.getByTestId(price)).toContainText('25.000 TL');
});

test('from the results on the map to the hotel, its own map, and checkout', async ({ page }) => {
  await openHotelList(page, 'antalya-otelleri');
  await page.getByTestId('hotel-list-map-button').click();
  await page.getByTestId('map-marker-0').click();
  await page.getByTestId('map-card-0').click();
  await expect(page.getByTestId(name)).toHaveText('Deniz Yıldızı Otel');
  await page.getByTestId('hotel-detail-map-button').click();
  await expect(page.getByTestId('hotel-detail-map-button')).toBeHidden();
  // Leaves the hotel's own map through the browser history; the rooms have to be usable again
  // afterwards.
  await page.evaluate(() => history.back());
  await page.getByTestId('room-card-0-reserve').first().click();
  await expect(page.getByTestId('customers-info-title')).toBeVisible();
});

test("a guest's heart leads to the sign-in, and the hotel keeps its dates and guests", async ({ page, services }) => {
  await openHotelList(page, 'antalya-otelleri');
  await openLink(
    page,
    `search?type=otel&url=antalya-otelleri&firstDay=${nextYear}-07-01&endDay=${nextYear}-07-06&adult=3`,
  );
  await expect(page.getByTestId('hotel-list-search-display-mode')).toContainText('3 Yetişkin');
  await card(page, 0).click();
  await page.getByTestId('hotel-detail-favorite-button').click();
  await page.getByText('Evet').click();
  await expect(page.getByTestId('bottom-tab-accountstack')).toHaveAttribute('aria-selected', 'true');

  // This link names a hotel but no stay, so dates and guests have to come from the search before
  // it.
  await openLink(page, 'zentravoya://hotel/detailid/1001');
  await expect(page.getByTestId(name)).toHaveText('Deniz Yıldızı Otel');
  const stay = { checkInDate: `${nextYear}-07-01`, checkOutDate: `${nextYear}-07-06`, adultCount: 3 };
  // Arrays have to agree in length as well, so exactly two page requests are allowed: one by the
  // card, one by the link.
  expect(await pageRequests(services)).toMatchObject([stay, stay]);
});
