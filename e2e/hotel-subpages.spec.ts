/*
 * Tests what opens from a hotel page: the photo gallery with its full-screen viewer and film, the
 * comments, and the calendar of free days. `openHotel` brings each test to the page of the list's
 * first hotel. Swipes and pinches go through `drag`, which sends raw touch events, because
 * Playwright's own touchscreen can only tap. Positions are fixed pixels, so they depend on the
 * size of the viewport.
 */
import type { Page } from '@playwright/test';

import { expect, test, type Services } from './app';
import { openHotelList } from './hotels';

async function openHotel(page: Page) {
  await openHotelList(page, 'antalya-otelleri');
  await page.getByTestId('hotel-card-0-hotel-image-0').click();
  await expect(page.getByTestId('hotel-detail-hotel-name')).toBeVisible();
}

type Point = [x: number, y: number];

/** Puts fingers down, moves them together in small steps and lifts them; each has a start and an end. */
async function drag(page: Page, ...fingers: [from: Point, to: Point][]) {
  // DevTools sessions exist in Chromium-based browsers alone, so the gestures need one of those.
  const browser = await page.context().newCDPSession(page);
  // `share` is how much of the way is done: from 350 to 30, a share of 0.4 gives 350 - 128 = 222.
  // The index serves as the finger's id, so the browser can follow it between events. A lift must
  // carry an empty list of points.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', share = 0) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints:
        type === 'touchEnd'
          ? []
          : fingers.map(([[x, y], [toX, toY]], id) => ({ id, x: x + (toX - x) * share, y: y + (toY - y) * share })),
    });
  await touch('touchStart');
  for (let step = 1; step <= 5; step++) {
    await touch('touchMove', step / 5);
    await page.waitForTimeout(16);
  }
  // A finger that rests before it lets go doesn't flick; on a busy machine its last steps would still count as one.
  for (const share of [0.99, 1, 0.99, 1]) {
    await page.waitForTimeout(60);
    // Alternating between 99% and 100% keeps sending moves with hardly any speed, and the last one
    // ends on the exact target.
    await touch('touchMove', share);
  }
  await touch('touchEnd');
}

const viewer = 'hotel-gallery-fullscreen';
const photoWidth = async (page: Page, photo: number) =>
  (await page.getByTestId(`photo-reel-${photo}`).boundingBox())?.width ?? 0;

test('the keyboard gets past the photos, and the next one opens as soon as it was swiped to', async ({ page }) => {
  await openHotel(page);
  await page.getByTestId('hotel-detail-photo-0').focus();
  await page.keyboard.press('Tab');
  await expect(page.getByTestId('hotel-detail-photo-slider-previous')).toBeFocused();
  await drag(page, [
    [350, 200],
    [30, 200],
  ]);
  // Sent without waiting for the slider to settle, as that is the case being tested.
  await page.touchscreen.tap(195, 200);
  await expect(page.getByTestId('hotel-gallery-filter-trigger')).toBeVisible();
});

test('a photo of a group opens among all, and the next one is a swipe away', async ({ page }) => {
  await openHotel(page);
  await page.getByTestId('hotel-detail-photo-0').click();
  await page.getByTestId('hotel-gallery-filter-trigger').click();
  await expect(page.getByTestId(/^hotel-gallery-filter-item-/)).toHaveText([/^Tümü \(8\)/, 'Havuz', 'Oda']);
  await page.getByTestId('hotel-gallery-filter-item-2').click();
  await expect(page.getByTestId(/^hotel-gallery-photo-/)).toHaveText(['Oda', 'Oda', 'Oda']);
  // A photo's index in the group can differ from its index among all, so the picture's address is
  // kept to recognise it in the viewer.
  const address = await page.getByTestId('hotel-gallery-photo-1').locator('img').getAttribute('src');
  await page.getByTestId('hotel-gallery-photo-1').click();

  await expect(page.getByTestId(`${viewer}-count`)).toHaveText('/ 7');
  const shown = Number(await page.getByTestId(`${viewer}-page`).innerText());
  // The page number counts from 1 and the reel from 0: page 5 is `photo-reel-4`.
  await expect(page.getByTestId(`photo-reel-${shown - 1}`).locator('img')).toHaveAttribute('src', address!);
  await drag(page, [
    [350, 300],
    [30, 310],
  ]);
  await expect(page.getByTestId(`${viewer}-page`)).toHaveText(String(shown + 1));
});

test('two fingers enlarge a photo, and only a whole one is pulled away', async ({ page }) => {
  await openHotel(page);
  await page.getByTestId('hotel-detail-photo-0').click();
  await page.getByTestId('hotel-gallery-photo-0').click();
  await expect(page.getByTestId('photo-reel-0')).toBeVisible();
  const width = await photoWidth(page, 0);
  // The fingers move from 30 to 190 pixels apart, far beyond the factor of 1.5 asked for below.
  await drag(
    page,
    [
      [180, 350],
      [100, 350],
    ],
    [
      [210, 350],
      [290, 350],
    ],
  );
  await expect.poll(() => photoWidth(page, 0)).toBeGreaterThan(width * 1.5);
  // Pulling an enlarged photo down must not close the viewer, even by 250 pixels; the press on its
  // next button would fail otherwise.
  await drag(page, [
    [200, 250],
    [200, 500],
  ]);
  await page.getByTestId(`${viewer}-next`).click();
  await expect.poll(() => photoWidth(page, 1)).toBe(width);

  // On a photo of normal size, 80 pixels are too short a pull to close the viewer, while the 200
  // further down are enough.
  await drag(page, [
    [200, 250],
    [200, 330],
  ]);
  await expect(page.getByTestId(`${viewer}-close`)).toBeInViewport();
  await drag(page, [
    [200, 250],
    [200, 450],
  ]);
  await expect(page.getByTestId(`${viewer}-close`)).toBeHidden();
  await expect(page.getByTestId('hotel-gallery-photo-0')).toBeInViewport();
});

test('the film plays in its place and stops there', async ({ page }) => {
  await openHotel(page);
  await page.getByTestId('hotel-detail-photo-0').click();
  await page.getByTestId('hotel-gallery-video').click();
  const film = page.frameLocator('iframe').locator('video');
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0);
  await page.getByTestId('hotel-gallery-video-close').click();
  await expect(page.getByTestId('hotel-gallery-video')).toBeVisible();
  // Without the frame nothing is left that could go on playing.
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('all comments have a page of their own', async ({ page }) => {
  await openHotel(page);
  const comments = page.getByTestId(/^customer-comment-item-\d+$/);
  await expect(comments).toHaveCount(10);
  const texts = await comments.allInnerTexts();
  await page.getByTestId('customer-comments-more-button').click();
  await expect(page.getByText('Tüm Yorumlar').last()).toBeVisible();
  // `allInnerTexts` includes line breaks from the layout, while `toHaveText` compares the plain
  // text content, so the breaks have to go first.
  await expect(page.getByTestId(/^all-comments-item-\d+$/)).toHaveText(texts.map((text) => text.replaceAll('\n', '')));
});

const availability = async (services: Services) =>
  (await services.requests('/hotel/room-availability')).map(({ body }) => body);

test('another room’s free days are asked for once it is chosen', async ({ page, services }) => {
  await openHotel(page);
  await page.getByTestId('room-card-0-calendar').first().click();
  // The Swedish format writes year-month-day, as the day ids and the request do. It is asked for
  // in the page, so that the browser's clock and time zone decide what today is.
  const today = await page.evaluate(() => new Date().toLocaleDateString('sv'));
  await expect(page.getByTestId(`room-availability-day-${today}`)).toContainText(/\d\.\d{3}/);
  const [first] = await availability(services);
  expect(first).toMatchObject({ roomTypeId: '501', checkInDate: today, fullFill: true, adultCount: 2 });

  await page.getByTestId('room-availability-room-type').click();
  await page.getByText('Aile Odası').last().click();
  expect(await availability(services)).toHaveLength(1);
  await page.getByTestId('room-availability-room-type_modal-done-button').click();
  await expect
    .poll(async () => (await availability(services)).map((request) => request?.roomTypeId))
    .toEqual(['501', '502']);

  // Set this late, so that the two requests above get normal answers and the next step of the
  // calendar fails.
  await services.behave({ path: '/hotel/room-availability', kind: 'error' });
  await page.getByTestId('room-availability-next').click();
  await expect(page.getByTestId('dialog')).toContainText('Oda müsaitlik bilgileri alınırken bir hata oluştu.');
});
