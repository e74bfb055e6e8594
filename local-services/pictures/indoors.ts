/*
 * Paints places that look out on another scene, and a bath that stands by itself. The two wrappers
 * take a scene and return a new one, so the result can be used wherever a scene is expected. When
 * run, they let the view paint first and then cover part of it, an order that must stay or the
 * view would bury the furniture. A colour picked once ties the furnishings together.
 */
import { awnings, pick } from './coast';
import { hex } from './light';
import { HEIGHT, WIDTH, box, dome, form, oval, soft, type Stage } from './stage';

type Scene = (stage: Stage) => void;

/** Hotel room with a view. */
export const roomOver = (view: Scene) => (stage: Stage) => {
  const { canvas, light } = stage;
  view(stage);
  const wall = pick(stage, ['#f4e9da', '#e7eef0', '#f3e3d8', '#e9ece0']);
  const accent = pick(stage, awnings);
  const white = light.on('#ffffff');
  // Wall with the window left open: the second outline, from 500 to 880 and 60 to 360, has to stay
  // unpainted or the view disappears.
  canvas.fill([box(-5, -5, WIDTH + 10, HEIGHT + 10), box(500, 60, 380, 300)], light.on(wall), light.on(wall, 0.2));
  canvas.fill(box(-5, 392, WIDTH + 10, 90), light.on('#c99b6d'), light.on('#a87a52'));
  // The frame overlaps the opening by 2 on all four sides, so no seam shows, and the gap between
  // the panes, 683 to 691, becomes the middle bar.
  canvas.fill([box(494, 54, 392, 312), box(502, 62, 181, 296), box(691, 62, 187, 296)], white);
  for (const x of [440, 870]) {
    canvas.fill(box(x, 36, 72, 358), light.on('#fffdf8', 0, 0.94), light.on('#e9e4da', 0, 0.94));
    for (let fold = 6; fold < 72; fold += 14) canvas.fill(box(x + fold, 36, 5, 358), light.on('#cfc8bb', 0, 0.5));
  }
  canvas.fill(box(430, 30, 522, 7), light.on('#a87a52'));
  for (let i = 0; i < 2; i++) {
    canvas.fill(box(110 + i * 122, 66, 100, 76), white);
    canvas.fill(oval(160 + i * 122, 104, 26, 26), light.on(accent, 0.25 + i * 0.3));
  }
  canvas.fill(
    soft(form(225, 250, 175, 70, [-1, -0.8, -0.5, -1, 0.5, -1, 1, -0.8, 1, 1, -1, 1])),
    light.on(accent),
    light.on(accent, 0.15),
  );
  canvas.fill(box(52, 372, 350, 62), light.on('#ffffff'), light.on('#d9dee3'));
  canvas.fill(form(227, 300, 175, 74, [-0.9, 0, 0.9, 0, 1, 1, -1, 1]), white, light.on('#edf0f2'));
  // The blanket's upper corners, at 0.955 of the half width, meet the slanting edge of the sheet
  // at y 338; change one shape and the other has to follow.
  canvas.fill(
    form(227, 338, 175, 96, [-0.955, 0, 0.955, 0, 1, 0.36, 1, 0.82, -1, 0.82, -1, 0.36]),
    light.on(accent, 0.12),
  );
  for (const x of [146, 304]) {
    canvas.fill(
      soft(form(x, 292, 66, 24, [-1, -0.8, 0, -1, 1, -0.8, 1, 0.8, 0, 1, -1, 0.8])),
      white,
      light.on('#ccd5dd'),
    );
  }
  canvas.glow(423, 262, 130, hex('#ffe3a8', 0.5));
  canvas.fill(box(404, 330, 40, 104), light.on('#a87a52'), light.on('#855d3f'));
  canvas.fill(box(421, 290, 5, 42), light.on('#855d3f'));
  canvas.fill(form(423, 262, 26, 32, [-0.7, 0, 0.7, 0, 1, 1, -1, 1]), hex('#fff1cf'));
};

/** Tables on a terrace, laid for dinner. */
export const terraceOver = (view: Scene) => (stage: Stage) => {
  const { canvas, light, between } = stage;
  view(stage);
  const accent = pick(stage, awnings);
  canvas.fill(box(-5, 318, WIDTH + 10, 160), light.on('#d9b48a'), light.on('#a87a52'));
  // The square widens the gaps between boards towards the viewer: the lines fall at 327, 354, 399
  // and 462.
  for (let i = 1; i < 5; i++)
    canvas.fill(box(-5, 318 + i * i * 9, WIDTH + 10, 2 + i * 0.4), light.on('#8f6544', 0, 0.35));
  // A railing, and a striped awning on posts.
  canvas.fill(box(-5, 262, WIDTH + 10, 7), light.on('#fffaf0'));
  for (let x = 12; x < WIDTH; x += 24) canvas.fill(box(x, 268, 3.5, 52), light.on('#fffaf0'));
  for (const x of [38, 470, 904]) canvas.fill(box(x, 40, 13, 300), light.on('#a87a52'), light.on('#7d5a41'));
  for (let i = 0; i < 16; i++) {
    const colour = light.on(i % 2 ? '#fffaf0' : accent);
    // A stripe joins the two top corners of a box to the lower half of an oval, which gives a
    // scalloped hem. It is 60.5 wide at a spacing of 60, so neighbours overlap and no gap opens.
    canvas.fill([...box(i * 60, -5, 60.5, 61).slice(0, 2), ...oval(i * 60 + 30, 52, 30.3, 17, 0, Math.PI)], colour);
  }
  for (let i = 0; i < 13; i++) {
    // The squared sine repeats every three lamps, at 92, 104, 104 and 92 again, so the string sags
    // between fixed points.
    const [x, y] = [20 + i * 77, 92 + 16 * Math.sin((i * Math.PI) / 3) ** 2];
    canvas.glow(x, y, 34, hex('#ffe3a0', 0.55));
    canvas.fill(oval(x, y, 4.5, 6), hex('#fff3cf'));
  }
  for (const [x, y, size] of [
    [245, 342, 0.8],
    [690, 346, 0.84],
    [468, 404, 1.2],
  ] as const) {
    table(stage, x + between(-14, 14), y, size, accent);
  }
};

function table({ canvas, light }: Stage, x: number, y: number, size: number, accent: string) {
  const shape = (numbers: number[]) => form(x, y, size, size, numbers);
  for (const side of [-1, 1]) {
    // Even places hold x and odd ones y, so multiplying the even ones by side mirrors the chair to
    // the other end of the table.
    const back = [-150, -62, -118, -62, -112, 22, -146, 22].map((value, i) => (i % 2 ? value : value * side));
    canvas.fill(soft(shape(back)), light.on(accent), light.on(accent, 0.2));
    canvas.fill(
      shape(
        [-148, 18, -100, 18, -104, 74, -110, 74, -112, 30, -140, 30, -142, 74, -148, 74].map((v, i) =>
          i % 2 ? v : v * side,
        ),
      ),
      light.on('#7d5a41'),
    );
  }
  canvas.fill(
    shape([-104, 0, 104, 0, 88, 72, 52, 64, 18, 76, -22, 64, -58, 75, -90, 66]),
    light.on('#ffffff'),
    light.on('#dcdfe4'),
  );
  canvas.fill(oval(x, y, 106 * size, 23 * size), light.on('#ffffff'));
  for (const dx of [-56, 56]) {
    canvas.fill(oval(x + dx * size, y + 2 * size, 30 * size, 8 * size), light.on('#dfe7ee'));
    canvas.fill(oval(x + dx * size, y + size, 19 * size, 4.6 * size), light.on('#f3a25f'));
    const glass = [-5, -30, 5, -30, 3, -14, 0.8, -12, 0.8, -2, 4, 0, -4, 0, -0.8, -2, -0.8, -12, -3, -14];
    canvas.fill(form(x + dx * 0.42 * size, y + 4 * size, size * 1.2, size * 1.2, glass), light.on('#cfeaf2', 0, 0.9));
  }
  canvas.glow(x, y - 24 * size, 60 * size, hex('#ffdf9a', 0.5));
  canvas.fill(shape([-5, -22, 5, -22, 6, 0, -6, 0]), hex('#fff1cf'));
  canvas.fill(soft(shape([0, -36, 3, -26, 0, -22, -3, -26])), hex('#ffb648'));
}

/** A Turkish bath: a warm marble slab under a dome that lets the light in. */
export function bath({ canvas, light, between }: Stage) {
  const [stone, shade] = [light.on('#efe3d2'), light.on('#cdb59b')];
  canvas.fill(box(-5, -5, WIDTH + 10, HEIGHT + 10), light.on('#b9d3d3'), light.on('#d9c3a8'));
  canvas.fill(dome(WIDTH / 2, 250, 560, 268), light.on('#d7e6e4'), stone);
  for (const [radius, count] of [
    [70, 5],
    [150, 9],
    [235, 13],
  ] as const) {
    for (let i = 0; i < count; i++) {
      // Angles run over the upper half circle, and the half step keeps the openings symmetric and
      // off its ends: five of them sit at 198, 234, 270, 306 and 342 degrees.
      const angle = Math.PI * (1 + (i + 0.5) / count);
      const [x, y] = [WIDTH / 2 + Math.cos(angle) * radius * 1.9, 220 + Math.sin(angle) * radius * 0.82];
      canvas.glow(x, y, 30, hex('#ffffff', 0.7));
      canvas.fill(oval(x, y, 8, 7), hex('#fffdf0'));
    }
  }
  for (let i = 0; i < 5; i++) {
    const x = 20 + i * 192;
    // The two lower corners of the box and an upper half oval make one arch; 152 of arch and 40 of
    // pillar fill the step of 192.
    canvas.fill(
      [...box(x, 190, 152, 160).slice(2), ...oval(x + 76, 216, 76, 62, Math.PI, 2 * Math.PI)],
      light.on('#7fb0b0', 0.1),
      light.on('#4f8d90'),
    );
    canvas.fill(box(x + 152, 176, 40, 176), stone, shade);
    canvas.fill(box(x + 52, 300, 48, 26), light.on('#fffaf2'), shade);
    canvas.fill(box(x + 72, 262, 8, 12), light.on('#d9a441'));
    canvas.fill(box(x + 74.5, 274, 3, 26), hex('#ffffff', 0.75));
  }
  canvas.fill(box(-5, 345, WIDTH + 10, 135), light.on('#e6d6c1'), light.on('#bfa488'));
  const slab = (y: number, grow: number) =>
    form(WIDTH / 2, y, 290 + grow, 44, [-1, 0, -0.62, -1, 0.62, -1, 1, 0, 0.62, 1, -0.62, 1]);
  canvas.fill(slab(414, 6), light.on('#a98d70'));
  // The front of the slab reaches 0.6 of 44 lower than the top does. It also covers the place of
  // the top surface, which must therefore be painted after it.
  canvas.fill(
    form(WIDTH / 2, 388, 290, 44, [-1, 0, 1, 0, 1, 0.6, 0.62, 1.6, -0.62, 1.6, -1, 0.6]),
    light.on('#d9c6ad'),
    light.on('#b99f80'),
  );
  canvas.fill(slab(388, 0), light.on('#fffdf8'), light.on('#e9dfd0'));
  for (let i = 0; i < 3; i++)
    canvas.fill(box(560 + i * 3, 372 - i * 11, 92 - i * 6, 10), light.on(['#ffffff', '#f2a65a', '#ffffff'][i]!));
  canvas.fill(
    soft(form(372, 384, 34, 22, [-1, -0.6, 1, -0.6, 0.7, 1, -0.7, 1])),
    light.on('#d9a441'),
    light.on('#a8742a'),
  );
  // Steam, painted last because it has to drift over everything.
  for (let i = 0; i < 7; i++) canvas.glow(between(0, WIDTH), between(240, 430), between(70, 150), hex('#ffffff', 0.4));
}
