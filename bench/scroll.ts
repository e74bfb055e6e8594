/*
 * Flicks through long lists and reports how steadily frames reach the screen. A fresh page for
 * each list keeps its scrolling element in a global `watch`, where a loop inside the page notes
 * rows and empty space while gestures sent from outside move the list. Gaps between frames are
 * gathered gesture by gesture until the end is near, and `watch` has to be read before the page
 * closes.
 */
import type { Browser } from '@playwright/test';

import { startServices } from '../local-services/server';
import { pages } from './areas';
import { openPage, phone, slowDown } from './page';
import { addressOf } from './press';

// Points a second: a brisk flick.
const speed = 4000;

/**
 * Times of 0, 16 and 50 give gaps of 16 and 34; fewer than two times give none.
 */
const gapsBetween = (times: number[]) => times.slice(1).map((time, index) => time - times[index]!);

/** Scrolls through the list as a finger would. */
async function scrollThrough(browser: Browser, address: string, start: string, row?: string) {
  const page = await openPage(browser);
  await page.open(address, start);
  await page.evaluate(
    ({ start: startId, row: rowId }: { start: string; row?: string }) => {
      let list = document.querySelector(`[data-testid="${startId}"]`)!;
      // Climbs to the nearest element that overflows by more than one point and doesn't just let
      // its content spill out.
      while (list.scrollHeight <= list.clientHeight + 1 || getComputedStyle(list).overflowY === 'visible')
        list = list.parentElement!;
      const watch = { list, mostRows: 0, mostEmpty: 0 };
      Object.assign(globalThis, { watch });
      if (!rowId) return;
      requestAnimationFrame(function frame() {
        const rows = [...list.querySelectorAll(`[data-testid^="${rowId}"][role="link"]`)];
        const end = Math.max(...rows.map((each) => each.getBoundingClientRect().bottom));
        watch.mostRows = Math.max(watch.mostRows, rows.length);
        // With the list's edge at 800 and the last row ending at 650, 150 points are empty. Rows
        // reaching past the edge give a negative number, which the maximum ignores.
        watch.mostEmpty = Math.max(watch.mostEmpty, list.getBoundingClientRect().bottom - end);
        requestAnimationFrame(frame);
      });
    },
    { start, row },
  );
  const remaining = () =>
    page.evaluate(() => {
      const { list } = (globalThis as unknown as { watch: { list: Element } }).watch;
      return list.scrollHeight - list.scrollTop - list.clientHeight;
    });

  const gaps: number[] = [];
  // Rows not yet drawn have guessed heights, so the end is neared by halves: a list that stands still draws no frames.
  for (let left = await remaining(); left > phone.height; left = await remaining()) {
    // If the heights hold, 3000 points left means scrolling 1500, then 750, and stopping there, as
    // 750 is within the phone's 844. The cap keeps a gesture to ten seconds.
    const distance = Math.min(10 * speed, left / 2);
    const gesture = { x: 195, y: 700, yDistance: -distance, speed, gestureSourceType: 'mouse' };
    const frames = await page.framesDuring(() => page.send('Input.synthesizeScrollGesture', gesture));
    // A distance of 1500 takes 375 ms. Later frames are left out, or the list's rest after the
    // gesture would count as a gap.
    const end = frames[0]! + (distance / speed) * 1000;
    gaps.push(...gapsBetween(frames.filter((time) => time <= end)));
  }
  const { mostRows, mostEmpty } = await page.evaluate(() => {
    const { watch } = globalThis as unknown as { watch: { mostRows: number; mostEmpty: number } };
    return { mostRows: watch.mostRows, mostEmpty: watch.mostEmpty };
  });
  await page.close();
  return { gaps, mostRows, mostEmpty };
}

export async function measureScrolling(browser: Browser, dist: string) {
  const { address, close } = await startServices({ dist });
  for (const { name, link, start, row, limitMs } of pages) {
    const { gaps, mostRows, mostEmpty } = await scrollThrough(browser, addressOf(address, link), start, row);
    console.log(`
Scrolling through ${name}, processor ${slowDown} times slower
  longest gap between frames on the screen ${Math.round(Math.max(...gaps))} ms, ${gaps.filter((gap) => gap > limitMs).length} of ${gaps.length} over ${limitMs} ms`);
    if (row)
      console.log(
        `  at most ${mostRows} rows in the page, and ${Math.round(mostEmpty)} points of the screen without one`,
      );
  }
  await close();
}
