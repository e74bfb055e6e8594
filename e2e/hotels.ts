import type { Page } from '@playwright/test';

import { expect, openApp, openLink, type Services } from './app';

/** Its summer lies ahead on any day. */
export const nextYear = new Date().getFullYear() + 1;

/** Opens the results of one of the site's addresses and waits for them. */
export async function openHotelList(page: Page, address: string) {
  await openApp(page);
  await openLink(page, `search?type=otel&url=${address}`);
  await expect(page.getByTestId('hotel-list-header-title')).toContainText('(');
}

/** Searches of the app, the oldest first. */
export async function hotelSearches(services: Services) {
  return (await services.requests('/hotel/search')).map(({ body }) => body);
}
