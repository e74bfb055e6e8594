import type { Browser } from '@playwright/test';

import { startServices } from '../local-services/server';
import { median, openPage, slowDown } from './page';

const runs = 9;
const slowLineMs = 300;
const firstTab = 'bottom-tab-home';

/**
 * A machine has quick hours and slow ones. What the blank app takes tells how far the figures of two runs can be compared.
 */
export async function tellSpeed(browser: Browser, blankDist: string) {
  const { address, close } = await startServices({ dist: blankDist });
  const times: number[] = [];
  for (let run = 0; run < 3; run++) {
    const page = await openPage(browser);
    times.push(await page.start(address, firstTab));
    await page.close();
  }
  await close();
  console.log(`\nWith this processor at this hour the blank app starts in ${Math.round(median(times))} ms`);
}

/** From the address to tabs that a finger can press, beside a blank app on the same toolkit. */
export async function measureStart(browser: Browser, dist: string, blankDist: string) {
  const apps = {
    app: await startServices({ dist }),
    blank: await startServices({ dist: blankDist }),
    far: await startServices({ dist, latency: slowLineMs }),
  };
  const names = Object.keys(apps) as (keyof typeof apps)[];
  const times: Record<keyof typeof apps, number[]> = { app: [], blank: [], far: [] };
  // Turn by turn, so that whatever else the machine does hits all alike. The first turn only fills the services' caches.
  for (let run = 0; run <= runs; run++) {
    for (const name of names) {
      const page = await openPage(browser);
      const time = await page.start(apps[name].address, firstTab);
      if (run) times[name].push(time);
      await page.close();
    }
  }
  await Promise.all(names.map((name) => apps[name].close()));

  const [app, blank, far] = names.map((name) => median(times[name])) as [number, number, number];
  console.log(`
Cold start to tabs under the finger, processor ${slowDown} times slower, median of ${runs}
  app ${Math.round(app)} ms, blank ${Math.round(blank)} ms, ratio ${(app / blank).toFixed(2)} (aim: 1.3)
  with services that take ${slowLineMs} ms to answer: ${Math.round(far)} ms`);
}
