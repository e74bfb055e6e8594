// Generates the Android project as a phone build would, and checks that it starts this app's component.
import { spawnSync } from 'node:child_process';
import { readFileSync, readdirSync, rmSync } from 'node:fs';

import { root } from './installed.mjs';

const android = `${root}android`;
rmSync(android, { recursive: true, force: true });
const { status } = spawnSync(
  process.execPath,
  ['node_modules/expo/bin/cli', 'prebuild', '--platform', 'android', '--no-install'],
  { cwd: root, stdio: 'inherit' },
);
const activity = readdirSync(android, { recursive: true, encoding: 'utf8' }).find((file) =>
  file.endsWith('MainActivity.kt'),
);
const startsApp = activity && readFileSync(`${android}/${activity}`, 'utf8').includes('"ZentravoyaApp"');
rmSync(android, { recursive: true, force: true });
if (status !== 0 || !startsApp) {
  console.error('The generated Android project does not start "ZentravoyaApp".');
  process.exit(1);
}
console.log('The Android project generates and starts "ZentravoyaApp".');
