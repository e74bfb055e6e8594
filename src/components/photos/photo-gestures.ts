/*
 * Position of a photo under the finger. These functions run on the phone's drawing thread, hence the marks: the photo
 * follows the finger however busy the app is.
 */

export const LARGEST = 3;
export const DOUBLE_TAP = 2;

// Type aliases, since the animation library takes no interfaces.
type Size = { width: number; height: number };
type Point = { x: number; y: number };

/** Scale of a photo, and the distance of its middle from the middle of the space around it. */
export type Zoom = Point & { scale: number };

export const atRest: Zoom = { scale: 1, x: 0, y: 0 };

/** Springs may come to rest slightly beside their end. */
export function isEnlarged({ scale }: Zoom) {
  'worklet';
  return scale > 1.01;
}

export function between(low: number, value: number, high: number) {
  'worklet';
  return Math.min(high, Math.max(low, value));
}

/** Moves the photo so that no gap shows beside it, unless it is smaller than the window anyway. */
export function keepInWindow({ scale, x, y }: Zoom, photo: Size, window: Size): Zoom {
  'worklet';
  const roomX = Math.max(0, photo.width * scale - window.width) / 2;
  const roomY = Math.max(0, photo.height * scale - window.height) / 2;
  return { scale, x: between(-roomX, x, roomX), y: between(-roomY, y, roomY) };
}

/** Enlarges around two fingers: the point under them stays there, also when they move on. */
export function zoomAround(zoom: Zoom, scale: number, from: Point, to: Point): Zoom {
  'worklet';
  const by = scale / zoom.scale;
  return { scale, x: to.x - (from.x - zoom.x) * by, y: to.y - (from.y - zoom.y) * by };
}

/** Speeds are in points a second. */
const FLICK = 400;

/** The page at which a swipe comes to rest; `position` is where the finger let go, in pages. */
export function pageAtRest(page: number, position: number, speed: number, count: number) {
  'worklet';
  const step = position - page;
  const isFlicked = Math.abs(speed) > FLICK && step * speed < 0;
  const turned = isFlicked || Math.abs(step) > 0.5 ? Math.sign(step) : 0;
  return between(0, page + turned, count - 1);
}

export function isPulledAway(distance: number, speed: number) {
  'worklet';
  return distance > 120 || speed > FLICK;
}
