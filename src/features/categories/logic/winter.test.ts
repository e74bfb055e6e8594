/*
 * Feeds partial answers to the winter helpers and checks the texts they make of them.
 */
import { resortFigures, snowDepth, winterHotel } from './winter';

// 5.9 stays below the limit and is hidden. A `score` of 0 gives way to `Score`, whose decimal
// comma is kept in the text.
test.each([
  [
    { title: 'A', HotelName: 'B', score: 5.9 },
    { name: 'A', score: undefined },
  ],
  [
    { HotelName: 'B', score: 0, Score: '6,5' },
    { name: 'B', score: '6,5/10' },
  ],
  [
    { image: 'x/{Resolution}/y', city: 'Bursa' },
    { picture: 'x/960x475/y', location: 'Bursa, ' },
  ],
  [{}, { name: '', picture: undefined, location: ', ', score: undefined }],
])('a winter hotel %j', (entry, shown) => expect(winterHotel(entry)).toMatchObject(shown));

test('a resort tells what it knows, also a zero, and a dash for the rest', () => {
  const forecast = { enDusukGun5: -4, enYuksekGun5: 2, ruzgarHizGun5: 0 };
  const values = (metricData = {}) =>
    resortFigures({ metricData }).flatMap(({ figures }) => figures.map(([, value]) => value));
  // The mean of -4 and 2 is -1. Zero wind and zero slopes are printed, while the absent camera
  // count becomes a dash.
  expect(values({ mgm_data: { 7: forecast }, track_qty: 0, peak: 2543 })).toEqual([
    ...['-1 °', '0 km/sa'],
    ...['-', '2543 m'],
    ...['0', '-'],
  ]);
  // Without a forecast all six figures are dashes.
  expect(values({ mgm_data: {} })).toEqual(Array(6).fill('-'));
  expect(snowDepth({ merkezAd: 'Uludağ Kayak Merkezi' })).toEqual({ centre: 'Uludağ', depth: '0 cm' });
});
