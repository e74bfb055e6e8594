import type { Browser, Page } from '@playwright/test';

export const slowDown = 4;
export const phone = { width: 390, height: 844 };

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** A page as if opened for the first time, on a processor slowed down. */
export async function slowPage(browser: Browser): Promise<Page> {
  const context = await browser.newContext({ viewport: phone, hasTouch: true, isMobile: true });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowDown });
  return page;
}
