import type { Canvas, Point } from './canvas';
import type { Light } from './light';

/** Size of a scene, whatever size it is shown in. */
export const WIDTH = 960;
export const HEIGHT = 475;

/** Tools to draw a scene with. Random numbers come from the picture's name, so a name always gives the same picture. */
export interface Stage {
  canvas: Canvas;
  light: Light;
  between(from: number, to: number): number;
}

export const box = (x: number, y: number, width: number, height: number): Point[] => [
  [x, y],
  [x + width, y],
  [x + width, y + height],
  [x, y + height],
];

export const oval = (x: number, y: number, width: number, height: number, from = 0, to = 2 * Math.PI): Point[] =>
  Array.from({ length: 33 }, (_, i): Point => {
    const angle = from + ((to - from) * i) / 32;
    return [x + Math.cos(angle) * width, y + Math.sin(angle) * height];
  });

export const dome = (x: number, y: number, width: number, height: number) =>
  oval(x, y, width, height, Math.PI, 2 * Math.PI);

/** Outline from x, y, x, y, … around a point, in units of its size. A negative width mirrors it. */
export const form = (x: number, y: number, width: number, height: number, numbers: number[]): Point[] =>
  Array.from({ length: numbers.length / 2 }, (_, i): Point => [
    x + numbers[i * 2]! * width,
    y + numbers[i * 2 + 1]! * height,
  ]);

/** The same outline, bent softly through its points. */
export function soft(points: Point[]): Point[] {
  const at = (i: number) => points[(i + points.length) % points.length]!;
  return points.flatMap((_, i) => {
    const along = (t: number, axis: 0 | 1) => {
      const [a, b, c, d] = [at(i - 1)[axis], at(i)[axis], at(i + 1)[axis], at(i + 2)[axis]];
      return b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    };
    return [0, 0.2, 0.4, 0.6, 0.8].map((t): Point => [along(t, 0), along(t, 1)]);
  });
}

/** Ground from edge to edge, down to the bottom; `rise` tells how far it stands above `y` at each place. */
export const land = (y: number, rise: (x: number) => number): Point[] => [
  ...Array.from({ length: 194 }, (_, i): Point => [(i - 0.5) * 5, y - rise((i - 0.5) * 5)]),
  [WIDTH + 5, HEIGHT],
  [-5, HEIGHT],
];

/** Rolling heights from 0 to about `height`. */
export function hills({ between }: Stage, height: number, length = 300): (x: number) => number {
  const waves = [1, 0.45, 0.2].map((part, i) => ({
    height: part * height * 0.65,
    length: (length * between(0.8, 1.2)) / (i * 1.7 + 1) / (2 * Math.PI),
    start: between(0, 7),
  }));
  return (x) =>
    waves.reduce((sum, wave) => sum + wave.height * (0.5 + 0.5 * Math.sin(x / wave.length + wave.start)), 0);
}

/** A flat-bottomed heap of round bumps: a cloud, a bush, the crown of a stone pine. */
export function heap({ between }: Stage, x: number, y: number, width: number, height: number): Point[] {
  const bumps = [-1, -0.5, 0, 0.5, 1].map((offset) => ({
    x: offset * 0.72,
    size: (1 - Math.abs(offset) * 0.55) * between(0.34, 0.5),
  }));
  const top = Array.from({ length: 49 }, (_, i): Point => {
    const at = (i - 24) / 24;
    const rise = Math.max(...bumps.map((bump) => Math.sqrt(Math.max(0, bump.size ** 2 - (at - bump.x) ** 2))));
    return [x + (at * width) / 2, y - rise * 2.1 * height];
  });
  return [...top, ...oval(x, y, width / 2.3, height * 0.16, 0, Math.PI)];
}
