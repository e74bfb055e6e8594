import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const { env } = process;
const programs = [env.PROGRAMFILES, env['PROGRAMFILES(X86)'], env.LOCALAPPDATA];
/** Where Macs and Windows keep browsers: not on the PATH. */
const places = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  ...programs.map((folder) => `${folder}/Google/Chrome/Application/chrome.exe`),
  ...programs.map((folder) => `${folder}/Microsoft/Edge/Application/msedge.exe`),
];

const find = (name) =>
  spawnSync(process.platform === 'win32' ? 'where' : 'which', [name], { encoding: 'utf8' }).stdout?.split(/\r?\n/)[0] ??
  '';

/** A Chromium from the setting CHROMIUM_PATH, on the PATH or in its usual place; '' when there is none. */
export const chromiumPath = () => env.CHROMIUM_PATH || names.map(find).find(Boolean) || places.find(existsSync) || '';

export const howToGetChromium = `Browser tests, measurements and pictures need Chromium. Install one ("apt-get install chromium" on Debian, or
Google Chrome), or tell where yours is: CHROMIUM_PATH=/path/to/chromium`;
