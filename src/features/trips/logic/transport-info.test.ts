import { extractBookingTransportInfo } from './transport-info';

const there = 'Tesise Gidiş';
const back = 'Tesisten Dönüş';

test.each<[string, (string | undefined)[], string[]]>([
  ['one leg without a direction', [undefined], [there]],
  ['two legs without directions', [undefined, 'sideways'], [there, back]],
  ['only the first two count', ['toHotel', 'fromHotel', 'toHotel'], [there, back]],
  ['directions however they are written', ['FROM HOTEL', 'tö_hotel'], [back, there]],
  ['legs are not reordered', ['from-hotel', undefined], [back, back]],
  ['words that every object knows', ['constructor'], [there]],
])('%s', (_, directions, labels) => {
  const transports = [
    { type: 'transfer' },
    ...directions.map((direction) => ({ type: 'flight', direction })),
    { type: 'Flight' },
  ];
  const { flights, transfers } = extractBookingTransportInfo({ transports });
  expect(flights.map(({ directionLabel }) => directionLabel)).toEqual(labels);
  expect(transfers).toMatchObject([{ directionLabel: there, transferName: 'Transfer' }]);
});

test('a transfer without a name is called by its kind, and other ways to travel are left out', () => {
  const transports = [{ type: 'bus' }, { type: 'transfer', name: '', typeName: 'VIP' }];
  expect(extractBookingTransportInfo({ transports }).transfers).toMatchObject([{ transferName: 'VIP' }]);
  expect(extractBookingTransportInfo({ transports: [{ type: 'bus' }] }).hasAnyTransport).toBe(false);
});
