import { findKind, findMissingAirport, findMissingLeg, getNecessaryInfos, tripDirections } from './transport-kinds';

const [round, there, back] = tripDirections as [never, never, never];
const airport = { code: 'IST', name: '', cityName: '', countryName: '' };
const offer = { id: 1, totalPrice: 1 };

test.each([
  ['plane', round, {}, 'Lütfen gidiş havaalanını seçin.', 'Lütfen gidiş uçuşunu seçin.'],
  ['plane', back, {}, 'Lütfen dönüş havaalanını seçin.', 'Lütfen dönüş uçuşunu seçin.'],
  ['transfer', round, {}, undefined, 'Lütfen gidiş transferini seçin.'],
  ['transfer', there, { departureTransfer: offer }, undefined, undefined],
  [
    'plane-transfer',
    round,
    { departureFlight: offer, returnFlight: offer, returnTransfer: offer },
    'Lütfen gidiş havaalanını seçin.',
    'Lütfen gidiş transferini seçin.',
  ],
])('%s: what is missing is told in order', (id, direction, chosen, noAirport, noLeg) => {
  const needed = getNecessaryInfos(findKind(id), direction);
  expect(findMissingAirport(needed, { departureAirport: null, returnAirport: null })).toBe(noAirport);
  expect(findMissingAirport(needed, { departureAirport: airport, returnAirport: airport })).toBeUndefined();
  expect(findMissingLeg(needed, chosen)).toBe(noLeg);
});
