// npm run bench: how the app feels on a slow phone. Words pick parts: npm run bench -- start press
// What is measured on each area's screens stands in areas.ts.
import { execFileSync } from 'node:child_process';
import path from 'node:path';

import { chromium, type Browser } from '@playwright/test';

import '../scripts/no-settings.js';
import { chromiumPath, howToGetChromium } from '../scripts/chromium.mjs';
import { measureMemory } from './memory';
import { measureForms } from './forms';
import { measurePresses } from './press';
import { measureScrolling } from './scroll';
import { compareBytecode, compareDownloads } from './size';
import { measureStart, reportSpeed } from './start';

const root = path.resolve(__dirname, '..');
const projects = { app: root, blank: path.join(__dirname, 'blank') };
const expo = path.join(root, 'node_modules/expo/bin/cli');
const built = new Map<string, string>();

/**
 * Builds an app once and returns its folder. With source maps, as in a release, Android's code carries no debug tables.
 */
function build(name: keyof typeof projects, platform: 'web' | 'android') {
  const output = path.join(root, '.cache/bench', `${name}-${platform}`);
  if (built.has(output)) return output;
  console.log(`Building ${path.basename(output)}…`);
  const details = ['-p', platform, '--output-dir', output, ...(platform === 'android' ? ['--source-maps'] : [])];
  const env = { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1' };
  execFileSync(process.execPath, [expo, 'export', ...details], {
    cwd: projects[name],
    env,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  built.set(output, output);
  return output;
}

const parts: Record<string, (browser: Browser) => unknown> = {
  start: (browser) => measureStart(browser, build('app', 'web'), build('blank', 'web')),
  size() {
    compareDownloads(build('app', 'web'), build('blank', 'web'));
    compareBytecode(build('app', 'android'), build('blank', 'android'));
  },
  press: (browser) => measurePresses(browser, build('app', 'web')),
  forms: (browser) => measureForms(browser, build('app', 'web')),
  scroll: (browser) => measureScrolling(browser, build('app', 'web')),
  memory: (browser) => measureMemory(browser, build('app', 'web')),
};

async function main() {
  const executablePath = chromiumPath();
  if (!executablePath) throw new Error(howToGetChromium);
  const picked = process.argv.slice(2);
  const browser = await chromium.launch({ executablePath });
  for (const name of picked.length ? picked : Object.keys(parts)) {
    await parts[name]?.(browser);
    if (name !== 'start' && name !== 'size') await reportSpeed(browser, build('blank', 'web'));
  }
  await browser.close();
}

void main();
