import type { Browser } from '@playwright/test';

import { startServices } from '../local-services/server';
import { phone, slowDown } from './slow-page';
import { pause, unwatchedPage } from './unwatched-page';

const longList = encodeURIComponent('search?type=otel&url=buyuk-liste');
const firstCard = '[data-testid="hotel-card-0"]';
const limitMs = 100;
// Points a second: a brisk flick.
const speed = 4000;

const gapsBetween = (times: number[]) => times.slice(1).map((time, index) => time - times[index]!);

/** Runs through the list as under a finger. */
async function scrollThrough(browser: Browser, address: string) {
  const page = await unwatchedPage(browser);
  await page.open(address, firstCard);
  await page.evaluate(() => {
    const list = [...document.querySelectorAll('[data-long-list]')].at(-1)!;
    const watch = { list, mostCards: 0, mostEmpty: 0 };
    Object.assign(globalThis, { watch });
    requestAnimationFrame(function frame() {
      const cards = [...list.querySelectorAll('[data-testid^="hotel-card-"][role="link"]')];
      const end = Math.max(...cards.map((card) => card.getBoundingClientRect().bottom));
      watch.mostCards = Math.max(watch.mostCards, cards.length);
      watch.mostEmpty = Math.max(watch.mostEmpty, list.getBoundingClientRect().bottom - end);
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
  const { mostCards, mostEmpty } = await page.evaluate(() => {
    const { watch } = globalThis as unknown as { watch: { mostCards: number; mostEmpty: number } };
    return { mostCards: watch.mostCards, mostEmpty: watch.mostEmpty };
  });
  await page.close();
  return { gaps, mostCards, mostEmpty };
}

/** From touching down to the mark of the press, and from letting go to the new screen, as the browser itself tells. */
async function answerTimes(browser: Browser, address: string, selector: string) {
  const page = await unwatchedPage(browser);
  await page.open(address, selector);
  const place = await page.evaluate((wanted: string) => {
    const answers: Record<string, number> = {};
    Object.assign(globalThis, { answers });
    new PerformanceObserver((entries) => {
      for (const { name, duration } of entries.getEntries()) answers[name] = duration;
    }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
    const { x, y, height } = [...document.querySelectorAll(wanted)].at(-1)!.getBoundingClientRect();
    return { x: x + 20, y: y + Math.min(height / 2, 300) };
  }, selector);
  await page.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place] });
  await pause(80);
  await page.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await pause(1000);
  const answers = await page.evaluate(() => (globalThis as unknown as { answers: Record<string, number> }).answers);
  await page.close();
  // What took less than 16 ms isn't told.
  return { mark: answers.pointerdown ?? 16, screen: answers.click ?? 16 };
}

export async function measureList(browser: Browser, dist: string) {
  const { address, close } = await startServices({ port: 0, dist });
  const list = `${address}/?link=${longList}`;

  const { gaps, mostCards, mostEmpty } = await scrollThrough(browser, list);
  console.log(`
Scrolling through 500 cards, processor ${slowDown} times slower
  longest gap between frames on the screen ${Math.round(Math.max(...gaps))} ms, ${gaps.filter((gap) => gap > limitMs).length} of ${gaps.length} over ${limitMs} ms
  at most ${mostCards} cards in the page, and ${Math.round(mostEmpty)} points of the screen without one`);

  console.log(`A press, worst of 5 (aim: answered within ${limitMs} ms)`);
  const targets = [
    { name: 'card', page: list, selector: firstCard },
    { name: 'filter', page: list, selector: '[data-testid$="-filter-button"]' },
    { name: 'tab', page: address, selector: '[data-testid="bottom-tab-category"]' },
  ];
  for (const { name, page, selector } of targets) {
    const answers: Awaited<ReturnType<typeof answerTimes>>[] = [];
    for (let run = 0; run < 5; run++) answers.push(await answerTimes(browser, page, selector));
    const worst = (part: 'mark' | 'screen') => Math.max(...answers.map((answer) => answer[part]));
    console.log(`  ${name}: marked after ${worst('mark')} ms, the new screen ${worst('screen')} ms after letting go`);
  }
  await close();
}
