/*
 * Checks that a flight's day and hour follow the airport's own clock, from Honolulu to Auckland,
 * with Turkey's clock as the fallback.
 */
import { dayAtAirport, minutesAtAirport } from './airport-clock';

/**
 * Without another end the moment is compared with itself; a distance of 0 counts as whole days, so
 * a midnight then stands for the day alone.
 */
const day = (moment: string, clock?: string, otherEnd = moment) =>
  new Date(dayAtAirport(Date.parse(moment), clock, Date.parse(otherEnd))).toISOString().slice(0, 10);

// New York, for example: 02:10Z on the 3rd plus 1:30 less 21:10 gives 06:30 on the 2nd, which
// rounds to the 2nd.
test.each([
  ['from London in the evening', '2027-01-02T21:50Z', '21:50', '2027-01-02'],
  ['from İstanbul after midnight', '2027-01-01T21:50Z', '00:50', '2027-01-02'],
  ['from New York in the evening', '2027-01-03T02:10Z', '21:10', '2027-01-02'],
  ['from Honolulu at night', '2027-01-03T09:30Z', '23:30', '2027-01-02'],
  ['from Tokyo in the morning', '2027-01-01T22:15Z', '7:15', '2027-01-02'],
  ['from Auckland in the morning', '2027-01-01T18:30Z', '07:30', '2027-01-02'],
  ['from London, written as if it lay in Turkey', '2027-01-02T18:50Z', '21:50', '2027-01-02'],
  ['whose moment is a midnight in Turkey, for the day alone', '2027-01-01T21:00Z', '21:50', '2027-01-02'],
  ['whose moment is a midnight in UTC, for the day alone', '2027-01-02T00:00Z', '21:50', '2027-01-02'],
  ['without a clock time', '2027-01-01T21:50Z', '', '2027-01-02'],
])('the day of a flight %s', (_, moment, clock, expected) => {
  expect(day(moment, clock)).toBe(expected);
});

test('a midnight that lies hours from the other end of its flight is a moment, and no day alone', () => {
  // 21:00Z is midnight in Turkey. A landing 1:15 later makes it a moment, so the clock time
  // decides; one 24 hours later makes it the 3rd.
  expect(day('2027-01-02T21:00Z', '21:00', '2027-01-02T22:15Z')).toBe('2027-01-02');
  expect(day('2027-01-02T21:00Z', '21:00', '2027-01-03T21:00Z')).toBe('2027-01-03');
});

test('the hour of a flight is the one that its airport shows', () => {
  const moment = Date.parse('2027-01-02T21:50Z');
  expect([minutesAtAirport(moment, '21:50'), minutesAtAirport(moment)]).toEqual([21 * 60 + 50, 50]);
  expect(dayAtAirport(undefined, '21:50')).toBeNaN();
});
