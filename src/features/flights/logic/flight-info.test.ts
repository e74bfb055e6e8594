/*
 * Checks the texts of a flight's row, above all which airport it names as the landing place, and
 * how a code is read back out of such a text.
 */
import type { FlightOption } from '@/core/records/flight';

import { getCode, getFlightInfo } from './flight-info';

const airport = (cityName: string, code: string) => ({ cityName, code, name: '', countryName: '' });
const leg = (DepartureCity: string, Departure: string, Arrival: string) => ({
  DepartureCity,
  Departure,
  Arrival,
  DepartureTime: '10:00',
  ArrivalTime: '11:15',
  FlightTime: '1:15',
  FlightClassList: [{ ClassName: 'Ekonomi', ClassType: 'Y' }],
});
const istanbul = airport('İstanbul', 'ISTALL');
const izmir = airport('İzmir', 'ADB');

// A way back lands at the departure airport of the search. ISTALL gives way to the last leg's SAW,
// while İzmir stays although the leg says SAW.
test.each([
  ['a way there', false, izmir, istanbul, 'İstanbul (SAW)'],
  ['a way back', true, istanbul, izmir, 'İstanbul (SAW)'],
  ['a single airport, whatever the leg says', false, istanbul, izmir, 'İzmir (ADB)'],
])('%s lands where it was searched for', (_, IsReturnFlight, departure, arrival, arrivalAirport) => {
  // Two legs of 1:15 without waiting time make the 2:30 expected below.
  const flight = { IsReturnFlight, FlightList: [leg('Ankara', 'ESB', 'AYT'), leg('Antalya', 'AYT', 'SAW')] };
  expect(getFlightInfo(flight as FlightOption, { departure, arrival })).toEqual({
    departureAirport: 'Ankara (ESB)',
    arrivalAirport,
    departureTime: '10:00',
    arrivalTime: '11:15',
    totalDuration: '2 sa 30 dk.',
    className: 'Ekonomi',
    classType: '(Y)',
  });
});

test('a flight without legs has a row, too', () => {
  expect(getFlightInfo({} as FlightOption, { departure: izmir, arrival: istanbul })).toMatchObject({ className: '' });
  // Empty brackets hold no code, so the whole text comes back.
  expect([getCode('İzmir (ADB)'), getCode('İzmir ()')]).toEqual(['ADB', 'İzmir ()']);
});
