// npm test: unit tests, the app on a played phone, then in a real browser. Extra words pick browser tests:
// npm test -- home
import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';

import './no-settings.js';
import { chromiumPath, howToGetChromium } from './chromium.mjs';
import { ensureInstalled, root } from './installed.mjs';

ensureInstalled();

const cache = `${root}.cache`;
mkdirSync(cache, { recursive: true });

const run = (args, env = {}) =>
  spawnSync(process.execPath, args, { cwd: root, stdio: 'inherit', env: { ...process.env, ...env } }).status === 0;

const report = (name) => {
  try {
    return JSON.parse(readFileSync(`${cache}/${name}`, 'utf8'));
  } catch {
    return undefined;
  }
};

rmSync(`${cache}/unit.json`, { force: true });
rmSync(`${cache}/browser.json`, { force: true });
rmSync(`${cache}/phone/results.json`, { force: true });

const unitOk = run([
  'node_modules/jest/bin/jest.js',
  '--json',
  `--outputFile=${cache}/unit.json`,
  '--silent',
  '--reporters=default',
]);

const phoneOk = run(['node_modules/tsx/dist/cli.mjs', 'phone/run.ts']);

let browserOk = true;
if (chromiumPath()) {
  // CI has built the app and the page of controls already.
  const built =
    process.env.DIST_IS_FRESH === '1' ||
    (run(['node_modules/expo/bin/cli', 'export', '-p', 'web', '--output-dir', 'dist']) && run(['scripts/gallery.mjs']));
  browserOk =
    built &&
    run(['node_modules/@playwright/test/cli.js', 'test', ...process.argv.slice(2)], {
      PLAYWRIGHT_JSON_OUTPUT_NAME: `${cache}/browser.json`,
    });
} else {
  console.log(`\n${howToGetChromium}\n`);
  browserOk = !process.env.CI;
}

const unit = report('unit.json');
const phone = report('phone/results.json') ?? { passed: 0, failed: 1 };
const browser = report('browser.json')?.stats;
const passed = (unit?.numPassedTests ?? 0) + phone.passed + (browser ? browser.expected + browser.flaky : 0);
const failed =
  (unit?.numFailedTests ?? 0) + (unit?.numRuntimeErrorTestSuites ?? 0) + phone.failed + (browser?.unexpected ?? 0);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(unitOk && phoneOk && browserOk ? 0 : 1);
