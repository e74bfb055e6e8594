/** @jest-environment node */
import { inflateSync } from 'node:zlib';

import { decode } from 'jpeg-js';

import { drawPicture } from './picture';

/** Width, height and how many bytes of pixels lie in a PNG. */
function measure(png: Buffer) {
  const data = png.subarray(41, 41 + png.readUInt32BE(33));
  return [png.readUInt32BE(16), png.readUInt32BE(20), inflateSync(data).length];
}

test.each(['deniz', 'koy', 'havuz', 'cam', 'sehir', 'kasaba', 'kar', 'termal', 'balon', 'gemi', 'oda', 'sahne', 'x'])(
  'a picture of "%s" is drawn whole, and the same each time',
  async (word) => {
    const draw = (number: number) => drawPicture(`/images/menu/${word}-${number}`);
    const picture = await draw(1);
    expect(measure(picture)).toEqual([200, 200, 200 * (200 * 4 + 1)]);
    expect((await draw(1)).equals(picture)).toBe(true);
    expect((await draw(2)).equals(picture)).toBe(false);
  },
);

test('photos come in the size asked for, and banks and airlines have emblems of their own', async () => {
  expect(decode(await drawPicture('/images/Otel/960x475/koy-1.jpg'))).toMatchObject({ width: 960, height: 475 });
  expect(decode(await drawPicture('/images/banners/480x560/koy-1'))).toMatchObject({ width: 480, height: 560 });
  const [bank, airline] = await Promise.all(['/images/logos/x', '/images/airlines/s/x.png'].map(drawPicture));
  expect(bank!.equals(airline!)).toBe(false);
});
