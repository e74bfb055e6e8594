import { travelTo } from '@/testing/time-zone';

import { getChildBirthDate, readBirthDate } from './birth-dates';
import { localDay } from './stay';

test.each(['Europe/Istanbul', 'America/New_York', 'Pacific/Auckland'])('a birth date is the same day in %s', (zone) => {
  travelTo(zone);
  const texts = [
    ...['1988-04-12', '1988-04-12T00:00:00', '1988-04-12T00:00:00.000Z', '1988-04-12T12:00:00.000Z'],
    // Midnight in Turkey
    ...['1988-04-12T00:00:00+03:00', '1988-04-11T21:00:00.000Z'],
  ];
  for (const text of texts) expect([text, localDay(readBirthDate(text)!)]).toEqual([text, '1988-04-12']);
});

test('whoever is as old on 29 February was born by the 28th of a year without one', () => {
  jest.useFakeTimers({ now: new Date(2028, 1, 29, 12) });
  expect([18, 20].map((age) => localDay(getChildBirthDate(age)))).toEqual(['2010-02-28', '2008-02-29']);
  jest.useRealTimers();
});

test.each(['', '12.04.1988', '1988-13-45', '0001-01-01T00:00:00'])('"%s" is no date', (text) =>
  expect(readBirthDate(text)).toBeNull(),
);
