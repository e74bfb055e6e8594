import { dragged, fitted, gridPath, place, regionAround, zoomed } from './projection';

const antalya = { latitude: 36.9, longitude: 30.7, latitudeDelta: 1, longitudeDelta: 0.5 };
const hotels = [
  { latitude: 36.6, longitude: 30.5 },
  { latitude: 37.03, longitude: 27.43 },
  { latitude: 35.3, longitude: 33.2 },
];

test('north is up, east is right, and what is dragged follows the finger', () => {
  expect(place(antalya, antalya)).toEqual({ x: 0.5, y: 0.5 });
  const northEast = place({ latitude: 37.2, longitude: 30.8 }, antalya);
  expect(northEast.x).toBeCloseTo(0.7);
  expect(northEast.y).toBeCloseTo(0.2);

  const after = place(antalya, dragged(antalya, 0.25, -0.1));
  expect(after.x).toBeCloseTo(0.75);
  expect(after.y).toBeCloseTo(0.4);
});

test.each([
  ['a phone held upright', { width: 390, height: 800 }],
  ['a wide window', { width: 1200, height: 400 }],
])('in %s all points stay in view and distances are true', (_view, size) => {
  const region = fitted(regionAround(hotels)!, size);
  for (const hotel of hotels) {
    const { x, y } = place(hotel, region);
    expect(Math.min(x, y, 1 - x, 1 - y)).toBeGreaterThan(0);
  }
  const [across, up] = [size.width / region.longitudeDelta, size.height / region.latitudeDelta];
  expect(across / up).toBeCloseTo(Math.cos((region.latitude * Math.PI) / 180));
});

test('one point gets a neighbourhood, none gets no region', () => {
  expect(regionAround([antalya])?.latitudeDelta).toBeGreaterThan(0);
  expect(regionAround([])).toBeUndefined();
});

test('zooming ends before the map loses its meaning', () => {
  let [near, far] = [antalya, antalya];
  for (let i = 0; i < 50; i++) [near, far] = [zoomed(near, 0.5), zoomed(far, 2)];
  expect(near.latitudeDelta).toBeGreaterThan(0.001);
  expect(far.latitudeDelta).toBeLessThan(90);
  expect(near.longitudeDelta / near.latitudeDelta).toBeCloseTo(0.5);
  expect(gridPath(near).match(/M/g)!.length).toBeLessThan(20);
});
