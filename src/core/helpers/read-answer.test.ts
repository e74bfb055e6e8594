import { execFileSync } from 'node:child_process';
import path from 'node:path';

import { devLog } from './dev-log';
import { readAnswer } from './read-answer';

jest.mock('./dev-log', () => ({ devLog: jest.fn() }));

const hotel = { id: 7, hotelName: 'Deniz Otel', galleryList: [{ dynamicUrl: 'a.jpg' }] };
const filter = { id: 7, name: 'Havuz', count: '25', tag: null, children: null };

test.each<[string, string, unknown, unknown]>([
  [
    'what can’t be what its record says is missing, and the rest of the hotel stays',
    '/hotel/search',
    {
      items: [{ ...hotel, notes: '', price: 'x', score: null, galleryList: ['x', null, ...hotel.galleryList] }, 'x'],
      bankCampaigns: [{ link: ['x'], contentParsed: [{ label: { text: 'Fırsat' } }, { label: 'x' }] }],
      totalRows: {},
    },
    { items: [hotel], bankCampaigns: [{ contentParsed: [{ label: { text: 'Fırsat' } }, {}] }] },
  ],
  ['one of two records', '/hotel/search', { items: [{ hotel: { ...hotel, price: [] } }] }, { items: [{ hotel }] }],
  [
    'a number is as good as its text',
    '/hotel/hotel-page',
    { hotel: { id: '7', name: 1923, price: '12.5', posterPrice: ' ' } },
    { hotel: { id: '7', name: '1923', price: 12.5 } },
  ],
  [
    'flags as other servers write them, and what is none',
    '/hotel/hotel-page',
    { hotel: { isPremium: 1, IsPremium: '0', showScore: 'hayır', childAcceptance: '', isHoneymoonHotel: 1 } },
    { hotel: { isPremium: true, IsPremium: false, showScore: 'hayır', isHoneymoonHotel: 1 } },
  ],
  [
    'no flight, as an empty record',
    '/hotel/hotel-page',
    { calculateHotelPrice: { departureFlight: {}, returnFlight: { id: 7 }, rooms: [{}] }, hotel: {} },
    { calculateHotelPrice: { returnFlight: { id: 7 }, rooms: [{}] } },
  ],
  ['a search that found no tours', '/tour/search', { resultList: {} }, undefined],
  ['a member who has told nothing yet', '/member/account-info', { user: {} }, undefined],
  [
    'a list that has lost an entry',
    '/hotel/search',
    { items: { 0: hotel, 2: { ...hotel, galleryList: { 1: { dynamicUrl: 'a.jpg' } } } }, bankCampaigns: { id: 7 } },
    { items: [hotel, hotel] },
  ],
  ['filters stay whole', '/hotel/search-filter', { filters: [{ ...filter, children: [filter] }] }, undefined],
  ['what no record names stays', '/home/index', JSON.parse('{"x":null,"__proto__":{"y":[null]}}'), undefined],
  ['an answer that may be anything stays', '/member/delete', [null], undefined],
  [
    'names of the server’s own',
    'envelope',
    { errors: { email: ['Zorunlu alan', null], phone: 'Hatalı', name: {} }, data: [null] },
    { errors: { email: ['Zorunlu alan'], phone: 'Hatalı' }, data: [null] },
  ],
  [
    'a map that came as a list',
    '/common/form-types',
    { subjectList: ['Öneri', null, 'Şikâyet'], requestType: [], requesterType: null },
    { subjectList: { 0: 'Öneri', 2: 'Şikâyet' }, requestType: {} },
  ],
  ['nobody, as an empty list', '/member/get-by-email', { member: [] }, { member: {} }],
  ['a member', '/member/get-by-email', { member: { id: '7', x: [] } }, { member: { id: 7, x: [] } }],
  ['a path with a query', '/tour/search-term?term=a/b', [null, { id: 7, label: [] }], [{ id: 7 }]],
  ['an address', 'https://flights.example/api/flight/Search', { SearchId: 7, Result: '' }, { SearchId: '7' }],
])('%s', (_, address, sent, held = structuredClone(sent)) => {
  expect(JSON.stringify(readAnswer(address, sent))).toBe(JSON.stringify(held));
});

test('the development log tells what is missing, but no value', () => {
  expect(readAnswer('/tour/detail?name=secret', ['secret'])).toBeUndefined();
  readAnswer('/home/index', { homepageInfoCard: [{ icon: null, title: { secret: 1 } }, { icon: null }] });
  expect(
    jest
      .mocked(devLog)
      .mock.calls.slice(-2)
      .map(([, ...missing]) => missing),
  ).toEqual([['TourDetail (list)'], ['icon (null)', 'title (object)']]);
});

test('every call and record is known', () => {
  const script = path.join(__dirname, '../../../scripts/answer-kinds.mjs');
  execFileSync(process.execPath, [script, '--check'], { stdio: 'pipe' });
}, 60_000);
