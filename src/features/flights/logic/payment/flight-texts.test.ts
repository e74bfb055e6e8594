/*
 * Checks the lines that describe a flight and the rows that split up its price. One flight of two
 * legs serves the first two tests, read once in several time zones and once for a search over a
 * whole city. The fares come from a small builder, so that only passenger type and group differ
 * between the cases.
 */
import type { Fare, FlightOption } from '@/core/records/flight';
import { travelTo } from '@/testing/time-zone';

import { listFareRows, listFlightLines } from './flight-texts';

const airport = (code: string, cityName: string) => ({
  code,
  cityName,
  name: `${cityName} Havalimanı`,
  countryName: '',
});
const istanbul = airport('IST', 'İstanbul');
const izmir = airport('ADB', 'İzmir');
/**
 * Midnight in Istanbul is 21:00 UTC on 11 June, so a date taken from the device's zone would be a
 * day early in Berlin or New York. The last leg needs only its arrival, as nothing else is read
 * from it.
 */
const flight = {
  FlightList: [
    {
      ...{ CarrierCode: 'MR', FlightNo: '1200', DepartureDate: `/Date(${Date.parse('2027-06-12T00:00+03:00')})/` },
      ...{ DepartureTime: '00:00', DepartureCity: 'İstanbul', Departure: 'SAW' },
      ...{ ArrivalCity: 'Ankara', Arrival: 'ESB', ConnectedNext: true },
    },
    { ArrivalTime: '10:05', ArrivalCity: 'İzmir', Arrival: 'ADB' },
  ],
} as FlightOption;

const zones = ['Europe/Istanbul', 'Europe/Berlin', 'America/New_York', 'Asia/Tokyo'];
test.each(zones)('in %s a flight is told from its first leg to its last', (zone) => {
  travelTo(zone);
  expect(listFlightLines(flight, istanbul, izmir)).toEqual([
    ['Tarih:', '12 Haziran 2027 Cumartesi'],
    ['Kalkış:', 'MR-1200 | 00:00 İstanbul Havalimanı (IST)'],
    ['Aktarma', 'Ankara (ESB)'],
    ['Varış:', 'İzmir Havalimanı (ADB) | 10:05'],
  ]);
});

test('whoever searched from all airports of a city learns which one it is', () => {
  // A code with ALL in it names no single airport, so the flight's own SAW must appear instead.
  const lines = Object.fromEntries(listFlightLines(flight, airport('ISTALL', 'İstanbul'), izmir));
  expect(lines['Kalkış:']).toBe('MR-1200 | 00:00 İstanbul (SAW)');
});

const fare = (PassengerType: Fare['PassengerType'], FareGroupId?: string): Fare => ({
  ...{ PassengerType, PassengerCount: 2, BasePrice: 100, TotalPrice: 130, FareGroupId },
});

// The groups decide where the way back begins: ids a and b make two groups, and 2 fares / 2 groups
// leave one row for the way there. A shared id, or none, counts as one group.
test.each([
  ['one way', [fare('Adult'), fare('Child')], false, ['2 Yetişkin Gidiş', '2 Çocuk Gidiş']],
  [
    'both ways in one',
    [fare('Adult', 'a'), fare('Infant', 'a')],
    true,
    ['2 Yetişkin Gidiş-Dönüş', '2 Bebek Gidiş-Dönüş'],
  ],
  ['each way by itself', [fare('Adult', 'a'), fare('Adult', 'b')], true, ['2 Yetişkin Gidiş', '2 Yetişkin Dönüş']],
])('the price of %s', (_, fares, isRoundTrip, titles) => {
  const rows = listFareRows(fares, isRoundTrip);
  expect(rows.map(({ title }) => title)).toEqual(titles);
  expect(rows[0]).toMatchObject({ base: 100, taxes: 30, total: 130 });
});
