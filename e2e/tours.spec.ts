import type { Page } from '@playwright/test';

import { expect, openApp, openLink, scrollTo, test, type Services } from './app';

const title = 'tour-list-header-title';
const dot = 'tour-list-filters-filter-dot';

/** Queries of a path, the oldest first. */
const queries = async (services: Services, path = '/tour/search'): Promise<Record<string, string>[]> =>
  (await services.requests(path)).map(({ query }) => Object.fromEntries(new URLSearchParams(query)));

async function openTourForm(page: Page) {
  await openApp(page);
  await page.getByTestId('search-tab-tour').click();
}

async function openTourList(page: Page) {
  await openApp(page);
  await openLink(page, 'zentravoya://yurtici-turlar');
  await expect(page.getByTestId(title)).toHaveText('Yurtiçi Turlar (41)');
}

test('a tour is looked for from the third letter on, once the typing pauses', async ({ page, services }) => {
  await openTourForm(page);
  await page.getByTestId('tour-search-button').click();
  await expect(page.getByText('Lütfen bir tur seçiniz.')).toBeVisible();
  await page.getByText('Tamam', { exact: true }).click();

  await page.getByTestId('tour-search-location-input').click();
  const field = page.getByTestId('tour-search-input');
  await expect(field).toBeFocused();
  await field.pressSequentially('sa');
  await page.waitForTimeout(700);
  await expect(page.getByTestId('tour-category-button-0')).toHaveText('Yurtdışı Turları');
  expect(await services.requests('/tour/search-term')).toEqual([]);

  await field.pressSequentially('fr', { delay: 50 });
  await expect(page.getByTestId('tour-search-item-0')).toBeVisible();
  await services.behave({ path: '/tour/search-term', kind: 'error', times: 1 });
  await field.pressSequentially('xy', { delay: 50 });
  await page.getByText('Tamam', { exact: true }).click();
  await expect(page.getByText('Arama kriterlerinize uygun tur bulunamadı.')).toBeVisible();

  await field.fill('safran');
  await expect(page.getByText('Arama kriterlerinize uygun tur bulunamadı.')).toBeHidden();
  await expect
    .poll(async () => (await queries(services, '/tour/search-term')).map(({ term }) => term))
    .toEqual(['safr', 'safrxy', 'safran']);
  await page.getByTestId('tour-search-item-0').click();
  await expect(page.getByTestId('tour-search-location-input')).toHaveText('Safranbolu ve Amasra Turu');
});

test('a category of the menu leads to its tours by one search', async ({ page, services }) => {
  await openTourForm(page);
  await page.getByTestId('tour-search-location-input').click();
  await page.getByTestId('tour-category-button-1').click();
  await expect(page.getByTestId(/^tour-category-tile-/)).toHaveCount(5);
  await page.getByTestId('tour-category-tile-2').click();

  await expect(page.getByTestId(title)).toHaveText(/^GAP Turları \(\d+\)$/);
  await expect(page.getByTestId('tour-search-input')).toBeHidden();
  expect(await queries(services)).toEqual([expect.objectContaining({ url: '/gap-turlari', pageIndex: '1' })]);
  await page.getByTestId('tour-list-header-back-button').click();
  await expect(page.getByTestId('tour-search-location-input')).toBeVisible();
});

test('pages and orders keep the filters, and the filter screen remembers them', async ({ page, services }) => {
  test.slow();
  await openTourList(page);
  await page.getByTestId('tour-list-filters-filter-button').click();
  await page.getByTestId('tour-filter-1-option-1').click();
  const month = await page.getByTestId('tour-filter-1-option-1').innerText();
  await page.getByTestId('tour-filter-3-option-0').click();
  await page.getByTestId('tour-filter-3-option-1').click();
  await page.getByTestId('tour-filter-price-min-input').fill('3000');
  await page.getByTestId('tour-filter-show-results-button').click();
  await expect(page.getByTestId(dot)).toBeVisible();
  await expect(page.getByTestId('tour-list-search-display-mode')).toContainText(month);

  await scrollTo(page, 'tour-list-pagination-next-button');
  await page.getByTestId('tour-list-pagination-next-button').click();
  for (const order of [3, 1]) {
    await page.getByTestId('tour-list-filters-sort-button').click();
    await page.getByTestId(`sort-option-${order}`).click();
    await page.getByTestId('sort-apply-button').click();
    await expect(page.getByTestId(title)).toContainText('(');
  }
  const [, filtered, ...later] = await queries(services);
  expect(filtered).toMatchObject({ periodText: month, minPrice: '3000', maxPrice: '1000000', pageIndex: '1' });
  expect(filtered?.categories?.split(',')).toHaveLength(3);
  expect(later).toEqual([{ ...filtered, pageIndex: '2' }, { ...filtered, orderBy: 'PriceDesc' }, filtered]);

  await page.getByTestId('tour-list-filters-filter-button').click();
  await expect(page.getByTestId('tour-filter-1-option-1')).toBeChecked();
  await expect(page.getByTestId(/^tour-filter-selected-filter-/)).toHaveCount(3);
  await expect(page.getByTestId('tour-filter-price-min-input')).toHaveValue('3.000');
  await page.getByTestId('tour-filter-clear-button').click();
  await expect(page.getByTestId(/^tour-filter-selected-filter-/)).toHaveCount(0);
  await page.getByTestId('tour-filter-header-back-button').click();
  await expect(page.getByTestId(dot)).toBeVisible();
  expect(await queries(services)).toHaveLength(5);
});

test('another period waits for the search button', async ({ page, services }) => {
  await openTourList(page);
  await page.getByTestId('tour-list-search-display-mode').click();
  await page.getByTestId('tour-list-search-date-input').click();
  await expect(page.getByTestId('tour-calendar-radio-0')).toBeChecked();
  const month = page.getByTestId('tour-calendar-radio-3');
  const name = await month.innerText();
  await month.click();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(1);
  await page.getByTestId('tour-calendar-apply-button').click();
  await expect(page.getByTestId('tour-list-search-changes-notice')).toBeVisible();
  expect(await queries(services)).toHaveLength(1);
  await page.getByTestId('tour-list-search-search-button').click();
  await expect(page.getByTestId('tour-list-search-display-mode')).toContainText(name);
  expect((await queries(services)).map(({ periodText }) => periodText)).toEqual([undefined, name]);
});
