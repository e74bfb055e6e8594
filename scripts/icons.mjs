// Gathers the paths that src/icons names into src/icons/paths.ts; run it after naming a new one: node scripts/icons.mjs
// A name that begins with "mdi" comes from @mdi/js, any other from src/assets/art/glyphs.svg.
import { readdir, readFile, writeFile } from 'node:fs/promises';

import { chromium } from '@playwright/test';
import mdi from '@mdi/js';

import { chromiumPath } from './chromium.mjs';

const folder = new URL('../src/icons/', import.meta.url);
const files = (await readdir(folder)).filter((name) => /\.tsx?$/.test(name) && !/^paths|\.test\./.test(name));
const texts = await Promise.all(files.map((name) => readFile(new URL(name, folder), 'utf8')));
const quoted = new Set(texts.join('\n').match(/(?<=')\w+(?=')/g));

const browser = await chromium.launch({ executablePath: chromiumPath() || undefined });
const page = await browser.newPage();
await page.setContent(await readFile(new URL('../src/assets/art/glyphs.svg', import.meta.url), 'utf8'));
const rows = await page.evaluate(
  (taken) => {
    const svg = document.querySelector('svg');
    for (const [id, d] of taken) {
      const path = svg.appendChild(document.createElementNS('http://www.w3.org/2000/svg', 'path'));
      path.id = id;
      path.setAttribute('d', d);
    }
    return [...svg.querySelectorAll('path')].map((path) => {
      const { x, y, width, height } = path.getBBox();
      const box = [x, y, width, height].map((value) => Math.round(value * 100) / 100);
      return [path.id, box, path.getAttribute('d')];
    });
  },
  Object.entries(mdi).filter(([name]) => quoted.has(name)),
);
await browser.close();

const lines = rows
  .filter(([name]) => quoted.has(name))
  .sort(([a], [b]) => (a < b ? -1 : 1))
  .map(([name, box, path]) => `  ${name}: [[${box.join(', ')}], '${path}'],`);
await writeFile(
  new URL('paths.ts', folder),
  `// Written by scripts/icons.mjs: the box that a drawing fills, and its path.
// Names that begin with "mdi" are from Material Design Icons by Pictogrammers, Apache License 2.0; the others are
// from src/assets/art/glyphs.svg, which tells what they are made of.
type Glyph = [box: [x: number, y: number, width: number, height: number], path: string];

export const glyphs = {
${lines.join('\n')}
} satisfies Record<string, Glyph>;
`,
);
console.log(`${lines.length} paths`);
