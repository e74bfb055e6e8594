import { hex } from './light';
import { box, dome, form, oval, soft, type Stage } from './stage';

/** Sun umbrella and lounger. */
export function parasol({ canvas, light }: Stage, x: number, y: number, size: number, colour: string) {
  canvas.fill(oval(x + size * 0.3, y, size * 0.75, size * 0.09), [40, 50, 70, 0.16]);
  canvas.fill(box(x - size * 0.02, y - size, size * 0.04, size), light.on('#f4efe6'));
  canvas.fill(dome(x, y - size * 0.78, size * 0.62, size * 0.36), light.on(colour));
  canvas.fill(dome(x, y - size * 0.78, size * 0.2, size * 0.36), light.on('#fffaf0'));
  const lounger = [0.25, -0.34, 0.36, -0.36, 0.52, -0.14, 1.15, -0.12, 1.15, -0.05, 0.46, -0.05];
  canvas.fill(form(x, y, size, size, lounger), light.on('#ffffff'), light.on('#dfe6ea'));
}

export function sailingBoat({ canvas, light }: Stage, x: number, y: number, size: number) {
  canvas.fill(oval(x, y + size * 0.05, size * 0.75, size * 0.05), hex('#ffffff', 0.35));
  const sail = [0, -1, 0.55, -0.5, 1, -0.14, 0, -0.14];
  canvas.fill(soft(form(x + size * 0.04, y, size * 0.42, size * 1.25, sail)), light.on('#ffffff'));
  canvas.fill(soft(form(x - size * 0.03, y, -size * 0.36, size * 1.05, sail)), light.on('#f3dcc0'));
  const hull = [-0.6, -0.13, 0.66, -0.17, 0.45, 0.05, -0.42, 0.05];
  canvas.fill(form(x, y, size, size, hull), light.on('#b8683f'), light.on('#7f4630'));
}

export function ferry({ canvas, light }: Stage, x: number, y: number, size: number) {
  const part = (numbers: number[], colour: ReturnType<typeof hex>) =>
    canvas.fill(form(x, y, size, size, numbers), colour);
  canvas.fill(oval(x, y + size * 0.04, size * 0.95, size * 0.05), hex('#ffffff', 0.5));
  part([-0.8, -0.2, 0.85, -0.24, 0.66, 0.04, -0.66, 0.04], light.on('#244783'));
  part([-0.56, -0.42, 0.52, -0.42, 0.52, -0.2, -0.56, -0.2], light.on('#fffdf7'));
  part([-0.5, -0.35, 0.46, -0.35, 0.46, -0.28, -0.5, -0.28], light.evening ? hex('#ffe2a0') : light.on('#5b86a3'));
  part([-0.38, -0.58, 0.28, -0.58, 0.28, -0.42, -0.38, -0.42], light.on('#f6f0e4'));
  part([-0.02, -0.78, 0.13, -0.78, 0.13, -0.58, -0.02, -0.58], light.on('#fec610'));
}

/** Rows of windows; some are lit when it gets dark. */
export function windows(
  { canvas, light, between }: Stage,
  [x, y]: [number, number],
  [across, down]: [number, number],
  [stepX, stepY]: [number, number],
  [width, height]: [number, number],
) {
  for (let i = 0; i < across * down; i++) {
    const lit = between(0, 1) < light.evening * 0.75;
    const pane = box(x + (i % across) * stepX, y + Math.floor(i / across) * stepY, width, height);
    canvas.fill(pane, lit ? hex('#ffe2a0') : light.on('#5b86a3', 0.12));
  }
}

export function house(stage: Stage, x: number, y: number, width: number, height: number, wall: string, distance = 0) {
  const { canvas, light } = stage;
  canvas.fill(box(x, y - height, width, height), light.on(wall, distance), light.on(wall, distance + 0.12));
  canvas.fill(box(x + width * 0.72, y - height, width * 0.28, height), [60, 60, 100, 0.1]);
  const roof = form(x, y - height, width, width, [-0.07, 0, 0.16, -0.26, 0.84, -0.26, 1.07, 0]);
  canvas.fill(roof, light.on('#e08a5f', distance), light.on('#b95f41', distance));
  const floors = Math.max(1, Math.floor(height / (width * 0.5)));
  const pane: [number, number] = [width * 0.2, width * 0.26];
  windows(stage, [x + width * 0.16, y - height + width * 0.14], [2, floors], [width * 0.42, width * 0.5], pane);
}

export function hotel(stage: Stage, x: number, foot: number, floors: number) {
  const { canvas, light } = stage;
  const top = foot - floors * 29;
  canvas.fill(box(x, top, 380, foot - top), light.on('#fffaf2'), light.on('#eadfce'));
  canvas.fill(box(x - 8, top - 7, 396, 9), light.on('#d9cbb6'));
  windows(stage, [x + 16, top + 7], [9, floors], [40, 29], [26, 15]);
  for (let floor = 0; floor < floors; floor++) {
    canvas.fill(box(x, top + 23 + floor * 29, 380, 3.5), light.on('#cfe3e6', 0, 0.9));
  }
}

export function mosque({ canvas, light }: Stage, x: number, y: number, size: number) {
  const stone = light.on('#f1e4d3', 0.05);
  const shade = light.on('#f1e4d3', 0.25);
  const roof = (dx: number, up: number, width: number) =>
    canvas.fill(
      dome(x + dx * size, y - up * size, width * size, width * size * 0.86),
      light.on('#9db7c8'),
      light.on('#6c8ba4'),
    );
  for (const dx of [-118, -78, 78, 118]) {
    const height = Math.abs(dx) > 100 ? -150 : -178;
    const foot = x + dx * size;
    canvas.fill(form(foot, y, size, size, [-4, 0, -3, height, 3, height, 4, 0]), stone, shade);
    canvas.fill(form(foot, y, size, size, [-3.6, height, 0, height - 30, 3.6, height]), light.on('#5f7f9b'));
    canvas.fill(box(foot - 6 * size, y + height * 0.72 * size, 12 * size, 5 * size), stone);
  }
  canvas.fill(box(x - 66 * size, y - 62 * size, 132 * size, 62 * size), stone, shade);
  for (const dx of [-48, 48]) roof(dx, 60, 22);
  canvas.fill(box(x - 37 * size, y - 84 * size, 74 * size, 24 * size), stone);
  roof(0, 82, 39);
  for (let i = -3; i <= 3; i++) {
    const window = oval(x + i * 17 * size, y - 26 * size, 4.5 * size, 9 * size);
    canvas.fill(window, light.evening ? hex('#ffdf9a') : light.on('#7d97aa'));
  }
}

export function balloon(
  { canvas, light }: Stage,
  x: number,
  y: number,
  size: number,
  colour: string,
  distance: number,
) {
  const skin = [0, -1, 1, -0.3, 0.62, 0.6, 0.16, 1.12, -0.16, 1.12, -0.62, 0.6, -1, -0.3];
  for (const [part, stripe] of [
    [1, colour],
    [0.6, '#fff3dc'],
    [0.24, colour],
  ] as const) {
    canvas.fill(soft(form(x, y, size * part, size, skin)), light.on(stripe, distance));
  }
  canvas.fill(box(x - size * 0.13, y + size * 1.3, size * 0.26, size * 0.2), light.on('#7b4c33', distance));
}
