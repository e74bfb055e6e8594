import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { version } from '../../package.json';

import { device } from './device/index.web';

const root = join(__dirname, '../..');
const read = (path: string) => readFileSync(join(root, path), 'utf8');

const facilities = readdirSync(__dirname, { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map(({ name }) => name);

const exportedNames = (source: string) =>
  [...source.matchAll(/^export (?:const|function) (\w+)|^export \{([^}]+)\}/gm)]
    .flatMap(([, name, list = '']) => name ?? list.split(','))
    .map((name) => name.trim().replace(/^\w+ as /, ''))
    .filter((name) => name && !name.startsWith('type '));

test.each(facilities)('%s has the same names on a phone and in a browser', (facility) => {
  const files = readdirSync(join(__dirname, facility));
  const phone = files.find((file) => /^index\.tsx?$/.test(file));
  // With another extension the bundler would take the phone's version for the browser too.
  const browser = phone?.replace('index.', 'index.web.');
  expect(files).toContain(browser);
  const names = exportedNames(read(`src/platform/${facility}/${phone}`));
  expect(names).not.toEqual([]);
  expect(exportedNames(read(`src/platform/${facility}/${browser}`)).sort()).toEqual(names.sort());
});

test('the browser plays the version that is being built', () => {
  expect(device.appVersion).toBe(version);
  expect(read('src/core/settings.ts')).toContain(`APP_VERSION = '${version}'`);
});

test('.env.example names every setting', () => {
  const sources = readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
    .map((file) => `src/${file}`);
  const used = [...sources, 'app.config.ts', 'plugins/joined-services.js'].flatMap((file) =>
    [...read(file).matchAll(/\benv\.((?:EXPO_PUBLIC_|GOOGLE_|INSIDER_)\w+)/g)].map((found) => found[1]),
  );
  // What `npm start` sets is nobody else's to set.
  const own = read('scripts/start.mjs');
  const listed = [...read('.env.example').matchAll(/^(\w+)=/gm)].map((found) => found[1]);
  expect(listed.sort()).toEqual([...new Set(used)].filter((name) => !own.includes(name!)).sort());
});
