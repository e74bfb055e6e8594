import { parseSearchLink } from './hotel-deep-link-handler';

const link = (query: string) => parseSearchLink(`search?type=otel&${query}`);

test('a whole search', () => {
  expect(link('url=antalya-otelleri&firstDay=2030-07-01&endDay=2030-07-06&adult=2&child=1&childAges=5')).toEqual({
    url: 'antalya-otelleri',
    stay: {
      name: '',
      firstDay: '2030-07-01',
      endDay: '2030-07-06',
      firstDayText: '01 Temmuz 2030',
      endDayText: '06 Temmuz 2030',
      dateText: '01 - 06 Temmuz 2030',
      nights: 5,
      nightsText: '5 Gece',
    },
    guests: { adults: 2, children: 1, childAges: [5], customersText: '2 Yetişkin, 1 Çocuk' },
  });
});

test.each([
  ['url=a%2Fb+c&=x&y', { url: 'a/b+c' }],
  ['url=%E0%A4%A&adult=1', { url: '%E0%A4%A', guests: { adults: 1 } }],
  ['adult=0', { guests: { adults: 2, children: 0, childAges: [] } }],
  ['adult=3x&child=2&childAges=0,7,', { guests: { adults: 3, children: 2, childAges: [0, 7] } }],
  ['adult=2&child=2', { guests: { adults: 2, children: 0, childAges: [], customersText: '2 Yetişkin' } }],
  ['firstDay=2030-02-31&endDay=2030-03-05&adult=1', { stay: undefined, guests: { adults: 1 } }],
  ['firstDay=2030-03-05&endDay=2030-03-01', { stay: undefined }],
  ['firstDay=2030-02-01', { stay: undefined, guests: undefined }],
])('%s', (query, expected) => {
  expect(link(query)).toMatchObject(expected);
});
