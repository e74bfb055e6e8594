import { execFileSync } from 'node:child_process';

import { readAnswer } from './read-answer';

test('null is as good as missing, at any depth, and everything else stays', () => {
  const sent = '{"a":null,"b":[null,{"c":null,"d":0},[null]],"e":"","f":false,"__proto__":{"g":null,"h":1}}';
  const read = readAnswer(JSON.parse(sent)) as object;
  expect(JSON.stringify(read)).toBe('{"b":[{"d":0},[]],"e":"","f":false,"__proto__":{"h":1}}');
  expect(Object.getPrototypeOf(read)).toBe(Object.prototype);
  expect(readAnswer(null)).toBeUndefined();
});

test('what can’t be what its record says counts as missing, and the rest of the hotel stays', () => {
  const hotel = { id: 7, hotelName: 'Deniz Otel', galleryList: [{ dynamicUrl: 'a.jpg' }] };
  const faults = { notes: '', scoreText: {}, url: ['x'], totalPrice: 'x', galleryList: ['x', ...hotel.galleryList] };
  expect(readAnswer({ items: [{ ...hotel, ...faults }, 'x'], bankCampaigns: '', totalRows: '2' })).toEqual({
    items: [hotel],
    totalRows: 2,
  });
  expect(readAnswer({ hotelName: 1923, errors: { hotelName: ['Zorunlu alan'] } })).toEqual({
    hotelName: '1923',
    errors: { hotelName: ['Zorunlu alan'] },
  });
});

test('the kinds are those of the records', () => {
  execFileSync('node', ['scripts/answer-kinds.mjs', '--check'], { stdio: 'inherit' });
}, 60_000);
