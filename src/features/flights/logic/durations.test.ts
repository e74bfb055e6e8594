/*
 * Checks that flying and waiting times add up across legs, and that missing or unreadable ones
 * count as zero.
 */
import { calculateTotalDuration, writeDuration } from './durations';

// The first row is 110 + 45 + 150 = 305 minutes.
test.each([
  [[{ FlightTime: '1:50', FlightWaitTime: '0:45' }, { FlightTime: '2:30' }], '5 sa 5 dk.'],
  [
    [
      { FlightTime: '1:30', FlightWaitTime: '-' },
      { FlightTime: '2:45', FlightWaitTime: '' },
    ],
    '4 sa 15 dk.',
  ],
  [[{}], '0 sa 0 dk.'],
])('%j takes %s', (legs, text) => expect(writeDuration(legs)).toBe(text));

test('a day and more is counted in hours', () => {
  expect(calculateTotalDuration([{ FlightTime: '13:30', FlightWaitTime: '12:45' }])).toEqual({
    hours: 26,
    minutes: 15,
  });
});
