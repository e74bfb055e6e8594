// Generates the Android project of a build without settings, and checks its services, permissions and network rules.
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
function read(name) {
  const file = readdirSync(android, { recursive: true, encoding: 'utf8' }).find((path) => path.endsWith(name));
  return file ? readFileSync(`${android}/${file}`, 'utf8') : '';
}
const manifest = read('main/AndroidManifest.xml');
const faults = [
  status !== 0 && 'could not be generated',
  !read('MainActivity.kt').includes('"ZentravoyaApp"') && 'does not start "ZentravoyaApp"',
  /(SYSTEM_ALERT_WINDOW|READ_EXTERNAL_STORAGE)"(?! tools:node="remove")/.test(manifest) &&
    'asks to draw over other apps or to read the storage',
  !/WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="32"/.test(manifest) &&
    'asks newer phones, too, or no phone at all, to let it save vouchers',
  !manifest.includes('usesCleartextTraffic="false"') && 'allows plain http in a release',
].filter(Boolean);
rmSync(android, { recursive: true, force: true });
if (faults.length) {
  console.error(`The Android project ${faults.join(', and ')}.`);
  process.exit(1);
}
console.log('The Android project is as it should be.');
