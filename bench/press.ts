import type { Browser } from '@playwright/test';

import { startServices } from '../local-services/server';
import { presses } from './areas';
import { openPage } from './page';

const runs = 5;

export const addressOf = (services: string, link: string) =>
  link ? `${services}/?link=${encodeURIComponent(link)}` : services;

export async function measurePresses(browser: Browser, dist: string) {
  const { address, close } = await startServices({ dist });
  console.log('\nA press, worst of 5 (aim: marked within 100 ms)');
  for (const { name, link, press, shows, onlyDrawn } of presses) {
    const answers: { marked: number; shown: number }[] = [];
    for (let run = 0; run < runs; run++) {
      const page = await openPage(browser);
      await page.open(addressOf(address, link), press);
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
