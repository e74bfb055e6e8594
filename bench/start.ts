import type { Browser } from '@playwright/test';

import { startServices } from '../local-services/server';
import { median, openPage, slowDown, type Page } from './page';

const runs = 9;
const slowLineMs = 300;
const fullSpeed = 1;
const tabs = { id: 'bottom-tab-home', onlyDrawn: true };
const searchForm = { id: 'hotel-search-button' };

/**
 * Reports the start of the blank app, which shows how far the figures of two runs can be compared: machines have quick
 * hours and slow ones.
 */
export async function reportSpeed(browser: Browser, blankDist: string) {
  const { address, close } = await startServices({ dist: blankDist });
  const times: number[] = [];
  for (let run = 0; run < 3; run++) {
    const page = await openPage(browser);
    times.push(await page.start(address, tabs));
    await page.close();
  }
  await close();
  console.log(`\nWith this processor at this hour the blank app starts in ${Math.round(median(times))} ms`);
}

/**
 * Measures the start until the tabs are painted, beside a blank app on the same toolkit, and until the page can be
 * used.
 */
export async function measureStart(browser: Browser, dist: string, blankDist: string) {
  const services = await Promise.all([{ dist }, { dist: blankDist }, { dist, latency: slowLineMs }].map(startServices));
  const [app, blank, far] = services.map(({ address }) => address) as [string, string, string];

  async function measure(ask: (page: Page) => Promise<number>, rate?: number) {
    const page = await openPage(browser, rate);
    const answer = await ask(page);
    await page.close();
    return answer;
  }
  const rows = {
    tabs: () => measure((page) => page.start(app, tabs)),
    blankTabs: () => measure((page) => page.start(blank, tabs)),
    work: () => measure((page) => page.startWork(app, tabs), fullSpeed),
    blankWork: () => measure((page) => page.startWork(blank, tabs), fullSpeed),
    form: () => measure((page) => page.start(app, searchForm)),
    farForm: () => measure((page) => page.start(far, searchForm)),
  };
  const names = Object.keys(rows) as (keyof typeof rows)[];
  const answers = new Map(names.map((name) => [name, [] as number[]]));
  // Turn by turn, so that whatever else the machine does hits all alike. The first turn only fills the services' caches.
  for (let run = 0; run <= runs; run++) {
    for (const name of names) {
      const answer = await rows[name]();
      if (run) answers.get(name)!.push(answer);
    }
  }
  await Promise.all(services.map(({ close }) => close()));

  const ms = (name: keyof typeof rows) => `${Math.round(median(answers.get(name)!))} ms`;
  const ratio = (name: keyof typeof rows, other: keyof typeof rows) =>
    (median(answers.get(name)!) / median(answers.get(other)!)).toFixed(2);
  console.log(`
Cold start, processor ${slowDown} times slower, median of ${runs}
  tabs painted after ${ms('tabs')}, in the blank app after ${ms('blankTabs')}, ratio ${ratio('tabs', 'blankTabs')} (aim: 1.4)
  processor time until then, at full speed, ${ms('work')} and ${ms('blankWork')}, ratio ${ratio('work', 'blankWork')}
  the search form can be used after ${ms('form')}, with services that take ${slowLineMs} ms to answer after ${ms('farForm')}`);
}
