/*
 * Calls the platform's routes directly, without a server, and follows one trip from a session to
 * its price. The sessions and searches live in the platform module, so the calls build on each
 * other in this order until a reset ends them.
 */
import type { FlightSearchResult } from '@/core/records/flight';
import { searchAirports } from './airports';
import { flightPlatform } from './platform';

const call = (path: string, body: Record<string, unknown>) =>
  flightPlatform.routes.find((route) => route.call === `POST ${path}`)!.answer({ body, query: new URLSearchParams() });

test('airports are found by the beginning of a word, whatever its letters', () => {
  const codes = (term: string) => searchAirports(term).map(({ code }) => code);
  // Other airports may match too, so these three need only be among the results.
  expect(codes('IST')).toEqual(expect.arrayContaining(['ISTALL', 'IST', 'SAW']));
  expect(codes('gokcen')).toEqual(['SAW']);
  expect(codes('İzm')).toEqual(['ADB']);
  expect(codes('i')).toEqual([]);
});

test('a round trip from search to price', () => {
  const { AuthId } = call('/Auth/CreateSession', { AgencyId: 'a', Password: 'b' }) as { AuthId: string };
  const found = call('/flight/Search', {
    AuthId,
    Departure: 'IST',
    Arrival: 'AYT',
    AllPortInCity: 1,
    DepartureDate: '01.07.2030',
    ArrivalDate: '08.07.2030',
    RequestedPassengers: [{ PassengerType: 1, Count: 2 }],
  }) as FlightSearchResult;
  const out = found.Result.find((flight) => !flight.IsReturnFlight)!;
  const back = found.Result.find((flight) => flight.IsReturnFlight)!;
  // A flight's id begins with its airport of departure. AllPortInCity spreads the flights over
  // both airports of İstanbul, so both codes must turn up.
  expect(
    new Set(
      found.Result.filter((flight) => !flight.IsReturnFlight).map(({ FlightId }) => String(FlightId).slice(0, 3)),
    ),
  ).toEqual(new Set(['IST', 'SAW']));

  const search = { AuthId, SearchId: found.SearchId };
  const fares = call('/flight/FareList', { ...search, FlightIdList: [out.FlightId, back.FlightId] }) as {
    FareList: { TotalPrice: number }[];
    ProcessId: string;
  };
  const total = fares.FareList.reduce((sum, { TotalPrice }) => sum + TotalPrice, 0);
  // Adding fractions can leave a tiny binary remainder, hence no exact comparison.
  expect(total).toBeCloseTo(out.FlightPrice + back.FlightPrice);

  flightPlatform.reset!();
  // This route answers false for an ended session, where the others refuse the call.
  expect(call('/Auth/SessionAvailable', { AuthId })).toBe(false);
});
