import type { Page } from '@playwright/test';

import { expect, openApp } from './app';

/** Opens the flight form of the home screen. */
export async function openFlightForm(page: Page) {
  await openApp(page);
  await page.getByTestId('search-tab-flight').click();
  await expect(page.getByTestId('flight-search-button')).toBeVisible();
}

/** Picks the first airport that a few letters find. */
export async function pickAirport(page: Page, end: 'departure' | 'arrival', letters: string) {
  await page.getByTestId(`flight-search-${end}-airport`).filter({ visible: true }).click();
  await page.getByTestId('airport-search-input').fill(letters);
  await page.getByTestId('airport-item-0').click();
  await expect(page.getByTestId('airport-search-input')).toBeHidden();
}

interface Trip {
  from?: string;
  to?: string;
  isOneWay?: boolean;
  /** Passengers besides the first adult. */
  others?: { adult?: number; children?: number; baby?: number };
}

/** Searches from the home screen and waits for the flights. */
export async function searchFlights(
  page: Page,
  { from = 'ista', to = 'izm', isOneWay = false, others = {} }: Trip = {},
) {
  await openFlightForm(page);
  await pickAirport(page, 'departure', from);
  await pickAirport(page, 'arrival', to);
  if (isOneWay) await page.getByTestId('flight-search-one-way').click();
  if (Object.keys(others).length) {
    await page.getByTestId('flight-search-passenger-input').click();
    for (const [type, count] of Object.entries(others)) {
      for (let more = 0; more < count; more++)
        await page.getByTestId(`flight-passenger-${type}-increase-button`).click();
    }
    await page.getByTestId('flight-passenger-apply-button').click();
  }
  await page.getByTestId('flight-search-button').click();
  await expect(page.getByTestId('flight-list-header-title')).toContainText('(');
}

/** The "Uçuşu Seç" of all flights in the list, those of the way there first. */
export const flightChoices = (page: Page) => page.getByText('Uçuşu Seç', { exact: true });
