import type { Browser, Page } from '@playwright/test';

import { startServices } from '../local-services/server';
import { median, slowDown, slowPage } from './slow-page';

const longList = `search?type=otel&url=buyuk-liste`;
const limitMs = 100;
// Points a second: a brisk flick.
const speed = 4000;

interface Watch {
  gaps: number[];
  mostCards: number;
  last: number;
}

/** Runs through the list as under a finger; the gaps between frames, the longest first. */
async function scrollThrough(page: Page) {
  const list = page.locator('[data-long-list]').last();
  await page.evaluate(() => {
    const watch: Watch = { gaps: [], mostCards: 0, last: Infinity };
    Object.assign(globalThis, { watch });
    requestAnimationFrame(function frame(now) {
      if (now > watch.last) watch.gaps.push(now - watch.last);
      // Until the next stretch begins, nothing counts: between them the tool itself is at work.
      if (watch.last !== Infinity) watch.last = now;
      const cards = document.querySelectorAll('[data-testid^="hotel-card-"][role="link"]').length;
      watch.mostCards = Math.max(watch.mostCards, cards);
      requestAnimationFrame(frame);
    });
  });
  const setLast = (last: number | 'now') =>
    page.evaluate((time) => {
      const { watch } = globalThis as unknown as { watch: Watch };
      watch.last = time === 'now' ? performance.now() : Infinity;
    }, last);
  const devtools = await page.context().newCDPSession(page);
  const remaining = () => list.evaluate((element) => element.scrollHeight - element.scrollTop - element.clientHeight);
  while ((await remaining()) > 1) {
    await setLast('now');
    await devtools.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 700,
      yDistance: -10 * speed,
      speed,
      gestureSourceType: 'mouse',
    });
    await setLast(Infinity);
  }
  const { gaps, mostCards } = await page.evaluate(() => (globalThis as unknown as { watch: Watch }).watch);
  return { gaps: gaps.toSorted((a, b) => b - a), mostCards };
}

/** From the press to the next picture on screen, as the browser itself tells. */
async function answerTime(page: Page, press: () => Promise<void>) {
  await page.evaluate(() => {
    const durations: number[] = [];
    Object.assign(globalThis, { durations });
    new PerformanceObserver((entries) =>
      durations.push(...entries.getEntries().map(({ duration }) => duration)),
    ).observe({
      type: 'event',
      durationThreshold: 16,
    } as PerformanceObserverInit);
  });
  await press();
  await page.waitForTimeout(1000);
  return page.evaluate(() => Math.max(16, ...(globalThis as unknown as { durations: number[] }).durations));
}

async function openList(browser: Browser, address: string) {
  const page = await slowPage(browser);
  await page.goto(`${address}/?link=${encodeURIComponent(longList)}`);
  await page.getByTestId('hotel-card-0').waitFor();
  await page.waitForTimeout(3000);
  return page;
}

const presses: [name: string, press: (page: Page) => Promise<void>][] = [
  ['card', (page) => page.getByTestId('hotel-card-0').tap({ position: { x: 40, y: 300 } })],
  ['filter', (page) => page.getByTestId(/-filter-button$/).tap()],
  ['tab', (page) => page.getByTestId('bottom-tab-category').tap()],
];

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

  console.log(`From a press to the screen's answer, median and worst of 5 (aim: under ${limitMs} ms)`);
  for (const [name, press] of presses) {
    const times: number[] = [];
    for (let run = 0; run < 5; run++) {
      const fresh = name === 'tab' ? await slowPage(browser) : await openList(browser, address);
      if (name === 'tab') await fresh.goto(address);
      await fresh.getByTestId(name === 'tab' ? 'hotel-search-button' : 'hotel-card-0').waitFor();
      await fresh.waitForTimeout(1500);
      times.push(await answerTime(fresh, () => press(fresh)));
      await fresh.context().close();
    }
    console.log(`  ${name} ${median(times)} ms, ${Math.max(...times)} ms`);
  }
  await close();
}
