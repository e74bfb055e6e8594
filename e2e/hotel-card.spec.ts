import type { Page } from '@playwright/test';

import { expect, test } from './app';
import { openHotelList } from './hotels';

/** A finger that crosses most of the screen. */
async function swipe(page: Page, from: number, to: number, y: number) {
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: from, y });
  for (let step = 1; step <= 10; step++) {
    await touch('touchMove', { x: from + ((to - from) * step) / 10, y });
    await page.waitForTimeout(16);
  }
  await touch('touchEnd');
}

test('swipes turn the photos, and none before the first leaves the page', async ({ page }) => {
  await openHotelList(page, '/antalya-otelleri');
  const photos = page.getByTestId('hotel-card-0-hotel-image-swiper');
  const { y } = (await photos.boundingBox())!;
  const shown = () => photos.evaluate((row) => row.scrollLeft / row.clientWidth);

  await swipe(page, 100, 350, y + 180);
  await page.waitForTimeout(500);
  await expect(page.getByTestId('hotel-list-header-title')).toBeVisible();
  await swipe(page, 300, 50, y + 180);
  await expect.poll(shown).toBe(1);
  await swipe(page, 100, 350, y + 180);
  await expect.poll(shown).toBe(0);
});
