import type { CalculatedHotelPrice, PickedTransport } from '@/core/records/hotel-page';
import type { PackageFlight } from '@/core/records/package-transport';

import { chosenTransport, keptTransport, lostText, missingFlightText } from './transport';

const flight = (id: number, flightCode: string, rest: Partial<PackageFlight> = {}): PackageFlight => ({
  ...{ id, totalPrice: id * 100, className: 'Ekonomi' },
  legs: [{ flightCode, departureTime: '17:30' }],
  ...rest,
});
const shuttle = { id: 7, totalPrice: 500, currency: 'TL', type: 'Servis', typeCode: 'S' };
const none = { departureFlight: null, returnFlight: null, departureTransfer: null, returnTransfer: null };

test('a package begins with what the server proposes, and with gaps where it proposes nothing', () => {
  const offers: CalculatedHotelPrice = {
    departureFlight: flight(1, 'ZV1'),
    availableReturnFlights: [flight(2, 'ZV2'), flight(3, 'ZV3', { isSelected: true })],
    departureTransfer: shuttle,
  };
  expect(chosenTransport({ calculateHotelPrice: offers }, {})).toEqual({
    ...none,
    departureFlight: { id: 1, price: 100 },
    returnFlight: { id: 3, price: 300 },
    departureTransfer: { id: 7, price: 500, currency: 'TL', type: 'Servis', typeCode: 'S' },
  });
});

test.each<[string, PickedTransport, PackageFlight[], number | undefined]>([
  ['under a new id', { departureFlight: flight(1, 'ZV1') }, [flight(8, 'ZV2'), flight(9, 'ZV1')], 9],
  ['though another one has its id now', { departureFlight: flight(1, 'ZV1') }, [flight(1, 'ZV2'), flight(2, 'ZV1')], 2],
  ['among its likes by its id', { departureFlight: flight(2, 'ZV1') }, [flight(1, 'ZV1'), flight(2, 'ZV1')], 2],
  [
    'not in another class',
    { departureFlight: flight(1, 'ZV1') },
    [flight(1, 'ZV1', { className: 'BUSINESS' })],
    undefined,
  ],
  ['not at another time', { departureFlight: flight(1, 'ZV1') }, [flight(1, 'ZV1', { legs: [] })], undefined],
  ['not if it was merely proposed', {}, [flight(1, 'ZV1')], undefined],
])('a picked flight is found again %s', (_, picked, availableDepartureFlights, id) => {
  const page = { calculateHotelPrice: { departureFlight: flight(5, 'ZV5'), availableDepartureFlights } };
  const kept = keptTransport(page, picked);
  expect(kept.departureFlight?.id).toBe(id);
  expect(chosenTransport(page, kept).departureFlight?.id).toBe(id ?? 5);
  expect(lostText(picked, kept)?.includes('gidiş uçuşu')).toBe(picked.departureFlight && !id ? true : undefined);
});

test('a picked transfer is found again by its kind', () => {
  const page = {
    calculateHotelPrice: {
      availableReturnTransfers: [
        { ...shuttle, typeCode: 'P' },
        { ...shuttle, id: 8 },
      ],
    },
  };
  expect(keptTransport(page, { returnTransfer: shuttle }).returnTransfer?.id).toBe(8);
});

test('a package that flies one way only tells which flight it lacks', () => {
  const [departureFlight, returnFlight] = [1, 2].map((id) => ({ id, price: 100 }));
  expect(missingFlightText({ ...none, departureFlight: departureFlight! })).toContain('dönüş uçuşu');
  expect(missingFlightText({ ...none, returnFlight: returnFlight! })).toContain('gidiş uçuşu');
  expect(
    missingFlightText({ ...none, departureFlight: departureFlight!, returnFlight: returnFlight! }),
  ).toBeUndefined();
  expect(missingFlightText(none)).toBeUndefined();
});
