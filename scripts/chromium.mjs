import { spawnSync } from 'node:child_process';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const find = (name) =>
  spawnSync(process.platform === 'win32' ? 'where' : 'which', [name], { encoding: 'utf8' }).stdout?.split(/\r?\n/)[0] ??
  '';

/** A Chromium from the setting CHROMIUM_PATH or on the PATH; '' when there is none. */
export const chromiumPath = () => process.env.CHROMIUM_PATH || names.map(find).find(Boolean) || '';

export const howToGetChromium = `Browser tests, measurements and pictures need Chromium. Install one ("apt-get install chromium" on Debian, or
Google Chrome), or tell where yours is: CHROMIUM_PATH=/path/to/chromium npm test`;
