import type { Browser } from '@playwright/test';

import { startServices } from '../local-services/server';
import { presses, type Road } from './areas';
import { openPage } from './page';

const runs = 5;

type Way = Pick<Road, 'link' | 'start' | 'steps'>;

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
  console.log('\nA press, worst of 5 (aim: marked within 100 ms)');
  for (const { name, link, steps = [], press, shows, onlyDrawn } of presses) {
    const answers: { marked: number; shown: number }[] = [];
    for (let run = 0; run < runs; run++) {
      const page = await follow(browser, address, { link, start: String(steps[0] ?? press), steps });
      answers.push(await page.press(press, { id: shows, onlyDrawn }));
      await page.close();
    }
    const worst = (part: 'marked' | 'shown') => Math.round(Math.max(...answers.map((answer) => answer[part])));
    console.log(
      `  ${name}: marked after ${worst('marked')} ms, its screen there ${worst('shown')} ms after letting go`,
    );
  }
  await close();
}
