import { anyPeriod } from '@/core/helpers/tour-period';

import { onePhotoEach, tourDetailRequest } from './detail-request';

const couple = { adults: 2, children: 0, childAges: [], customersText: '' };
const july = { ...anyPeriod, name: 'Temmuz 2030', firstDayYearMonth: '2030-07' };
const selectedTourDetailPeriod = { name: '', firstDay: '2030-07-03', endDay: '2030-07-08' };

test('a page asks with what is known, and with nothing else', () => {
  expect(JSON.stringify(tourDetailRequest(821, 'karadeniz', anyPeriod, couple))).toBe(
    '{"id":821,"url":"karadeniz","adultCount":2,"childCount":0}',
  );
  const family = { ...couple, children: 1, childAges: [4] };
  expect(tourDetailRequest(undefined, 'karadeniz', { ...july, selectedTourDetailPeriod }, family)).toStrictEqual({
    url: 'karadeniz',
    period: '2030-07',
    adultCount: 2,
    childCount: 1,
    childAges: ['4'],
    startDate: '2030-07-03',
    endDate: '2030-07-08',
  });
});

test.each([
  ['a a* a b', 'a* b'],
  ['a b a', 'b a'],
  ['a* a* b*', 'a* b*'],
  ['- -', '- -'],
])('of the photos "%s", wide ones with a star, "%s" are shown', (sent, shown) => {
  const photos = sent.split(' ').map((name, index) => ({
    fileName: name === '-' ? undefined : name[0],
    AspectRatio: name.endsWith('*') ? '16-9' : '4-3',
    url: `${index}`,
  }));
  const names = onePhotoEach(photos).map(({ fileName = '-', AspectRatio }) =>
    AspectRatio === '16-9' ? `${fileName}*` : fileName,
  );
  expect(names.join(' ')).toBe(shown);
});
