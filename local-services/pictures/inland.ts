/*
 * Paints inland landscapes and a concert at night, again from back to front. Ground is described
 * by a height function from the hills, which is often kept and asked again, so that trees and
 * houses stand on the very surface that was filled. Distance falls from layer to layer, and with
 * it the haze, while sizes grow. Helpers for a bridge, a chalet and a basin take their position
 * from the scene that calls them.
 */
import { hex } from './light';
import { balloon, ferry, house, mosque } from './made';
import { pine, sky, water } from './nature';
import { HEIGHT, WIDTH, box, form, hills, land, oval, soft, type Stage } from './stage';

export function pines(stage: Stage) {
  const { canvas, light, between } = stage;
  const sunX = sky(stage, 300);
  for (const [y, height, distance] of [
    [205, 105, 0.72],
    [245, 85, 0.52],
    [280, 70, 0.3],
  ] as const) {
    // Kept because the trees below are planted at y - ridge(x) + 6, on the same line that the land
    // is filled to and 6 into it. Where the ridge is 50 high at y 205, a tree stands at 161.
    const ridge = hills(stage, height, 360);
    canvas.fill(land(y, ridge), light.on('#3c7f76', distance), light.on('#8fbfae', distance + 0.14));
    for (let x = 0; x < WIDTH; x += 13) {
      pine(stage, x + between(-5, 5), y - ridge(x) + 6, between(15, 26) * (1.5 - distance), distance);
    }
  }
  water(stage, 312, sunX, '#8ccfd8', '#2b8a97');
  const shore = hills(stage, 34, 640);
  canvas.fill(land(440, shore), light.on('#8fc06b'), light.on('#3f7d4d'));
  const hut = between(260, 600);
  // The ground is measured near the middle of the hut, which is 88 wide, and 446 sets its foot 6
  // below the surface there.
  house(stage, hut, 446 - shore(hut + 40), 88, 44, '#c58a5f');
  for (let i = 0; i < 13; i++) {
    const x = i < 7 ? between(-10, 230) : between(740, 970);
    pine(stage, x, 452 + i * 2 - shore(x) * 0.5, between(120, 235));
  }
}

export function city(stage: Stage) {
  const { canvas, light, between } = stage;
  const shore = 322;
  const sunX = sky(stage, shore);
  canvas.fill(land(shore, hills(stage, 90, 420)), light.on('#7d8db3', 0.66));
  // The far row is raised by 32 and can reach a height of 106, so it shows above the near row,
  // which ends at 56. Both stand 2 below the shore line, where the water painted later covers
  // their feet.
  for (const [distance, lift, size] of [
    [0.45, 32, 74],
    [0.2, 0, 56],
  ] as const) {
    for (let x = -20; x < WIDTH; x += between(20, 40)) {
      const wall = ['#f3d9bd', '#e9c1a0', '#d9a58b', '#f6ead8'][Math.floor(between(0, 4))]!;
      house(stage, x, shore + 2, between(26, 48), between(0.35, 1) * size + lift, wall, distance);
    }
  }
  mosque(stage, between(170, 720), shore, between(0.85, 1.1));
  if (between(0, 1) < 0.5) bridge(stage, shore);
  water(stage, shore, sunX, '#6ea9c9', '#1f5f8d');
  // Lamp reflections scale with the evening: none at 0, 13 at 0.5 and 26 at 1.
  for (let i = 0; i < 26 * light.evening; i++) {
    canvas.fill(box(between(0, WIDTH), shore + between(2, 12), 3, between(24, 70)), hex('#ffd98a', 0.4));
  }
  for (let i = 0; i < 3; i++) ferry(stage, between(60, 860), 372 + i * 30, 44 + i * 16);
}

function bridge({ canvas, light }: Stage, y: number) {
  const steel = light.on('#8fa3b8', 0.2);
  for (const [from, to] of [
    [-210, 250],
    [250, 710],
    [710, 1170],
  ] as const) {
    // Points on a parabola over one span: 170 above y at both ends and 52 above it halfway, at i =
    // 20.
    const rope = Array.from({ length: 41 }, (_, i) => [
      from + ((to - from) * i) / 40,
      y - 52 - 118 * (i / 20 - 1) ** 2,
    ]);
    // The same points 2.2 lower and in reverse order bring the outline back to its start, which
    // turns the line into a thin band.
    const back = rope.map(([x, height]) => [x!, height! + 2.2]).reverse();
    canvas.fill(form(0, 0, 1, 1, [...rope, ...back].flat()), steel);
    // Hangers drop to y - 44, inside the road painted later: 126 long at the ends of a span, 8 in
    // the middle.
    for (const [x, height] of rope) canvas.fill(box(x!, height!, 0.9, y - 44 - height!), steel);
  }
  for (const x of [244, 704]) canvas.fill(box(x, y - 176, 11, 178), light.on('#a4b4c4', 0.08), steel);
  canvas.fill(box(-5, y - 47, WIDTH + 10, 6), light.on('#8496ab'));
}

export function snow(stage: Stage) {
  const { canvas, light, between } = stage;
  sky(stage, 340);
  const peak = (x: number, top: number, width: number, distance: number) => {
    // Fractions of width and height, so a mountain ends at 352 whatever its top.
    const shape = (numbers: number[]) => form(x, top, width, 352 - top, numbers);
    canvas.fill(
      shape([-1, 1, -0.42, 0.38, 0, 0, 0.5, 0.46, 1, 1]),
      light.on('#ffffff', distance * 0.5),
      light.on('#cfe0ee', distance),
    );
    // Shadow on the right face. It begins at the summit and takes in the outline's points 0.5,
    // 0.46 and 1, 1, so a change to the right flank belongs in both lists.
    const shade = [0, 0, 0.12, 0.3, -0.05, 0.5, 0.1, 0.75, 0, 1, 1, 1, 0.5, 0.46];
    canvas.fill(shape(shade), light.on('#8fb0d0', distance, 0.75), light.on('#c3d7e8', distance, 0.6));
  };
  for (let i = 0; i < 4; i++) peak(i * 300 + between(-60, 60), between(90, 150), between(230, 300), 0.5);
  for (let i = 0; i < 3; i++) peak(130 + i * 360 + between(-60, 60), between(135, 200), between(210, 270), 0.2);
  for (const [y, height, distance, size] of [
    [350, 40, 0.34, 34],
    [392, 46, 0.12, 62],
  ] as const) {
    const slope = hills(stage, height, 520);
    // Trees come before their own slope: they reach 3 below its surface, and the snow then covers
    // their feet.
    for (let x = 0; x < WIDTH; x += size * between(0.4, 1.3))
      pine(stage, x, y + 8 - slope(x), size * between(0.8, 1.5), distance, true);
    canvas.fill(land(y + 5, slope), light.on('#ffffff', distance * 0.3), light.on('#d3e3f1', distance * 0.5));
  }
  chalet(stage, between(330, 560), 418);
  const slope = hills(stage, 40, 760);
  canvas.fill(land(440, slope), light.on('#ffffff'), light.on('#dbe8f4'));
  for (let i = 0; i < 8; i++) {
    const x = i < 4 ? between(0, 200) : between(770, 960);
    pine(stage, x, 474 - slope(x) * 0.6, between(110, 190), 0, true);
  }
}

function chalet(stage: Stage, x: number, y: number) {
  const { canvas, light } = stage;
  canvas.fill(box(x, y - 52, 130, 52), light.on('#a8683f'), light.on('#7c4a30'));
  for (const pane of [14, 44, 74, 104]) canvas.fill(box(x + pane, y - 38, 16, 20), hex('#ffdf94'));
  canvas.fill(form(x, y, 1, 1, [-4, -46, 65, -89, 134, -46]), light.on('#915635'));
  canvas.fill(box(x + 57, y - 70, 16, 15), hex('#ffdf94'));
  canvas.fill(
    form(x, y, 1, 1, [-18, -48, 65, -102, 148, -48, 140, -42, 65, -88, -10, -42]),
    light.on('#ffffff'),
    light.on('#dce9f4'),
  );
}

/** White terraces full of warm water. */
export function thermal(stage: Stage) {
  const { canvas, light, between } = stage;
  sky(stage, 215);
  for (const [height, distance] of [
    [95, 0.66],
    [50, 0.42],
  ] as const) {
    canvas.fill(land(215, hills(stage, height, 400)), light.on('#6d9a8b', distance));
  }
  canvas.fill(land(212, hills(stage, 16, 500)), light.on('#ffffff', 0.1), light.on('#efe4d4'));
  // Rows grow and spread towards the viewer: y runs 216, 238, 267, 303, 346, 396, 453 while the
  // basin size goes from 44 to 146.
  for (let step = 0, y = 216; step < 7; step++) {
    const size = 44 + step * 17;
    for (let x = between(-1, 0) * size; x < WIDTH + size; x += size * between(1.5, 1.9)) {
      basin(stage, x, y + between(-0.1, 0.1) * size, size * between(0.85, 1.1));
    }
    y += 22 + step * 7;
  }
  for (let i = 0; i < 9; i++) canvas.glow(between(0, WIDTH), between(190, 420), between(70, 150), hex('#ffffff', 0.42));
}

function basin({ canvas, light }: Stage, x: number, y: number, size: number) {
  const wall = size * 0.3;
  // The lower half of an oval runs from right to left, and the two rim points close it, so the
  // wall narrows downwards from the full width.
  canvas.fill(
    [...oval(x, y + wall, size * 0.9, size * 0.17, 0, Math.PI), [x - size, y], [x + size, y]],
    light.on('#ffffff'),
    light.on('#cfc0ac'),
  );
  canvas.fill(oval(x, y, size, size * 0.2), light.on('#fffdf8'), light.on('#f3eadd'));
  canvas.fill(oval(x, y - size * 0.01, size * 0.92, size * 0.16), light.on('#c6f3ee'), light.on('#3db6c8'));
  canvas.fill(oval(x - size * 0.25, y - size * 0.05, size * 0.36, 1.3), hex('#ffffff', 0.6));
}

export function balloons(stage: Stage) {
  const { canvas, light, between } = stage;
  sky(stage, 340);
  canvas.fill(land(300, hills(stage, 80, 480)), light.on('#b98f86', 0.6));
  canvas.fill(land(335, hills(stage, 60, 420)), light.on('#d29a78', 0.36), light.on('#e9c3a0', 0.1));
  const colours = ['#e5604d', '#2a5ab3', '#fec610', '#2f9c8f', '#8f5bb0'];
  for (let i = 0; i < 8; i++)
    balloon(stage, between(40, 920), between(50, 215), 15 + i * 5.5, colours[i % 5]!, 0.5 - i * 0.06);
  for (let i = 0; i < 15; i++) {
    // Cones come nearer with i; the last one would give -0.024, which the maximum lifts to 0.
    const distance = Math.max(0, 0.34 - i * 0.026);
    const [x, foot, size] = [between(-20, 980), 366 + i * 8, between(46, 90) + i * 4.5];
    const shape = (numbers: number[]) => form(x, foot, size * 0.3, size, numbers);
    const cone = [-1, 0, -0.55, -0.62, -0.3, -0.82, 0.3, -0.82, 0.55, -0.6, 1, 0];
    canvas.fill(soft(shape(cone)), light.on('#f3cda4', distance), light.on('#d69a73', distance));
    canvas.fill(
      shape([-0.46, -0.78, 0, -1.12, 0.46, -0.78]),
      light.on('#a8705a', distance),
      light.on('#8a5648', distance),
    );
    canvas.fill(
      oval(x, foot - size * 0.36, size * 0.04, size * 0.07),
      light.evening ? hex('#ffd98a') : light.on('#7d4b3b'),
    );
  }
  canvas.fill(land(464, hills(stage, 24, 500)), light.on('#e2b184'), light.on('#c88c63'));
}

/** A concert at night. */
export function concert(stage: Stage) {
  const { canvas, between } = stage;
  // Plain hex colours rather than the light of the hour: the concert looks like night at any hour.
  canvas.fill(box(-5, -5, WIDTH + 10, HEIGHT + 10), hex('#1c2350'), hex('#5a2a6b'));
  for (let i = 0; i < 9; i++) {
    const [x, lean] = [60 + i * 105, between(-190, 190)];
    // A beam is 10 wide at the top and 124 wide at 400, leaning to either side by up to 190, and
    // fades to no cover at the far end.
    const beam = form(x, 0, 1, 1, [-5, 0, 5, 0, lean + 62, 400, lean - 62, 400]);
    canvas.fill(beam, hex(['#fec610', '#f08fb3', '#7fd6ff'][i % 3]!, 0.55), hex('#ffffff', 0));
  }
  canvas.glow(WIDTH / 2, 300, 330, hex('#ffd9a0', 0.8));
  canvas.fill(box(150, 330, 660, 16), hex('#3a2c63'));
  for (const [x, size] of [
    [330, 1],
    [480, 1.25],
    [640, 1],
  ] as const) {
    canvas.fill(oval(x, 330 - 92 * size, 11 * size, 13 * size), hex('#191d3f'));
    canvas.fill(soft(form(x, 330, size, size, [-16, 0, -18, -70, 0, -80, 18, -70, 16, 0])), hex('#191d3f'));
    canvas.fill(form(x, 330, size, size, [12, -66, 44, -82, 46, -76, 14, -54]), hex('#191d3f'));
  }
  for (let i = 0; i < 70; i++) {
    const [x, y] = [between(0, WIDTH), between(385, 470)];
    const colour = hex(y > 430 ? '#0d1029' : '#141838');
    canvas.fill(oval(x, y, 15, 18), colour);
    canvas.fill(soft(form(x, y, 30, 90, [-1, 1, -0.8, 0.25, 0, 0.1, 0.8, 0.25, 1, 1])), colour);
    // Numbers divisible by 4 raise an arm, 18 people out of 70.
    if (i % 4 === 0) canvas.fill(form(x, y, 1, 1, [12, 30, 26, -38, 32, -36, 24, 34]), colour);
  }
}
