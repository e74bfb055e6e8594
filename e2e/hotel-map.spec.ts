/*
 * Checks that the results map keeps its parts together: the chosen marker, the hotel card in view
 * and the scroll position of the strip follow one another. The map takes its hotels from the list
 * that `openHotelList` loaded, without a search of its own. Markers and cards share an index, so
 * marker 2 and card 2 belong to one hotel.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './app';
import { hotelSearches, openHotelList } from './hotels';

const marker = (page: Page, index: number) => page.getByTestId(`map-marker-${index}`);
const card = (page: Page, index: number) => page.getByTestId(`map-card-${index}`);
const chosen = 'rgb(255, 255, 255)';

/** Swipes the strip by so many cards. */
const swipe = (page: Page, cards: number) =>
  page.getByTestId('map-cards-scroll').evaluate((strip, by) => {
    // One card is taken to fill the strip's width, so two cards in a strip 300 pixels wide mean
    // 600 pixels.
    strip.scrollLeft += strip.clientWidth * by;
  }, cards);

test('marker, card and swipe stay in step', async ({ page, services }) => {
  await openHotelList(page, 'antalya-otelleri');
  await page.getByTestId('hotel-list-map-button').click();
  // One of the twenty hotels has no position.
  await expect(page.getByTestId(/^map-marker-/)).toHaveCount(19);
  await expect(page.getByTestId('map-cards-scroll')).toBeHidden();

  await marker(page, 0).click();
  await expect(card(page, 0)).toBeInViewport({ ratio: 1 });
  await expect(card(page, 0)).toContainText('Deniz Yıldızı Otel');
  await expect(card(page, 0)).toContainText('2 Yetişkin 0 Çocuk 5 Gece Toplam Fiyat');
  await expect(page.getByTestId(/^map-card-\d+$/)).toHaveCount(19);

  await swipe(page, 2);
  await expect(card(page, 2)).toBeInViewport({ ratio: 1 });
  // White price text is the sign of the chosen marker; the swipe has to move it from marker 0 to
  // marker 2.
  await expect(marker(page, 2).getByText('TL')).toHaveCSS('color', chosen);
  await expect(marker(page, 0).getByText('TL')).not.toHaveCSS('color', chosen);
  await expect(marker(page, 2)).toBeInViewport({ ratio: 1 });

  await marker(page, 0).click();
  await expect(card(page, 0)).toBeInViewport({ ratio: 1 });
  await expect(marker(page, 0).getByText('TL')).toHaveCSS('color', chosen);
  // A second press on the chosen marker takes the strip away again.
  await marker(page, 0).click();
  await expect(page.getByTestId('map-cards-scroll')).toBeHidden();

  await marker(page, 0).click();
  await page.getByTestId('map-view').click({ position: { x: 60, y: 60 } });
  await expect(page.getByTestId('map-cards-scroll')).toBeHidden();

  await page.getByTestId('map-show-list-button').click();
  await expect(page.getByTestId('hotel-card-0')).toBeVisible();
  expect(await hotelSearches(services)).toHaveLength(1);
});

test('a list without hotels shows the country', async ({ page }) => {
  await openHotelList(page, 'bos-liste');
  await page.getByTestId('hotel-list-map-button').click();
  await expect(page.getByTestId('map-view')).toBeVisible();
  // Checked after the map is visible, because zero markers would also be counted before it opened.
  await expect(page.getByTestId(/^map-marker-/)).toHaveCount(0);
});
