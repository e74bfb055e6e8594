import { PreferredClass, SelectWay } from '@/core/helpers/flight-enums';
import type { FlightOption } from '@/core/records/flight';
import { store } from '@/core/store';

import { toFareRequest, toSearchRequest } from './requests';

const airport = (code: string) => ({ code, name: 'Havalimanı', cityName: 'Şehir', countryName: 'Türkiye' });
const criteria = (departure: string, arrival: string, way = SelectWay.RoundTrip) => ({
  departure: airport(departure),
  arrival: airport(arrival),
  way,
  class: PreferredClass.Economy,
  passengers: { adult: 2, children: 0, infant: 1 },
});
const days = { departureDate: new Date(2027, 6, 1, 23, 30).getTime(), arrivalDate: Date.UTC(2027, 6, 8) };
const RequestedPassengers = [
  { PassengerType: 1, Count: 2 },
  { PassengerType: 3, Count: 1 },
];

test('a search names cities without their mark, and the day back only for a round trip', () => {
  expect(toSearchRequest({ criteria: criteria('ISTALL', 'ADB'), ...days }, 'a')).toEqual({
    AuthId: 'a',
    Departure: 'IST',
    Arrival: 'ADB',
    AllPortInCity: 1,
    DepartureDate: '01.07.2027',
    ArrivalDate: '08.07.2027',
    PreferedClass: 2,
    Currency: 'TL',
    RequestedPassengers,
    ExtraCommission: 0,
  });
  expect(toSearchRequest({ criteria: criteria('xall', 'ADB', SelectWay.OneWay), ...days }, 'a')).toMatchObject({
    Departure: 'xall',
    AllPortInCity: 1,
    ArrivalDate: '',
  });
  expect(toSearchRequest({ criteria: criteria('ADB', 'IST'), ...days }, 'a')?.AllPortInCity).toBe(0);
});

const option = (FlightId: string, IsDomestic: boolean) => ({ FlightId, IsDomestic }) as FlightOption;

test.each([
  ['one way', SelectWay.OneWay, true, ['there'], ['there']],
  ['a round trip without its way back', SelectWay.RoundTrip, true, ['there'], undefined],
  ['a whole round trip', SelectWay.RoundTrip, true, ['there', 'back'], ['there', 'back']],
  ['a round trip abroad', SelectWay.RoundTrip, false, ['there'], ['there']],
  ['nothing chosen', SelectWay.OneWay, true, [], undefined],
])('fares for %s', (_, way, isDomestic, [there, back], ids) => {
  const flight = {
    ...store.getState().flight,
    criteria: criteria('IST', 'ADB', way),
    searchId: 's',
    result: [option('other', isDomestic)],
    departure: there ? option(there, isDomestic) : null,
    arrival: back ? option(back, isDomestic) : null,
  };
  const request = { AuthId: 'a', SearchId: 's', RequestedPassengers, FlightIdList: ids, ExtraCommission: 0 };
  expect(toFareRequest(flight, 'a')).toEqual(ids && request);
});
