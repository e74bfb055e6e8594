/*
 * Runs Expo's export for Android in a process of its own and returns the path of the script it
 * leaves in the output folder.
 */
import { execFile } from 'node:child_process';
import { readdirSync, rmSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';

import { cache, root } from './places';

const expo = path.join(root, 'node_modules/expo/bin/cli');
const output = path.join(cache, 'bundle');

/** The code of the Android build, left readable for the sake of error messages. */
export async function buildBundle(isDevelopment = false): Promise<string> {
  // The script is picked by its position in the folder, not by name, so one left from an earlier
  // run could be taken instead.
  rmSync(output, { recursive: true, force: true });
  const details = ['-p', 'android', '--no-bytecode', '--no-minify', '--output-dir', output];
  if (isDevelopment) details.push('--dev');
  const env = { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1' };
  await promisify(execFile)(process.execPath, [expo, 'export', ...details], { cwd: root, env });
  const folder = path.join(output, '_expo/static/js/android');
  const [file = ''] = readdirSync(folder);
  return path.join(folder, file);
}
