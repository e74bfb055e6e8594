import { promisify } from 'node:util';
import { deflate, type ZlibOptions } from 'node:zlib';

const pack = promisify<Buffer, ZlibOptions, Buffer>(deflate);

/** Writes pixels of four bytes each (red, green, blue, opacity) as a PNG. */
export async function toPng(width: number, height: number, pixels: Uint8ClampedArray): Promise<Buffer> {
  const line = width * 4;
  const lines = Buffer.alloc(height * (line + 1));
  for (let row = 0; row < height; row++) {
    const from = row * line;
    const to = row * (line + 1);
    // 1: each byte is written as its difference to the pixel on the left, which is mostly 0 here and packs well.
    lines[to] = 1;
    for (let i = 0; i < line; i++) lines[to + 1 + i] = pixels[from + i]! - (i < 4 ? 0 : pixels[from + i - 4]!);
  }
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 6], 8); // 8 bits a colour; colours with opacity
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('IDAT', await pack(lines, { level: 3 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function chunk(type: string, data: Buffer): Buffer {
  const named = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const result = Buffer.alloc(named.length + 8);
  result.writeUInt32BE(data.length, 0);
  named.copy(result, 4);
  result.writeUInt32BE(checkSum(named), named.length + 4);
  return result;
}

const remainders = Uint32Array.from({ length: 256 }, (_, byte) => {
  let value = byte;
  for (let bit = 0; bit < 8; bit++) value = value & 1 ? (value >>> 1) ^ 0xedb88320 : value >>> 1;
  return value;
});

/** CRC-32, which older versions of Node 20 don't offer. */
function checkSum(data: Buffer): number {
  let value = 0xffffffff;
  for (const byte of data) value = (value >>> 8) ^ remainders[(value ^ byte) & 255]!;
  return ~value >>> 0;
}
