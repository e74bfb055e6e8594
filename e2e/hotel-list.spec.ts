/*
 * Walks through the hotel results as a user would and compares what the screen shows with the
 * searches that reached the service. Tests start either at the home form or with `openHotelList`,
 * whose link already causes the first search, so later counts and destructuring have to allow for
 * it. `hotelSearches` gives the request bodies in the order they were sent, which lets a position
 * stand for a step. Replies set with `services.behave` have to be in place before the press that
 * sends the request.
 */
import { expect, openApp, scrollTo, test } from './app';
import { hotelSearches, openHotelList } from './hotels';

const title = 'hotel-list-header-title';
const firstCard = 'hotel-card-0';
const searchAgain = 'hotel-list-search-search-button';

test('from the home form to the hotels of a region', async ({ page, services }) => {
  await openApp(page);
  await page.getByTestId('hotel-search-location-input').click();
  await page.getByTestId('hotel-search-modal-input').fill('anta');
  await page.getByTestId('hotel-search-suggestion-hotelAreas-0').click();
  await page.getByTestId('hotel-search-button').click();

  await expect(page.getByTestId(title)).toHaveText('Antalya (45)');
  await expect(page.getByTestId(firstCard)).toContainText('Deniz Yıldızı Otel');
  // A screen reader would read out the address of a picture without a text.
  await expect(page.locator('img:not([alt])')).toHaveCount(0);
  // The rest array catches surplus requests: a second search for the same press would land in
  // `more` and fail the empty comparison below.
  const [search, ...more] = await hotelSearches(services);
  expect(search).toMatchObject({ pageNumber: 1, rowsPerPage: 20, dynamic: { pageType: 'HotelArea' } });
  expect(more).toEqual([]);
  await scrollTo(page, 'hotel-list-pagination-page-info');
  // 45 hotels at 20 rows per page fill two pages and leave 5 for a third, hence 3.
  await expect(page.getByTestId('hotel-list-pagination-page-info')).toHaveText('1 / 3');
});

test('a failed search is told once and leads back, and the next one works', async ({ page, services }) => {
  // `times: 1` spends the refusal on the first press, so the second press further down gets
  // ordinary hotels.
  await services.behave({ path: '/hotel/search', kind: 'refuse', message: 'Arama yapılamıyor.', times: 1 });
  await openApp(page);
  await page.getByTestId('hotel-search-button').click();
  await expect(page.getByTestId('alert-modal')).toContainText('Arama yapılamıyor.');
  await page.getByTestId('alert-modal-ok-button').click();
  await expect(page.getByTestId('alert-modal')).toBeHidden();
  expect(await hotelSearches(services)).toHaveLength(1);

  await page.getByTestId('hotel-search-button').click();
  await expect(page.getByTestId(firstCard)).toBeVisible();
  expect(await hotelSearches(services)).toHaveLength(2);
});

test('leaving the list, even while it searches, ends the search', async ({ page, services }) => {
  await openApp(page);
  const form = await page.getByTestId('hotel-search-location-input').innerText();
  await services.behave({ path: '/hotel/search', kind: 'refuse', message: 'Çok geç.', isHeld: true, times: 1 });
  // The pass that leaves early has to come first: the held refusal is used up by one search, and
  // the second pass needs hotels to appear.
  for (const waitsForHotels of [false, true]) {
    await page.getByTestId('hotel-search-button').click();
    if (waitsForHotels) await expect(page.getByTestId(firstCard)).toBeVisible();
    await page.getByTestId('hotel-list-header-back-button').click();
    await expect(page.getByTestId('hotel-search-location-input')).toHaveText(form);
    if (!waitsForHotels) {
      // The refusal is let through after the screen has been left. The pause gives it time to
      // arrive; a check for a hidden alert passes at once when there is none, so without the pause
      // it would prove nothing.
      await services.letGo('/hotel/search');
      await page.waitForTimeout(300);
    }
    await expect(page.getByTestId('alert-modal')).toBeHidden();
  }
  // Two passes, one search each; going back sends none.
  expect(await hotelSearches(services)).toHaveLength(2);
});

test('changed guests wait for the search button', async ({ page, services }) => {
  await openHotelList(page, 'antalya-otelleri');
  await page.getByTestId('hotel-list-search-display-edit-button').click();
  await page.getByTestId('hotel-list-search-customer-input').click();
  await page.getByTestId('customer-number-adult-increase-button').click();
  await page.getByTestId('customer-number-apply-button').click();

  await expect(page.getByTestId('hotel-list-search-customer-input')).toContainText('3 Yetişkin');
  await expect(page.getByText('Rezervasyon kriterlerinizde değişiklik yaptınız.')).toBeVisible();
  // The new guest count is in the form, yet the hotels and the single search from opening still
  // belong to the former count.
  await expect(page.getByTestId(firstCard)).toContainText('Deniz Yıldızı Otel');
  expect(await hotelSearches(services)).toHaveLength(1);

  await page.getByTestId(searchAgain).click();
  await expect(page.getByTestId('hotel-list-search-display-mode')).toContainText('3 Yetişkin');
  // The skipped first entry is the search made by opening the list.
  const [, again, ...more] = await hotelSearches(services);
  expect(again).toMatchObject({ adultCount: 3, url: '/antalya-otelleri' });
  expect(more).toEqual([]);
});

test('filter, order and page each search once and keep one another', async ({ page, services }) => {
  await openHotelList(page, 'antalya-otelleri');
  await page.getByTestId('hotel-list-sort-button').click();
  await page.getByTestId('sort-option-2').click();
  await page.getByTestId('sort-apply-button').click();
  await expect(page.getByTestId('hotel-list-sort-dot')).toBeVisible();

  await page.getByTestId('hotel-list-filter-button').click();
  await page.getByTestId('filter-price-max-input').fill('60000');
  await page.getByTestId('filter-show-results-button').click();
  await expect(page.getByTestId('hotel-list-filter-dot')).toBeVisible();

  await scrollTo(page, 'hotel-list-pagination-next-button');
  await page.getByTestId('hotel-list-pagination-next-button').click();
  await expect(page.getByTestId(firstCard)).toBeVisible();

  const selectedSorting = { sortColumn: 'Price', sortOrder: 'Asc' };
  const selectedPrice = { min: 0, max: 60000 };
  const [, sorted, filtered, paged, ...more] = await hotelSearches(services);
  expect(sorted).toMatchObject({ pageNumber: 1, selectedSorting });
  // Sorting and price have to travel along with later requests, while a new filter starts again at
  // page 1. `toMatchObject` ignores further fields, so the sorted request above is not checked for
  // its price.
  expect(filtered).toMatchObject({ pageNumber: 1, selectedSorting, selectedPrice });
  expect(paged).toMatchObject({ pageNumber: 2, selectedSorting, selectedPrice });
  expect(more).toEqual([]);

  // Opened again, the order stands as chosen; leaving by the arrow changes nothing.
  await page.getByTestId('hotel-list-sort-button').click();
  await expect(page.getByTestId('sort-option-2')).toBeChecked();
  await page.getByTestId('sort-option-6').click();
  await page.getByTestId('sort-header-back-button').click();
  await expect(page.getByTestId(firstCard)).toBeVisible();
  // Opening, sorting, filtering and paging make 4; option 6 was picked but not applied, so it adds
  // no fifth.
  expect(await hotelSearches(services)).toHaveLength(4);
});

test('Cyprus is offered with flight and transfer', async ({ page, services }) => {
  await openHotelList(page, 'kibris-otelleri');
  await expect(page.getByText('Kazandıran Paket').first()).toBeVisible();
  await expect(page.getByTestId('kktc-info-card')).toContainText('KKTC’ye Giriş Koşulları Detaylı bilgi için');

  await page.getByTestId('hotel-list-tab-package').click();
  await expect(page.getByText('Uçak + transfer dahil paketlerle avantajlı fiyatlar!')).toBeVisible();
  await expect(page.getByTestId(firstCard)).toContainText('Oda+Uçak+Transfer');
  // Read once the package card is visible: the opening search asked without packages, and the tab
  // sent its own with them.
  expect((await hotelSearches(services)).map((search) => search?.isPackage)).toEqual([false, true]);

  await page.getByTestId('hotel-list-search-display-mode').click();
  await expect(page.getByTestId('hotel-list-search-departure-input')).toHaveText('İstanbul Tümü');
  await expect(page.getByTestId('hotel-list-search-arrival-input')).toHaveText('Ercan');
  await expect(page.getByTestId(searchAgain)).toHaveText('Paket Ara');
});

test('a long list keeps few rows, and its place while a hotel is open', async ({ page }) => {
  await openHotelList(page, 'buyuk-liste');
  await scrollTo(page, 'hotel-card-20');
  // The pattern ends after the number, which keeps ids such as `hotel-card-0-hotel-image-0` out of
  // the count. Fewer than 10 although card 20 was reached means that rows scrolled past do not
  // stay on the page.
  expect(await page.getByTestId(/^hotel-card-\d+$/).count()).toBeLessThan(10);

  const card = page.getByTestId('hotel-card-20');
  // Measured before the hotel opens, as the yardstick for the place after coming back.
  const box = await card.boundingBox();
  await card.click({ position: { x: 20, y: 20 } });
  await expect(page.getByTestId('hotel-detail-hotel-name')).toBeVisible();
  await page.getByTestId('hotel-detail-header-back-button').click();
  await expect(card).toBeInViewport();
  // Zero digits allow a difference below half a pixel: 300 against 300.4 passes, 300 against 301
  // does not.
  expect((await card.boundingBox())?.y).toBeCloseTo(box?.y ?? 0, 0);
});

test('banners stand at their places and lead on', async ({ page }) => {
  await openHotelList(page, 'antalya-otelleri');
  await scrollTo(page, 'hotel-list-campaign-601-details');
  await page.getByTestId('hotel-list-campaign-601-details').click();
  await expect(page.getByTestId('bottom-sheet')).toContainText('Erken Rezervasyon Fırsatı');
  // Pressed near the top edge, where the sheet does not cover the backdrop.
  await page.getByTestId('bottom-sheet-backdrop').click({ position: { x: 195, y: 20 } });
  await expect(page.getByTestId('bottom-sheet')).toBeHidden();

  await scrollTo(page, 'hotel-list-image-banner-702');
  await page.getByTestId('hotel-list-image-banner-702').click();
  await expect(page.getByTestId('alert-modal')).toContainText('Beklenmedik bir hata oluştu.');
  await page.getByTestId('alert-modal-ok-button').click();
  await expect(page.getByTestId(title)).toBeVisible();
});
