/*
 * Draws flat emblems in a square of 100 by 100 and offers two tables: one finds a painter by a
 * word, the other lists colour pairs to paint with. A painter gets the canvas and two colours,
 * lays shapes over one another from back to front and returns nothing. Several words share one
 * painter. Where a fill takes two outlines, one inside the other, the drawing relies on the inner
 * one staying open.
 */
import type { Canvas, Colour, Point } from './canvas';
import { hex } from './light';
import { box, form, oval, soft } from './stage';

/** Draws an emblem, 100 wide and high. */
type Draw = (canvas: Canvas, colour: Colour, accent: Colour) => void;

const white = hex('#ffffff');

/**
 * Corners alternate between the full size and the inner share of it, beginning straight up because
 * y grows downwards. A star of size 27 at 50, 50 starts at 50, 23, and its next corner, 36 degrees
 * on, lies 12.15 from the centre.
 */
const star = (x: number, y: number, size: number, points = 5, inner = 0.45) =>
  Array.from({ length: points * 2 }, (_, i): Point => {
    const reach = i % 2 ? size * inner : size;
    const angle = (i * Math.PI) / points - Math.PI / 2;
    return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach];
  });

const badge: Draw = (canvas, colour, accent) => {
  canvas.fill(oval(50, 50, 44, 44), colour);
  canvas.fill(star(50, 50, 27), accent);
};

/** White and gold, to stand on a photo. */
const crest: Draw = (canvas, _, accent) => {
  const ring = (outer: number, inner: number) => [oval(50, 43, outer, outer), oval(50, 43, inner, inner)];
  canvas.fill(ring(41, 38.5), accent);
  canvas.fill(ring(35.5, 34.5), white);
  canvas.fill(star(50, 40, 18), white);
  for (const side of [-1, 1]) {
    for (let i = 0; i < 5; i++) {
      // Five leaves climb from the bottom of the ring up each flank. For side 1 the first angle is
      // 0.36π, which puts a leaf near 61, 67, and the last is -0.12π, near 74, 33; side -1 mirrors
      // both the places and the leaf.
      const angle = Math.PI * (0.5 - side * (0.14 + i * 0.12));
      const [x, y] = [50 + Math.cos(angle) * 26, 43 + Math.sin(angle) * 26];
      canvas.fill(soft(form(x, y, 6 * side, 6, [-0.5, 0.6, 0.1, -0.2, 0.9, -0.9, 0.5, 0.3])), accent);
    }
  }
  canvas.fill(star(50, 93, 6), accent);
  for (const x of [36, 64]) canvas.fill(star(x, 93, 4), accent);
};

const calendar: Draw = (canvas, colour, accent) => {
  canvas.fill(box(12, 18, 76, 72), colour);
  canvas.fill(box(19, 38, 62, 45), white);
  for (const x of [28, 64]) canvas.fill(box(x, 8, 8, 20), accent);
  // Three columns by two rows; number 4 falls in the middle of the lower row and is the marked
  // day.
  for (let i = 0; i < 6; i++)
    canvas.fill(box(27 + (i % 3) * 18, 46 + Math.floor(i / 3) * 17, 10, 10), i === 4 ? accent : colour);
};

const gift: Draw = (canvas, colour, accent) => {
  for (const side of [1, -1])
    canvas.fill(soft(form(50, 32, 26 * side, 24, [0, 0, 0.5, -1, 1, -0.7, 0.8, -0.1])), accent);
  canvas.fill(box(16, 46, 68, 44), colour);
  canvas.fill(box(10, 31, 80, 18), colour);
  canvas.fill(box(43, 31, 14, 59), accent);
};

const coins: Draw = (canvas, colour, accent) => {
  // The lowest coin comes first, so that the one above covers part of it. Two ovals 5 apart make a
  // coin's edge and face.
  for (let i = 0; i < 4; i++) {
    canvas.fill(oval(50, 80 - i * 17, 38, 14), colour);
    canvas.fill(oval(50, 75 - i * 17, 38, 14), i % 2 ? white : accent);
  }
};

const hotel: Draw = (canvas, colour, accent) => {
  canvas.fill(box(18, 14, 64, 76), colour);
  for (let i = 0; i < 9; i++)
    canvas.fill(box(27 + (i % 3) * 17, 23 + Math.floor(i / 3) * 16, 12, 10), i === 4 ? accent : white);
  canvas.fill(box(42, 73, 16, 17), accent);
};

const plane: Draw = (canvas, colour, accent) => {
  canvas.fill(
    form(50, 50, 50, 50, [0.3, -0.08, -0.25, -0.85, -0.42, -0.85, -0.18, 0, -0.42, 0.85, -0.25, 0.85, 0.3, 0.08]),
    accent,
  );
  canvas.fill(soft(form(50, 50, 50, 50, [0.95, 0, 0.7, -0.13, -0.75, -0.1, -0.85, 0, -0.75, 0.1, 0.7, 0.13])), colour);
  canvas.fill(form(50, 50, 50, 50, [-0.6, 0, -0.95, -0.36, -0.82, -0.36, -0.4, 0, -0.82, 0.36, -0.95, 0.36]), colour);
};

const suitcase: Draw = (canvas, colour, accent) => {
  canvas.fill([box(34, 12, 32, 22), box(41, 19, 18, 15)], colour);
  canvas.fill(box(10, 28, 80, 58), colour);
  for (const x of [24, 68]) canvas.fill(box(x, 28, 8, 58), accent);
};

const ship: Draw = (canvas, colour, accent) => {
  canvas.fill(box(30, 32, 40, 20), white);
  // The inner box stays open and lets the white beneath show as a row of windows.
  canvas.fill([box(30, 32, 40, 20), box(36, 38, 28, 8)], colour);
  canvas.fill(box(44, 12, 12, 20), accent);
  canvas.fill(form(50, 52, 44, 34, [-1, 0, 1, 0, 0.62, 1, -0.62, 1]), colour);
};

const percent: Draw = (canvas, colour, accent) => {
  canvas.fill(soft(star(50, 50, 47, 12, 0.86)), colour);
  for (const [x, y] of [
    [38, 40],
    [62, 60],
  ] as const) {
    canvas.fill([oval(x, y, 9, 9), oval(x, y, 4, 4)], white);
  }
  canvas.fill(form(50, 50, 1, 1, [10, -22, 16, -22, -10, 22, -16, 22]), accent);
};

const mountains: Draw = (canvas, colour, accent) => {
  canvas.fill(form(50, 50, 50, 40, [-1, 1, -0.25, -0.9, 0.5, 1]), colour);
  canvas.fill(form(50, 50, 50, 40, [-0.1, 1, 0.45, -0.35, 1, 1]), accent);
  // The cap shares the peak at -0.25, -0.9 and its lower corners lie on the flanks, so it has to
  // move along with the mountain's outline.
  canvas.fill(form(50, 50, 50, 40, [-0.25, -0.9, 0.02, -0.2, -0.2, -0.4, -0.38, -0.15, -0.53, -0.2]), white);
};

/** An airline's tail fin. */
const fin: Draw = (canvas, colour, accent) => {
  canvas.fill(soft(form(50, 50, 46, 42, [-0.9, 1, -0.1, -0.95, 0.85, -1, 0.55, 1])), colour);
  canvas.fill(soft(form(50, 50, 46, 42, [-0.5, 0.55, 0.1, 0.05, 0.72, -0.15, 0.66, 0.25, 0.1, 0.42])), accent);
  canvas.fill(soft(form(50, 50, 46, 42, [-0.2, -0.1, 0.3, -0.5, 0.8, -0.62, 0.75, -0.32, 0.3, -0.18])), white);
};

/** A bank's card. */
const card: Draw = (canvas, colour, accent) => {
  // Four quarter circles, clockwise from the top left. Joined into one outline, the end of an arc
  // connects to the start of the next, which gives the straight sides; the first runs from 4, 28
  // to 12, 20.
  const corners = [12, 88, 88, 12].map((x, i) =>
    oval(x, i < 2 ? 28 : 72, 8, 8, Math.PI * (1 + i / 2), Math.PI * (1.5 + i / 2)),
  );
  canvas.fill(corners.flat(), colour);
  canvas.fill(box(4, 32, 92, 10), [0, 0, 0, 0.25]);
  canvas.fill(oval(68, 63, 11, 11), accent);
  canvas.fill(oval(80, 63, 11, 11), [255, 255, 255, 0.75]);
};

/** Emblems by a word in their name. */
export const emblems: Record<string, Draw> = {
  premium: crest,
  logo: badge,
  puan: badge,
  secimi: badge,
  takvim: calendar,
  hediye: gift,
  taksit: coins,
  otel: hotel,
  ucak: plane,
  valiz: suitcase,
  gemi: ship,
  indirim: percent,
  kar: mountains,
  airlines: fin,
  logos: card,
};

/** Colours of banks and airlines; the agency's own come first. */
export const pairs = (
  [
    ['#2a5ab3', '#fec610'],
    ['#c8313d', '#ffd9a0'],
    ['#15846f', '#f4c44e'],
    ['#5b3f9b', '#f08fb3'],
    ['#e2711d', '#ffe0a3'],
    ['#0f6f9f', '#8fe0d4'],
    ['#31405c', '#e5604d'],
  ] as const
).map(([colour, accent]): [Colour, Colour] => [hex(colour), hex(accent)]);
