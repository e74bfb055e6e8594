import type { Page } from '@playwright/test';

import { expect, test, type Services } from './app';
import { hotelSearches, openHotelList } from './hotels';

const apply = 'filter-show-results-button';
const lowest = 'filter-price-min-input';
const highest = 'filter-price-max-input';

async function openFilter(page: Page) {
  await page.getByTestId('hotel-list-filter-button').click();
  await expect(page.getByTestId('filter-result-text')).toBeVisible();
}

async function lastSearch(services: Services) {
  return (await hotelSearches(services)).at(-1);
}

/** Moves a finger over a slider, from one share of its width to another. */
async function drag(page: Page, slider: string, from: number, to: number) {
  // Waits until nothing lies over it.
  await page.getByTestId(slider).hover();
  const box = (await page.getByTestId(slider).boundingBox())!;
  const at = (share: number) => [box.x + 13 + (box.width - 26) * share, box.y + box.height / 2] as const;
  await page.mouse.move(...at(from));
  await page.mouse.down();
  await page.mouse.move(...at(to), { steps: 5 });
  await page.mouse.up();
}

test('filters are found, checked, searched with once and taken away again', async ({ page, services }) => {
  await openHotelList(page, 'antalya-otelleri');
  await openFilter(page);
  await expect(page.getByTestId('filter-result-count')).toHaveText('45 Otel Listeleniyor');

  const cities = page.getByTestId(/^filter-otobus-option-\d+$/);
  await page.getByTestId('filter-otobus-header').click();
  await expect(cities).toHaveCount(15);
  await page.getByTestId('filter-otobus-search-input').fill('istanbul');
  await expect(cities).toHaveText(['İstanbul']);
  await cities.click();
  await page.getByTestId('filter-otobus-more-button').click();
  await expect(cities).toHaveCount(16);
  await page.getByTestId('filter-otobus-header').click();

  await page.getByTestId('filter-pansiyon-header').click();
  await page.getByTestId('filter-pansiyon-option-0-1').click();
  await page.getByTestId('filter-pansiyon-option-0').click();
  await expect(page.getByTestId('filter-pansiyon-option-0-0')).toBeChecked();
  await page.getByTestId(apply).click();

  await expect(page.getByTestId('hotel-list-filter-dot')).toBeVisible();
  const [, filtered, ...more] = await hotelSearches(services);
  expect(more).toEqual([]);
  const names = (filtered?.selectedFilters as { name: string }[]).map(({ name }) => name);
  expect(names).toEqual(['İstanbul', 'Ultra Her Şey Dahil', 'Her Şey Dahil', 'Alkolsüz Her Şey Dahil']);

  await openFilter(page);
  await expect(page.getByTestId(/^filter-selected-filter-/)).toHaveText(names);
  await page.getByTestId('filter-remove-filter-2').click();
  await expect(page.getByTestId(/^filter-selected-filter-/)).toHaveCount(3);
  await page.getByTestId(apply).click();
  await expect(page.getByTestId('hotel-list-header-title')).toContainText('(');
  expect((await lastSearch(services))?.selectedFilters).toEqual([expect.objectContaining({ name: 'İstanbul' })]);
});

test('the ends of a range never cross, by finger or by keys', async ({ page, services }) => {
  await openHotelList(page, 'antalya-otelleri');
  await openFilter(page);
  await drag(page, 'filter-price-slider', 1, 0.5);
  await expect(page.getByTestId(highest)).toHaveValue('100000');
  await drag(page, 'filter-price-slider', 0, 0.8);
  await expect(page.getByTestId(lowest)).toHaveValue('100000');
  // The thumbs lie on one another now: the finger's direction decides which one moves.
  await drag(page, 'filter-price-slider', 0.5, 0.25);
  await expect(page.getByTestId(lowest)).toHaveValue('50000');

  await page.getByTestId('filter-guest-slider-low-thumb').focus();
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('ArrowUp');
  await expect(page.getByTestId('filter-guest-range')).toHaveText('8 - 10');
  await page.keyboard.press('End');
  await expect(page.getByTestId('filter-guest-range')).toHaveText('10 - 10');

  await page.getByTestId(apply).click();
  await expect(page.getByTestId('hotel-list-filter-dot')).toBeVisible();
  expect(await lastSearch(services)).toMatchObject({
    selectedPrice: { min: 50_000, max: 100_000 },
    selectedScore: { min: 10, max: 10 },
  });
});

test('typed prices are digits, and no highest price is no limit', async ({ page, services }) => {
  await openHotelList(page, 'antalya-otelleri');
  await openFilter(page);
  await page.getByTestId(highest).pressSequentially('9a.000');
  await expect(page.getByTestId(highest)).toHaveValue('9000');
  await page.getByTestId(lowest).fill('9000');
  await expect(page.getByTestId(lowest)).toHaveValue('');
  await page.getByTestId(lowest).fill('5000');
  await page.getByTestId(highest).fill('4');
  await page.getByTestId(highest).blur();
  await expect(page.getByTestId(highest)).toHaveValue('6000');
  await page.getByTestId(highest).fill('');
  await page.getByTestId(apply).click();
  await expect(page.getByTestId('hotel-list-filter-dot')).toBeVisible();
  expect((await lastSearch(services))?.selectedPrice).toEqual({ min: 5000, max: 200_000 });
});

test('without the tree the ranges still work, and going back changes nothing', async ({ page, services }) => {
  await openHotelList(page, 'antalya-otelleri');
  await services.behave({ path: '/hotel/search-filter', kind: 'refuse', message: 'Filtreler yüklenemedi.', times: 1 });
  await page.getByTestId('hotel-list-filter-button').click();
  await expect(page.getByTestId('alert-modal')).toContainText('Filtreler yüklenemedi.');
  await page.getByTestId('alert-modal-ok-button').click();
  await drag(page, 'filter-guest-slider', 0, 0.5);
  await expect(page.getByTestId('filter-guest-range')).toHaveText('8 - 10');
  await page.getByTestId('filter-header-back-button').click();
  await expect(page.getByTestId('hotel-card-0')).toBeVisible();
  expect(await hotelSearches(services)).toHaveLength(1);
});
