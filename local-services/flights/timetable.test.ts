/*
 * Checks the made-up flights for three kinds of route: the varied list to İzmir, a joined trip
 * abroad and the long list to Ankara. The searches are for two adults and an infant.
 */
import { findFlights } from './timetable';

/**
 * An empty `ArrivalDate` makes it a one-way search.
 */
const search = (Departure: string, Arrival: string, ArrivalDate = '08.07.2030') =>
  findFlights({
    Departure,
    Arrival,
    AllPortInCity: 1,
    DepartureDate: '01.07.2030',
    ArrivalDate,
    RequestedPassengers: [
      { PassengerType: 1, Count: 2 },
      { PassengerType: 3, Count: 1 },
    ],
  });

test('from İstanbul to İzmir there is each look of a list', () => {
  const flights = search('IST', 'ADB');
  const there = flights.filter(({ IsReturnFlight }) => !IsReturnFlight);
  // Seven flights there and four back.
  expect([there.length, flights.length]).toEqual([7, 11]);
  expect(there.map(({ FlightList }) => FlightList![0]!.DepartureTime).sort()).toEqual([
    ...['00:00', '10:00', '10:00', '11:10', '13:35', '16:20', '23:59'],
  ]);
  // Two of the seven share the price 1612.75.
  expect(new Set(there.map(({ FlightPrice }) => FlightPrice)).size).toBe(6);
  expect(there.filter(({ FlightDateTime }) => !FlightDateTime)).toHaveLength(1);
  const stopping = there.find(({ SegmentCount }) => SegmentCount === 3)!;
  // A wait is written on the segment that ends at the stop, so the last one has none.
  expect(stopping.FlightList!.map(({ Departure, FlightWaitTime }) => [Departure, FlightWaitTime])).toEqual([
    ['IST', '00:50'],
    ['ESB', '01:20'],
    ['AYT', ''],
  ]);
});

test('abroad one option is both ways, at one price', () => {
  const both = search('IST', 'BER');
  const [flight] = both;
  expect(both.some(({ IsDomestic, IsReturnFlight }) => IsDomestic || IsReturnFlight)).toBe(false);
  expect(flight!.FareList).toEqual([expect.objectContaining({ PassengerCount: 3, TotalPrice: flight!.FlightPrice })]);
  // Both days are Mondays and the first flight costs the same each way, so the sum is about
  // double; 1.9 leaves room for rounding.
  expect(flight!.FlightPrice).toBeGreaterThan(search('IST', 'BER', '')[0]!.FlightPrice * 1.9);
});

test('a long list', () => expect(search('IST', 'ESB', '')).toHaveLength(300));
