import type { Point, Region } from './types';

export interface Size {
  width: number;
  height: number;
}

const NARROWEST = 0.002;
const WIDEST = 30;

/** Position of a point, as shares of the map's width and height from its upper left corner. */
export function project(point: Point, region: Region) {
  return {
    x: 0.5 + (point.longitude - region.longitude) / region.longitudeDelta,
    y: 0.5 - (point.latitude - region.latitude) / region.latitudeDelta,
  };
}

/** The region after the map was dragged by these shares of its width and height. */
export function dragged(region: Region, x: number, y: number): Region {
  return {
    ...region,
    longitude: region.longitude - x * region.longitudeDelta,
    latitude: region.latitude + y * region.latitudeDelta,
  };
}

export function zoomed(region: Region, factor: number): Region {
  const latitudeDelta = Math.min(Math.max(region.latitudeDelta * factor, NARROWEST), WIDEST);
  return { ...region, latitudeDelta, longitudeDelta: region.longitudeDelta * (latitudeDelta / region.latitudeDelta) };
}

/** Widens the region to the shape of the view, so that a kilometre is as long to the east as to the north. */
export function fitted(region: Region, size: Size | undefined): Region {
  if (!size?.width || !size.height) return region;
  const degreeEast = Math.cos((region.latitude * Math.PI) / 180);
  const longitudeDelta = (region.latitudeDelta * size.width) / size.height / degreeEast;
  if (longitudeDelta >= region.longitudeDelta) return { ...region, longitudeDelta };
  return { ...region, latitudeDelta: (region.latitudeDelta * region.longitudeDelta) / longitudeDelta };
}

/** The region that shows all points with a margin around them, beside what covers the left; none without points. */
export function regionAround(points: Point[], size: Size, margin: number, covered = 0): Region | undefined {
  if (!points.length) return undefined;
  const span = (values: number[], length: number) => {
    const [low, high] = [Math.min(...values), Math.max(...values)];
    const room = Math.max(length - 2 * margin, length / 4);
    return { middle: (low + high) / 2, delta: Math.max(((high - low) * length) / room, 0.02) };
  };
  const latitudes = span(
    points.map(({ latitude }) => latitude),
    size.height,
  );
  const longitudes = span(
    points.map(({ longitude }) => longitude),
    size.width - covered,
  );
  const longitudeDelta = (longitudes.delta * size.width) / (size.width - covered);
  return {
    latitude: latitudes.middle,
    longitude: longitudes.middle - (longitudeDelta - longitudes.delta) / 2,
    latitudeDelta: latitudes.delta,
    longitudeDelta,
  };
}

/** Zoom as the map service counts it: at 0 the world is 256 points wide. */
export const zoomOf = ({ longitudeDelta }: Region, { width }: Size) => Math.log2((360 * width) / 256 / longitudeDelta);

/** Region on the way from one to another; `share` runs from 0 to 1. */
export function between(from: Region, to: Region, share: number): Region {
  const at = (key: keyof Region) => from[key] + (to[key] - from[key]) * share;
  return {
    latitude: at('latitude'),
    longitude: at('longitude'),
    latitudeDelta: at('latitudeDelta'),
    longitudeDelta: at('longitudeDelta'),
  };
}

/** Grid of round degrees, four to eight lines across, as an SVG path in the units of the land. */
export function gridPath(region: Region): string {
  const widest = Math.max(region.latitudeDelta, region.longitudeDelta);
  const step = 2 ** Math.ceil(Math.log2(widest / 8));
  const rounds = (middle: number, delta: number) => {
    const first = Math.ceil((middle - delta / 2) / step);
    const last = Math.floor((middle + delta / 2) / step);
    return Array.from({ length: last - first + 1 }, (_, i) => (first + i) * step * 100);
  };
  const [west, north] = [
    (region.longitude - region.longitudeDelta / 2) * 100,
    -(region.latitude + region.latitudeDelta / 2) * 100,
  ];
  const down = rounds(region.longitude, region.longitudeDelta).map(
    (x) => `M${x},${north}v${region.latitudeDelta * 100}`,
  );
  const across = rounds(region.latitude, region.latitudeDelta).map(
    (y) => `M${west},${-y}h${region.longitudeDelta * 100}`,
  );
  return [...down, ...across].join('');
}
