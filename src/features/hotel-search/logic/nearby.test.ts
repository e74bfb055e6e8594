import { nearbyTerm } from './nearby';

test('the box around the traveller is higher than wide', () => {
  const { mapRegion } = nearbyTerm({ latitude: 37, longitude: 30 });
  expect(mapRegion?.latitudeTop).toBeCloseTo(37.15);
  expect(mapRegion?.latitudeBottom).toBeCloseTo(36.85);
  expect(mapRegion?.longitudeLeft).toBeCloseTo(29.9);
  expect(mapRegion?.longitudeRight).toBeCloseTo(30.1);
});
