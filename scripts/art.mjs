// Draws each picture of src/assets/png from its vector source in src/assets/art; run by hand: node scripts/art.mjs
import { Buffer } from 'node:buffer';
import { writeFile } from 'node:fs/promises';
import { crc32, deflateSync } from 'node:zlib';

import { chromium } from '@playwright/test';

import { chromiumPath } from './chromium.mjs';

const assets = new URL('../src/assets/', import.meta.url);
const pictures = [
  'app-icon.png',
  'app-icon-foreground.png',
  'splash2.png',
  'home.png',
  'yilbasi.png',
  'zvswitch.jpeg',
  'premium-danisman.png',
  'premium-transfer-2.png',
  'premium-whatsapp.png',
  'premium-landing-top.png',
  'resmi-tatil-gunleri.png',
  'discountIcon.png',
  'beyaz-badge.png',
  'kosanadam.png',
  'tur.jpg',
  'loyalty/loyalty2.png',
  'loyalty/loyalty14.png',
  'loyalty/loyalty16-2.jpg',
  'loyalty/loyalty17.png',
  'stores/googleplay.png',
  'stores/appgallery.png',
];

// The sources share glyphs.svg, hence the file access.
const browser = await chromium.launch({
  executablePath: chromiumPath() || undefined,
  args: ['--allow-file-access-from-files'],
});
const page = await browser.newPage();
for (const name of pictures) {
  await page.goto(new URL(`art/${name.replace(/\.\w+$/, '.svg')}`, assets).href);
  const svg = page.locator('svg');
  const file = /\.jpe?g$/.test(name)
    ? await svg.screenshot({ type: 'jpeg', quality: 80 })
    : toPalettePng(await readPixels(await svg.screenshot({ omitBackground: true })));
  await writeFile(new URL(`png/${name}`, assets), file);
  console.log(name, file.length);
}
await browser.close();

async function readPixels(png) {
  await page.goto('about:blank');
  const { width, height, pixels } = await page.evaluate(
    async (source) => {
      const image = await createImageBitmap(await (await fetch(source)).blob());
      const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d');
      canvas.drawImage(image, 0, 0);
      const { width, height, data } = canvas.getImageData(0, 0, image.width, image.height);
      return { width, height, pixels: Array.from(new Uint32Array(data.buffer)) };
    },
    `data:image/png;base64,${png.toString('base64')}`,
  );
  return { width, height, pixels };
}

/** Writes an indexed PNG, a third of the browser's size, since flat pictures need few colours. */
function toPalettePng({ width, height, pixels }) {
  const counts = new Map();
  for (const pixel of pixels) counts.set(pixel, (counts.get(pixel) ?? 0) + 1);
  const colours = [...counts].sort((a, b) => b[1] - a[1]).map(([pixel]) => pixel);
  let palette = colours;
  for (let gap = 4; palette.length > 256; gap += 4) {
    palette = [];
    for (const colour of colours) if (!palette.some((kept) => distance(kept, colour) < gap)) palette.push(colour);
  }
  const places = new Map(colours.map((colour) => [colour, nearest(palette, colour)]));
  const rows = Buffer.alloc((width + 1) * height);
  pixels.forEach((pixel, i) => (rows[i + Math.floor(i / width) + 1] = places.get(pixel)));

  const head = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 3, 0, 0, 0]);
  head.writeUInt32BE(width, 0);
  head.writeUInt32BE(height, 4);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', head),
    chunk('PLTE', Buffer.from(palette.flatMap((colour) => channels(colour).slice(0, 3)))),
    chunk('tRNS', Buffer.from(palette.map((colour) => channels(colour)[3]))),
    chunk('IDAT', deflateSync(rows, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function channels(colour) {
  return [colour & 255, (colour >> 8) & 255, (colour >> 16) & 255, colour >>> 24];
}

function distance(a, b) {
  const other = channels(b);
  return Math.max(...channels(a).map((value, i) => Math.abs(value - other[i])));
}

function nearest(palette, colour) {
  const gaps = palette.map((kept) => distance(kept, colour));
  return gaps.indexOf(Math.min(...gaps));
}

function chunk(type, data) {
  const body = Buffer.concat([Buffer.from(type), data]);
  const ends = Buffer.alloc(8);
  ends.writeUInt32BE(data.length, 0);
  ends.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([ends.subarray(0, 4), body, ends.subarray(4)]);
}
