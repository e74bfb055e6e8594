import type { Browser, Locator, Page } from '@playwright/test';

import { startServices } from '../local-services/server';
import { phone, slowDown, slowPage } from './slow-page';
import { unwatchedPage } from './unwatched-page';

const longList = encodeURIComponent('search?type=otel&url=buyuk-liste');
const limitMs = 100;
// Points a second: a brisk flick.
const speed = 4000;

const rest = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

const gapsBetween = (times: number[]) => times.slice(1).map((time, index) => time - times[index]!);

/** Runs through the list as under a finger. */
async function scrollThrough(browser: Browser, address: string) {
  const page = await unwatchedPage(browser);
  await page.send('Emulation.setDeviceMetricsOverride', { ...phone, deviceScaleFactor: 1, mobile: true });
  await page.send('Emulation.setCPUThrottlingRate', { rate: slowDown });
  await page.send('Page.navigate', { url: address });
  while (!(await page.evaluate(() => !!document.querySelector('[data-testid="hotel-card-0"]')))) await rest(200);
  await rest(3000);

  await page.evaluate(() => {
    const list = [...document.querySelectorAll('[data-long-list]')].at(-1)!;
    const watch = { list, mostCards: 0, longestHold: 0 };
    Object.assign(globalThis, { watch });
    let last = performance.now();
    let place = list.scrollTop;
    let wasMoving = false;
    requestAnimationFrame(function frame(now) {
      const isMoving = list.scrollTop !== place;
      if (isMoving && wasMoving) watch.longestHold = Math.max(watch.longestHold, now - last);
      const cards = list.querySelectorAll('[data-testid^="hotel-card-"][role="link"]').length;
      watch.mostCards = Math.max(watch.mostCards, cards);
      wasMoving = isMoving;
      last = now;
      place = list.scrollTop;
      requestAnimationFrame(frame);
    });
  });
  const remaining = () =>
    page.evaluate(() => {
      const { list } = (globalThis as unknown as { watch: { list: Element } }).watch;
      return list.scrollHeight - list.scrollTop - list.clientHeight;
    });

  const gaps: number[] = [];
  // Rows not yet drawn have guessed heights, so the end is neared by halves: a list that stands still draws no frames.
  for (let left = await remaining(); left > phone.height; left = await remaining()) {
    const distance = Math.min(10 * speed, left / 2);
    const gesture = { x: 195, y: 700, yDistance: -distance, speed, gestureSourceType: 'mouse' };
    const frames = await page.framesDuring(() => page.send('Input.synthesizeScrollGesture', gesture));
    const end = frames[0]! + (distance / speed) * 1000;
    gaps.push(...gapsBetween(frames.filter((time) => time <= end)));
  }
  const { mostCards, longestHold } = await page.evaluate(() => {
    const { watch } = globalThis as unknown as { watch: { mostCards: number; longestHold: number } };
    return { mostCards: watch.mostCards, longestHold: watch.longestHold };
  });
  return { gaps, mostCards, longestHold };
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
  await page.goto(`${address}/?link=${longList}`);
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

  const { gaps, mostCards, longestHold } = await scrollThrough(browser, `${address}/?link=${longList}`);
  console.log(`
Scrolling through 500 cards, processor ${slowDown} times slower
  longest gap between frames on the screen ${Math.round(Math.max(...gaps))} ms, ${gaps.filter((gap) => gap > limitMs).length} of ${gaps.length} over ${limitMs} ms
  new rows waited for the page's own thread for at most ${Math.round(longestHold)} ms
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
