/*
 * Times how the app answers a press. Each run opens a page of its own, walks it to the right
 * place, presses and closes it, and the slowest of the runs is what gets printed. Both lists share
 * one set of services, started before the first page and closed after the last.
 */
import type { Browser } from '@playwright/test';

import { startServices } from '../local-services/server';
import { orders, presses, type Press, type Road } from './areas';
import { openPage } from './page';

/**
 * The printed headings spell out the 5 themselves, so they have to change with it.
 */
const runs = 5;

type Way = Pick<Road, 'link' | 'start' | 'steps'>;

/**
 * Encoding keeps a link's own ? and & inside the one parameter: `a?b=1&c=2` becomes
 * `a%3Fb%3D1%26c%3D2`.
 */
export const addressOf = (services: string, link: string) =>
  link ? `${services}/?link=${encodeURIComponent(link)}` : services;

/** Opens a page and follows the steps to the place that is measured. */
export async function follow(browser: Browser, services: string, { link, start, steps }: Way) {
  const page = await openPage(browser);
  await page.open(addressOf(services, link), start);
  for (const step of steps) await (typeof step === 'string' ? page.go(step) : page.write(...step));
  return page;
}

export async function measurePresses(browser: Browser, dist: string) {
  const { address, close } = await startServices({ dist });

  async function measure({ link, steps = [], press, shows, onlyDrawn }: Press, isPlaced = false) {
    const answers: { marked: number; shown: number }[] = [];
    for (let run = 0; run < runs; run++) {
      const page = await follow(browser, address, { link, start: String(steps[0] ?? press), steps });
      answers.push(await page.press(press, isPlaced ? shows : { id: shows, onlyDrawn }));
      await page.close();
    }
    // The two parts are judged apart and may come from different runs: 40 and 200 ms in one, 60
    // and 150 in another, give 60 and 200.
    const worst = (part: 'marked' | 'shown') => Math.round(Math.max(...answers.map((answer) => answer[part])));
    return { marked: worst('marked'), shown: worst('shown') };
  }

  console.log('\nA press, worst of 5 (aim: marked within 100 ms)');
  for (const press of presses) {
    const { marked, shown } = await measure(press);
    console.log(`  ${press.name}: marked after ${marked} ms, its screen there ${shown} ms after letting go`);
  }
  console.log('\nA list filtered or ordered after a press, worst of 5 (aim: 50 ms)');
  for (const press of orders) console.log(`  ${press.name}: ${(await measure(press, true)).shown} ms`);
  await close();
}
