// npm run bench: how the app feels on a slow phone, beside a blank app on the same toolkit. A word picks parts of it.
import { execFileSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import path from 'node:path';

import { chromium, type Browser } from '@playwright/test';

import { startServices } from '../local-services/server';
import { chromiumPath, howToGetChromium } from '../scripts/chromium.mjs';
import { measureList } from './list';
import { median, slowDown, slowPage } from './slow-page';

const root = path.resolve(__dirname, '..');
const blank = path.join(__dirname, 'blank');
const cache = path.join(root, '.cache/bench');
const runs = 9;

const expo = path.join(root, 'node_modules/expo/bin/cli');
const build = (project: string, platform: 'web' | 'android', output: string) => {
  console.log(`Building ${path.basename(output)}…`);
  const env = { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1' };
  execFileSync(process.execPath, [expo, 'export', '-p', platform, '--output-dir', output], {
    cwd: project,
    env,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  return output;
};

const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} KB`;

async function coldStart(browser: Browser, address: string) {
  const page = await slowPage(browser);
  const before = performance.now();
  await page.goto(address, { waitUntil: 'commit' });
  await page.getByTestId('bottom-tab-home').waitFor();
  // Usable: the tab answers, not only stands there.
  await page.getByTestId('bottom-tab-home').click();
  const time = performance.now() - before;
  const download = await page.evaluate(() =>
    [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')]
      .filter(({ name }) => !name.includes('/api/') && !name.includes('/images/'))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).transferSize, 0),
  );
  await page.context().close();
  return { time, download };
}

async function compareStarts(browser: Browser) {
  const apps = {
    app: await startServices({ port: 0, dist: build(root, 'web', path.join(cache, 'app-web')) }),
    blank: await startServices({ port: 0, dist: build(blank, 'web', path.join(cache, 'blank-web')) }),
  };
  const results = { app: [], blank: [] } as Record<keyof typeof apps, { time: number; download: number }[]>;
  // Turn by turn, so that whatever else the machine does hits both alike.
  for (let run = 0; run < runs; run++) {
    for (const name of ['app', 'blank'] as const) results[name].push(await coldStart(browser, apps[name].address));
  }
  const time = (name: keyof typeof apps) => median(results[name].map((result) => result.time));
  const download = (name: keyof typeof apps) => median(results[name].map((result) => result.download));
  console.log(`
Cold start to usable tabs, processor ${slowDown} times slower, median of ${runs}
  app ${Math.round(time('app'))} ms, blank ${Math.round(time('blank'))} ms, ratio ${(time('app') / time('blank')).toFixed(2)} (aim: under 1.5)
First download
  app ${kilobytes(download('app'))}, blank ${kilobytes(download('blank'))}`);
  await Promise.all(Object.values(apps).map(({ close }) => close()));
}

function compareBytecode() {
  const size = (output: string) => {
    const folder = path.join(output, '_expo/static/js/android');
    return readdirSync(folder).reduce((sum, file) => sum + statSync(path.join(folder, file)).size, 0);
  };
  const app = size(build(root, 'android', path.join(cache, 'app-android')));
  const blankApp = size(build(blank, 'android', path.join(cache, 'blank-android')));
  console.log(`Android bytecode\n  app ${kilobytes(app)}, blank ${kilobytes(blankApp)}`);
}

async function main() {
  const executablePath = chromiumPath();
  if (!executablePath) throw new Error(howToGetChromium);
  const browser = await chromium.launch({ executablePath });
  const picked = process.argv[2];
  if (!picked || picked === 'start') await compareStarts(browser);
  if (!picked || picked === 'size') compareBytecode();
  if (!picked || picked === 'list') await measureList(browser, build(root, 'web', path.join(cache, 'app-web')));
  await browser.close();
}

void main();
