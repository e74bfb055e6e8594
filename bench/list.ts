import type { Browser, Locator, Page } from '@playwright/test';

import { startServices } from '../local-services/server';
import { slowDown, slowPage } from './slow-page';

const longList = `search?type=otel&url=buyuk-liste`;
const limitMs = 100;
// Points a second: a brisk flick.
const speed = 4000;

interface Watch {
  gaps: number[];
  mostCards: number;
}

/** Runs through the list as under a finger; the gaps between frames while it moves, the longest first. */
async function scrollThrough(page: Page) {
  const list = page.locator('[data-long-list]').last();
  await list.evaluate((element) => {
    const watch: Watch = { gaps: [], mostCards: 0 };
    Object.assign(globalThis, { watch });
    let last = performance.now();
    let place = element.scrollTop;
    let wasMoving = false;
    requestAnimationFrame(function frame(now) {
      // A browser draws no frames while nothing moves, so the first one after a rest doesn't count.
      const isMoving = element.scrollTop !== place;
      if (isMoving && wasMoving) watch.gaps.push(now - last);
      wasMoving = isMoving;
      const cards = element.querySelectorAll('[data-testid^="hotel-card-"][role="link"]').length;
      watch.mostCards = Math.max(watch.mostCards, cards);
      last = now;
      place = element.scrollTop;
      requestAnimationFrame(frame);
    });
  });
  const devtools = await page.context().newCDPSession(page);
  const remaining = () => list.evaluate((element) => element.scrollHeight - element.scrollTop - element.clientHeight);
  while ((await remaining()) > 1) {
    await devtools.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 700,
      yDistance: -10 * speed,
      speed,
      gestureSourceType: 'mouse',
    });
  }
  const { gaps, mostCards } = await page.evaluate(() => (globalThis as unknown as { watch: Watch }).watch);
  return { gaps: gaps.toSorted((a, b) => b - a), mostCards };
}

/** From touching down to the mark of the press, and from letting go to the new screen, as the browser itself tells. */
async function answerTimes(page: Page, target: Locator) {
  await page.evaluate(() => {
    const answers: Record<string, number> = {};
    Object.assign(globalThis, { answers });
    new PerformanceObserver((entries) => {
      for (const { name, duration } of entries.getEntries()) answers[name] = duration;
    }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
  });
  const box = (await target.boundingBox())!;
  const touchPoints = [{ x: box.x + 20, y: box.y + Math.min(box.height / 2, 300) }];
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await page.waitForTimeout(80);
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await page.waitForTimeout(1000);
  const answers = await page.evaluate(() => (globalThis as unknown as { answers: Record<string, number> }).answers);
  // What took less than 16 ms isn't told.
  return { mark: answers.pointerdown ?? 16, screen: answers.click ?? 16 };
}

async function openHome(browser: Browser, address: string) {
  const page = await slowPage(browser);
  await page.goto(address);
  await page.getByTestId('hotel-search-button').waitFor();
  await page.waitForTimeout(3000);
  return page;
}

async function openList(browser: Browser, address: string) {
  const page = await slowPage(browser);
  await page.goto(`${address}/?link=${encodeURIComponent(longList)}`);
  await page.getByTestId('hotel-card-0').waitFor();
  await page.waitForTimeout(3000);
  return page;
}

const targets: Record<string, string | RegExp> = {
  card: 'hotel-card-0',
  filter: /-filter-button$/,
  tab: 'bottom-tab-category',
};

export async function measureList(browser: Browser, dist: string) {
  const { address, close } = await startServices({ port: 0, dist });

  const page = await openList(browser, address);
  const { gaps, mostCards } = await scrollThrough(page);
  await page.context().close();
  const [longest = 0] = gaps;
  console.log(`
Scrolling through 500 cards, processor ${slowDown} times slower
  longest gap between frames ${Math.round(longest)} ms, ${gaps.filter((gap) => gap > limitMs).length} of ${gaps.length} over ${limitMs} ms
  at most ${mostCards} cards in the page`);

  console.log(`A press, worst of 5 (aim: answered within ${limitMs} ms)`);
  for (const [name, testId] of Object.entries(targets)) {
    const answers: Awaited<ReturnType<typeof answerTimes>>[] = [];
    for (let run = 0; run < 5; run++) {
      const fresh = name === 'tab' ? await openHome(browser, address) : await openList(browser, address);
      answers.push(await answerTimes(fresh, fresh.getByTestId(testId)));
      await fresh.context().close();
    }
    const worst = (part: 'mark' | 'screen') => Math.max(...answers.map((answer) => answer[part]));
    console.log(`  ${name}: marked after ${worst('mark')} ms, the new screen ${worst('screen')} ms after letting go`);
  }
  await close();
}
