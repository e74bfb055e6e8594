/*
 * Paints seaside scenes onto a stage's canvas from back to front, so nearer things cover farther
 * ones. A scene starts with the sky, whose returned sun position is handed on to the water, and
 * the far shore goes in between the two. Land, boats, buildings and plants follow, placed by
 * random draws. A side or colour drawn once is reused by later steps, which keeps a picture
 * balanced and its parasols alike.
 */
import { hex } from './light';
import { hotel, house, parasol, sailingBoat, windows } from './made';
import { bush, palm, sky, stonePine, water } from './nature';
import { WIDTH, box, form, hills, land, oval, soft, type Stage } from './stage';

export const awnings = ['#e5604d', '#2a5ab3', '#fec610', '#2f9c8f', '#ef8e5b'];
/**
 * The floor turns a draw into an index, so 3.7 picks index 3 of the five awnings. The draw must
 * stay below the length and the list must not be empty: the `!` silences the compiler but would
 * still hand out undefined.
 */
export const pick = <Item>({ between }: Stage, items: Item[]) => items[Math.floor(between(0, items.length))]!;

function farShore(stage: Stage, horizon: number, height = 60) {
  stage.canvas.fill(land(horizon, hills(stage, height, 420)), stage.light.on('#6f8fb0', 0.6));
}

function beach(stage: Stage, y: number) {
  const { canvas, light, between } = stage;
  const slope = between(-0.07, 0.07);
  const bend = hills(stage, 22, 700);
  // The three bands share one bend and tilt. With y at 392 they sit at 377, 386 and 392, and
  // painting the highest first leaves 9 units of shallows and 6 of foam showing.
  const edge = (up: number) => land(y - up, (x) => bend(x) + (x - WIDTH / 2) * slope);
  canvas.fill(edge(15), light.on('#8fdcd6', 0, 0.55));
  canvas.fill(edge(6), hex('#ffffff', 0.9));
  canvas.fill(edge(0), light.on('#f8e3bd'), light.on('#e9c796'));
}

/** A wooded slope that reaches into the water from one side. */
function headland(stage: Stage, side: 1 | -1, reach: number, top: number, foot: number, distance: number) {
  const { canvas, light, between } = stage;
  const start = side > 0 ? 0 : WIDTH;
  // Pairs of x and y as fractions of reach and height. With side 1, reach 300, top 150 and foot
  // 250, the pair 0.62, 0.42 lands at 186, 192; side -1 mirrors it from the right edge.
  const slope = [-0.1, 0, 0.3, 0.06, 0.62, 0.42, 1, 1, 0.55, 1.14, -0.1, 1.24];
  const height = foot - top;
  canvas.fill(soft(form(start, top + 7, reach * side, height, slope)), hex('#d9fff4', 0.5));
  canvas.fill(
    soft(form(start, top, reach * side, height, slope)),
    light.on('#6fa36b', distance),
    light.on('#d8bd8c', distance),
  );
  for (let i = 0; i < 12; i++) {
    const part = between(0.02, 0.82);
    const size = between(30, 44) * (1.25 - distance);
    // The power roughly follows the falling outline: halfway out, 0.5 ** 1.6 puts a tree about a
    // third of the way down, plus 12 to 34.
    stonePine(stage, start + reach * part * side, top + height * part ** 1.6 + between(12, 34), size, distance);
  }
}

export function sea(stage: Stage) {
  const { between } = stage;
  const horizon = between(175, 225);
  const sunX = sky(stage, horizon);
  farShore(stage, horizon, between(30, 75));
  water(stage, horizon, sunX);
  const side = between(0, 1) < 0.5 ? 1 : -1;
  if (between(0, 1) < 0.55)
    headland(stage, side, between(260, 430), horizon - between(30, 75), horizon + between(24, 46), 0.3);
  // The counter is a fraction, so a draw of 2.3 runs through 2.3, 1.3 and 0.3 and gives three
  // boats.
  for (let i = between(0, 3); i > 0; i--) {
    const y = between(horizon + 60, 315);
    sailingBoat(stage, WIDTH / 2 + side * between(0, 400), y, (y - horizon) * 0.7);
  }
  beach(stage, 392);
  const colour = pick(stage, awnings);
  for (let i = 0; i < 5; i++)
    parasol(stage, 60 + i * 185 + between(-25, 25), 446 + between(-8, 12), between(50, 62), colour);
  if (between(0, 1) < 0.5) palm(stage, WIDTH / 2 - side * 425, 490, between(250, 320));
}

export function bay(stage: Stage) {
  const { between } = stage;
  const horizon = 165;
  const sunX = sky(stage, horizon);
  farShore(stage, horizon);
  water(stage, horizon, sunX, '#4fb3cf', '#16a3a5');
  const side = between(0, 1) < 0.5 ? 1 : -1;
  headland(stage, side, between(460, 580), between(95, 120), between(220, 240), 0.34);
  for (let i = 0; i < 3; i++) sailingBoat(stage, WIDTH / 2 + side * between(-60, 200), 268 + i * 26, 26 + i * 9);
  headland(stage, side, between(290, 390), between(185, 210), between(335, 360), 0.08);
  beach(stage, 446);
  stonePine(stage, WIDTH / 2 + side * between(380, 430), 470, between(200, 245));
  stonePine(stage, WIDTH / 2 + side * between(280, 330), 480, between(140, 175));
}

export function pool(stage: Stage) {
  const { canvas, light, between } = stage;
  const horizon = 205;
  const sunX = sky(stage, horizon);
  farShore(stage, horizon, 55);
  water(stage, horizon, sunX, '#63bcd9', '#2c93b5');
  const left = between(0, 1) < 0.5;
  hotel(stage, left ? -20 : 600, 280, Math.floor(between(4, 8)));
  for (let i = 0; i < 7; i++) bush(stage, i * 160 + between(-20, 40), 284, between(120, 190));
  canvas.fill(box(-5, 278, WIDTH + 10, 200), light.on('#f4e6cf'), light.on('#e3c9a3'));
  const bend = between(-0.08, 0.08);
  const edge = [
    -0.27 + bend,
    -0.5,
    0.06,
    -0.53,
    0.29 + bend,
    -0.46,
    0.45,
    -0.03,
    0.29,
    0.43,
    -0.09 - bend,
    0.51,
    -0.43,
    0.38,
    -0.45,
    -0.14,
  ];
  // The same outline, slightly larger, goes down first in white and stays visible as a rim around
  // the water.
  canvas.fill(soft(form(490, 391, 940, 140, edge)), hex('#ffffff', 0.95));
  canvas.fill(soft(form(490, 390, 908, 125, edge)), light.on('#7fe0e4'), light.on('#1fa5c4'));
  for (let i = 0; i < 22; i++)
    canvas.fill(oval(between(190, 780), between(345, 435), between(14, 46), 1.6), hex('#ffffff', 0.34));
  const colour = pick(stage, awnings);
  for (const x of [30, 200, 640, 810]) parasol(stage, x + between(-12, 12), 300 + between(-4, 5), 38, colour);
  palm(stage, left ? 560 : 130, 300, between(150, 185));
  palm(stage, left ? 900 : 330, 306, between(170, 205));
  palm(stage, left ? 35 : 935, 480, between(240, 280));
}

export function oldTown(stage: Stage) {
  const { canvas, light, between } = stage;
  const horizon = 200;
  const sunX = sky(stage, horizon);
  farShore(stage, horizon, 50);
  water(stage, horizon, sunX, '#5db7d5', '#1d87ab');
  const side = between(0, 1) < 0.5 ? 1 : -1;
  const start = side > 0 ? 0 : WIDTH;
  for (let row = 0; row < 5; row++) {
    const foot = 262 + row * 52;
    const reach = 360 + row * 120;
    // Falls from 0.26 to 0.02 over the five rows; a sixth would take it below zero.
    const distance = 0.26 - row * 0.06;
    const slope = form(start, foot, reach * side, 60, [-0.2, -1, 0.5, -0.85, 1.08, 0, 1, 1, -0.2, 1.2]);
    canvas.fill(soft(slope), light.on('#8aa968', distance), light.on('#d9bd8d', distance * 0.7));
    for (let x = -10; x < reach - 30; x += 40 + row * 9) {
      const size = (34 + row * 8) * between(0.9, 1.15);
      const y = foot + between(-4, 6) - (1 - x / reach) * 26;
      const wall = pick(stage, ['#ffffff', '#fdf3e3', '#f9e6cf', '#ffffff', '#e8f1f3']);
      // Shifted by its own width on the right-hand side, because a house is placed by its left
      // edge: 40 wide at x 70, it spans 70 to 110 from either border.
      house(stage, start + x * side - (side > 0 ? 0 : size), y, size, size * between(0.75, 1.25), wall, distance);
      const flower = pick(stage, ['#d94f8a', '#4c9a5f', '#4c9a5f']);
      if (between(0, 1) < 0.45) bush(stage, start + (x + size) * side, foot + 8, size * 0.8, flower);
    }
  }
  for (let i = 0; i < 3; i++) sailingBoat(stage, start + side * between(640, 900), 250 + i * 48, 26 + i * 16);
}

export function ship(stage: Stage) {
  const { canvas, light, between } = stage;
  const horizon = 250;
  const sunX = sky(stage, horizon);
  farShore(stage, horizon, 75);
  water(stage, horizon, sunX, '#5cabd0', '#105f8c');
  const [x, y] = [between(230, 420), 350];
  canvas.fill(oval(x + 200, y + 4, 330, 10), hex('#ffffff', 0.55));
  for (const [from, length, up] of [
    [110, 235, 118],
    [70, 300, 96],
    [45, 350, 74],
    [20, 400, 52],
  ] as const) {
    canvas.fill(box(x + from, y - up, length, 24), light.on('#ffffff'), light.on('#e8edf1'));
    // A deck 235 long gets floor(223 / 13) = 17 windows, which keeps the last one inside its end.
    windows(stage, [x + from + 8, y - up + 7], [Math.floor((length - 12) / 13), 1], [13, 0], [8, 8]);
  }
  canvas.fill(form(x, y, 1, 1, [235, -118, 243, -154, 282, -154, 290, -118]), light.on('#2a5ab3'));
  canvas.fill(box(x + 241, y - 144, 42, 8), light.on('#fec610'));
  // The hull follows the decks so that it covers the lower edge of the lowest one.
  canvas.fill(form(x, y, 1, 1, [-40, -30, 455, -34, 415, 5, 5, 5]), light.on('#27508f'), light.on('#163463'));
  canvas.fill(form(x, y, 1, 1, [-36, -26, 452, -30, 448, -24, -30, -20]), light.on('#fec610'));
}
