import type { Browser } from '@playwright/test';

import { startServices } from '../local-services/server';
import { rounds } from './areas';
import { openPage } from './page';
import { addressOf } from './press';

const format = ({ usedSize, nodes }: { usedSize: number; nodes: number }) =>
  `${(usedSize / 1024 / 1024).toFixed(1)} MB and ${nodes} elements`;

export async function measureMemory(browser: Browser, dist: string) {
  const { address, close } = await startServices({ dist });
  console.log('\nMemory (aim: no more elements; compiled code goes on growing for a while)');
  for (const { name, link, start, times, steps } of rounds) {
    const page = await openPage(browser);
    await page.open(addressOf(address, link), start);
    const goRound = async () => {
      for (const id of steps) await page.go(id);
    };
    // The first rounds aren't measured: they load what is loaded only once.
    for (let round = 0; round < 3; round++) await goRound();
    const before = await page.memory();
    for (let round = 0; round < times; round++) await goRound();
    const after = await page.memory();
    console.log(`  ${times} x ${name}: from ${format(before)} to ${format(after)}`);
    await page.close();
  }
  await close();
}
