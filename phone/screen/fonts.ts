/*
 * Tells how high a line and how wide a letter is in the app's fonts, from the font files
 * themselves. A font is read when its name is first asked for, and then kept; names without a file
 * share rough values. Reading joins the map of characters with the widths of glyphs and divides by
 * the font's unit, so callers only multiply by the size of the text.
 */
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { root } from '../places';

/** Measures of a font at a size of one point. */
export interface Font {
  lineHeight: number;
  widthOf(letter: string): number;
}

const folder = path.join(root, 'src/assets/fonts');
const systemFont: Font = { lineHeight: 1.17, widthOf: () => 0.52 };
const fonts = new Map<string, Font>();

export function fontNamed(name = ''): Font {
  const file = path.join(folder, `${name}.ttf`);
  const font = fonts.get(name) ?? (existsSync(file) ? readFont(readFileSync(file)) : systemFont);
  fonts.set(name, font);
  return font;
}

function readFont(data: Buffer): Font {
  const u16 = (at: number) => data.readUInt16BE(at);
  const i16 = (at: number) => data.readInt16BE(at);
  // The directory begins at byte 12. An entry holds the table's name, a checksum and then, 8 bytes
  // after the name begins, the table's offset.
  const table = (name: string) => data.readUInt32BE(data.indexOf(name, 12, 'latin1') + 8);
  const [head, header, widths] = [table('head'), table('hhea'), table('hmtx')];
  const unit = u16(head + 18);
  const lastWidth = u16(header + 34) - 1;

  const widthsByCode = new Map<number, number>();
  for (const [code, glyph] of glyphsByCode(data, table('cmap'))) {
    // Glyphs beyond the last width share it: with 3 widths, glyph 7 gets the third.
    widthsByCode.set(code, u16(widths + Math.min(glyph, lastWidth) * 4) / unit);
  }
  return {
    lineHeight: (i16(header + 4) - i16(header + 6)) / unit,
    widthOf: (letter) => widthsByCode.get(letter.codePointAt(0) ?? 0) ?? systemFont.widthOf(letter),
  };
}

/** Reads the map from characters to glyphs, which comes in ranges of neighbouring characters ("format 4"). */
function* glyphsByCode(data: Buffer, maps: number): Generator<[code: number, glyph: number]> {
  const u16 = (at: number) => data.readUInt16BE(at);
  const places = Array.from({ length: u16(maps + 2) }, (_, index) => maps + data.readUInt32BE(maps + 8 + index * 8));
  const map = places.find((place) => u16(place) === 4);
  if (map === undefined) return;
  const size = u16(map + 6);
  for (let at = map + 14; at < map + 14 + size; at += 2) {
    const [last, first, shift, offset] = [at, at + size + 2, at + size * 2 + 2, at + size * 3 + 2].map(u16) as [
      number,
      number,
      number,
      number,
    ];
    // 0xffff only closes the list of ranges.
    for (let code = first; code <= last && code < 0xffff; code++) {
      // The offset counts from the place where it is stored itself, not from the start of the map.
      const listed = offset && u16(at + size * 3 + 2 + offset + (code - first) * 2);
      // The sum wraps at 65536: code 65 with shift 65500 gives glyph 29. A listed 0 means a
      // missing glyph and isn't shifted.
      yield [code, offset && !listed ? 0 : ((offset ? listed : code) + shift) & 0xffff];
    }
  }
}
