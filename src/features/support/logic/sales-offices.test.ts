/*
 * Checks how sales offices are read from an answer, filtered by city and district, and placed on a
 * map. Most cases share one list of offices, built once by readOffices, and tell its entries apart
 * by their position.
 */
import { readAnswer } from '@/core/helpers/read-answer';
import type { SalesOffices } from '@/core/records/forms';

import {
  allDistrictsItem,
  centerItem,
  citiesOf,
  districtsOf,
  firstRegion,
  isPlaced,
  mapSearchAddress,
  readOffices,
  visibleOffices,
} from './sales-offices';

const office = (cityName?: string, areaName?: string, rest = {}) => ({ id: 1, cityName, areaName, ...rest });
const item = (label: string) => ({ label, value: label });

/**
 * Every office here has id 1, so the expectations below use positions. The last one has no city
 * and marks itself as a center with 1 instead of true.
 */
const offices = readOffices({
  saleOffices: [
    office('İzmir', 'Konak'),
    office('Ankara', 'Çankaya', { isCenterOffice: true }),
    office('Çanakkale'),
    office('İzmir', 'Bornova'),
    office('Zonguldak'),
    office(undefined, undefined, { isCenterOffice: 1 as never }),
  ],
});

test('cities and districts are those of the offices, each once, Turkish capitals last', () => {
  // "Ç" and "İ" have higher character codes than "Z". İzmir is sent twice but listed once, and the
  // office without a city adds nothing.
  expect(citiesOf(offices)).toEqual(['Ankara', 'Zonguldak', 'Çanakkale', 'İzmir']);
  expect(districtsOf(offices, item('İzmir'))).toEqual(['Bornova', 'Konak']);
  expect(districtsOf(offices, centerItem)).toEqual([]);
});

test.each([
  [centerItem, allDistrictsItem, [1, 5]],
  [item('İzmir'), allDistrictsItem, [0, 3]],
  [item('İzmir'), item('Konak'), [0]],
])('%j with %j shows its offices', (city, district, shown) => {
  expect(visibleOffices(offices, { city, district })).toEqual(shown.map((index) => offices[index]));
});

// A decimal comma, an empty text, a missing half or a latitude beyond 90 each leave the office
// without any position.
test.each<[unknown, unknown, object | undefined]>([
  [41.5, 29, { latitude: 41.5, longitude: 29 }],
  ['41.5', ' 29.5 ', { latitude: 41.5, longitude: 29.5 }],
  ['41,5', '29,5', undefined],
  [41.5, undefined, undefined],
  ['', 29, undefined],
  [410602, 29, undefined],
])('an office at %j, %j', (coordinateX, coordinateY, position) => {
  const [read] = readOffices({ saleOffices: [{ coordinateX, coordinateY }] } as SalesOffices);
  expect(isPlaced(read!)).toBe(position !== undefined);
  expect(read).toMatchObject(position ?? {});
});

test('whatever comes in place of offices or their texts is as good as none', () => {
  const read = (answer?: object) => readOffices(readAnswer('/common/sale-offices', answer));
  for (const answer of [undefined, {}, { saleOffices: 'x' }, { data: {} }]) {
    expect(read(answer)).toEqual([]);
  }
  // Without an id, the city, area and phone number are joined into one. The missing area name
  // leaves two blanks in the address.
  const sent = { cityId: 6, areaId: 601, phoneNumber: '1', cityName: 'Ankara', name: {}, address: 'Kuğulu Sokak' };
  const [office] = read({ data: { saleOffices: [sent] } });
  expect(office).toMatchObject({ id: '6-601-1', name: '', address: 'Ankara  Kuğulu Sokak', isCenterOffice: false });
});

test('a map begins around its offices, or with the country', () => {
  const window = { width: 400, height: 800 };
  const at = (latitude: number, longitude: number) => ({ latitude, longitude });
  expect(firstRegion([], window)).toMatchObject({ latitude: 39, longitude: 35, latitudeDelta: 8 });
  expect(firstRegion([at(41, 29), at(41, 29)], window)).toMatchObject({ latitudeDelta: 0.5, longitudeDelta: 0.5 });
  // Latitudes span 2 degrees, times 1.5 is 3. Longitudes span 4, times 1.5 is 6, and the window's
  // 400 / 800 halves that to 3.
  expect(firstRegion([at(40, 28), at(42, 32)], window)).toEqual({
    ...at(41, 30),
    latitudeDelta: 3,
    longitudeDelta: 3,
  });
});

test('the map service is asked for a place by its name', () => {
  // The text "41.50" is read as a number, so the address shows 41.5.
  const [read] = readOffices({
    saleOffices: [office('', '', { coordinateX: '41.50', coordinateY: 29, name: 'A & B' })],
  });
  // Narrows the type as well, since mapSearchAddress takes only an office with a position.
  if (!isPlaced(read!)) throw new Error('The office has no position');
  expect(mapSearchAddress(read)).toMatch(/\?api=1&query=41\.5,29\(A%20%26%20B\)$/);
  expect(mapSearchAddress()).toMatch(/query=39\.0,35\.0$/);
});
