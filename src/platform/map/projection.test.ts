import { dragged, fitted, gridPath, project, regionAround, zoomed, zoomOf } from './projection';

const antalya = { latitude: 36.9, longitude: 30.7, latitudeDelta: 1, longitudeDelta: 0.5 };
const hotels = [
  { latitude: 36.6, longitude: 30.5 },
  { latitude: 37.03, longitude: 27.43 },
  { latitude: 35.3, longitude: 33.2 },
];

test('north is up, east is right, and what is dragged follows the finger', () => {
  expect(project(antalya, antalya)).toEqual({ x: 0.5, y: 0.5 });
  const northEast = project({ latitude: 37.2, longitude: 30.8 }, antalya);
  expect(northEast.x).toBeCloseTo(0.7);
  expect(northEast.y).toBeCloseTo(0.2);

  const after = project(antalya, dragged(antalya, 0.25, -0.1));
  expect(after.x).toBeCloseTo(0.75);
  expect(after.y).toBeCloseTo(0.4);
});

test.each([
  ['a phone held upright', { width: 390, height: 800 }, 0],
  ['a wide window', { width: 1200, height: 400 }, 0],
  ['a strip', { width: 350, height: 110 }, 0],
  ['a map with a box over its left', { width: 390, height: 200 }, 160],
])('in %s all points keep their margin and distances are true', (_view, size, covered) => {
  const margin = 40;
  const region = fitted(regionAround(hotels, size, margin, covered)!, size);
  for (const hotel of hotels) {
    const { x, y } = project(hotel, region);
    expect(Math.min(x * size.width - covered, (1 - x) * size.width)).toBeGreaterThanOrEqual(margin - 0.01);
    expect(Math.min(y, 1 - y) * size.height).toBeGreaterThanOrEqual(margin - 0.01);
  }
  const [across, up] = [size.width / region.longitudeDelta, size.height / region.latitudeDelta];
  expect(across / up).toBeCloseTo(Math.cos((region.latitude * Math.PI) / 180));
});

test('one point gets a neighbourhood, none gets no region', () => {
  const size = { width: 390, height: 200 };
  expect(regionAround([antalya], size, 50)?.latitudeDelta).toBeGreaterThan(0);
  expect(regionAround([], size, 50)).toBeUndefined();
});

test('half the width is one step of zoom', () => {
  const size = { width: 256, height: 100 };
  expect(zoomOf({ ...antalya, longitudeDelta: 360 }, size)).toBe(0);
  expect(zoomOf(zoomed(antalya, 0.5), size)).toBeCloseTo(zoomOf(antalya, size) + 1);
});

test('zooming ends before the map loses its meaning', () => {
  let [near, far] = [antalya, antalya];
  for (let i = 0; i < 50; i++) [near, far] = [zoomed(near, 0.5), zoomed(far, 2)];
  expect(near.latitudeDelta).toBeGreaterThan(0.001);
  expect(far.latitudeDelta).toBeLessThan(90);
  expect(near.longitudeDelta / near.latitudeDelta).toBeCloseTo(0.5);
  expect(gridPath(near).match(/M/g)!.length).toBeLessThan(20);
});
