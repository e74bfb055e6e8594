import type { Browser } from '@playwright/test';

import { startServices } from '../local-services/server';
import { forms, waits } from './areas';
import { openPage } from './page';
import { addressOf, follow } from './press';

const runs = 3;
/** Milliseconds until an answer, as over a phone's connection. */
const latency = 200;

export async function measureForms(browser: Browser, dist: string) {
  const { address, close } = await startServices({ dist, latency });

  console.log('\nA key until it is on the screen, slowest of each form (aim: 50 ms)');
  for (const form of forms) {
    const page = await follow(browser, address, form);
    await page.write(form.field, '');
    const times = await page.type(form.keys);
    await page.close();
    console.log(`  ${form.name}: ${Math.round(Math.max(16, ...times))} ms`);
  }

  console.log(`\nA screen after the answer it waits for, worst of ${runs} (aim: 100 ms)`);
  for (const screen of waits) {
    const times: number[] = [];
    for (let run = 0; run < runs; run++) {
      const { link, press, path, shows } = screen;
      const page = press ? await follow(browser, address, screen) : await openPage(browser);
      const time = press ? page.waitFor(press, path, shows) : page.startAfter(addressOf(address, link), path, shows);
      times.push(await time);
      await page.close();
    }
    console.log(`  ${screen.name}: ${Math.round(Math.max(...times))} ms`);
  }
  await close();
}
