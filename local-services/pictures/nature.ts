import { fade, hex } from './light';
import { HEIGHT, WIDTH, box, form, heap, oval, soft, type Stage } from './stage';

/** Draws the sky down to the horizon. Returns the position of the sun, for its reflection in the water. */
export function sky(stage: Stage, horizon: number): number {
  const { canvas, light, between } = stage;
  canvas.fill(box(-5, 0, WIDTH + 10, horizon), light.sky, light.haze);
  const [x, y] = [between(180, 780), horizon * light.sunHeight];
  canvas.glow(x, y, 420, fade(light.sun, 0.75));
  canvas.glow(x, y, 130, fade(light.sun, 0.8));
  canvas.fill(oval(x, y, 27, 27), light.sun);
  for (let i = 0; i < 4; i++) {
    const width = between(90, 230);
    const cloud = heap(stage, between(0, WIDTH), between(0.12, 0.62) * horizon, width, width * 0.13);
    canvas.fill(cloud, hex('#ffffff', 0.85), fade(light.haze, 0.1));
  }
  return x;
}

/** Draws water down to the bottom, with the sun's reflection. */
export function water({ canvas, light, between }: Stage, top: number, sunX: number, far = '#5fb4d6', near = '#127a9c') {
  canvas.fill(box(-5, top, WIDTH + 10, HEIGHT - top), light.on(far, 0.3), light.on(near));
  for (let i = 0; i < 46; i++) {
    const depth = (i + between(0, 1)) / 46;
    const y = top + 3 + depth ** 1.5 * (HEIGHT - top);
    const spread = 18 + depth * 120;
    const length = between(8, 30) * (0.5 + depth * 1.6);
    canvas.fill(oval(sunX + between(-spread, spread), y, length, 0.7 + depth * 1.6), fade(light.sun, 0.42));
    canvas.fill(oval(between(0, WIDTH), y, length, 0.5 + depth), hex('#ffffff', 0.16));
  }
}

export function pine({ canvas, light }: Stage, x: number, y: number, size: number, distance = 0, snowy = false) {
  canvas.fill(
    form(x, y, size, size, [-0.03, 0.01, -0.03, -0.14, 0.03, -0.14, 0.03, 0.01]),
    light.on('#5c4033', distance),
  );
  for (const [base, top, width] of [
    [-0.1, -0.55, 0.22],
    [-0.34, -0.78, 0.17],
    [-0.58, -1, 0.115],
  ] as const) {
    const tier = [-width, base, 0, top, width, base, 0, base + 0.035];
    canvas.fill(form(x, y, size, size, tier), light.on('#2f7d5b', distance), light.on('#1b5445', distance));
    const lit = [0, top, width, base, width * 0.2, base - 0.03];
    canvas.fill(form(x, y, size, size, lit), light.on('#4c9c6b', distance, 0.55));
    const low = base + (top - base) * 0.34;
    const cap = [0, top, width * 0.66, low, 0.02, low - 0.05, -width * 0.66, low];
    if (snowy) canvas.fill(form(x, y, size, size, cap), light.on('#ffffff', distance * 0.5));
  }
}

/** The wide-crowned pine of the southern coast. */
export function stonePine(stage: Stage, x: number, y: number, size: number, distance = 0) {
  const { canvas, light, between } = stage;
  const lean = between(-0.12, 0.12);
  const trunk = [-0.03, 0, lean - 0.014, -0.75, lean + 0.014, -0.75, 0.03, 0];
  canvas.fill(form(x, y, size, size, trunk), light.on('#7a5240', distance));
  for (const [dx, up, width, top, bottom] of [
    [-0.12, 0.66, 0.7, '#2f7a55', '#1d5643'],
    [0.1, 0.74, 0.62, '#4b9a62', '#256a4d'],
  ] as const) {
    const crown = heap(stage, x + (lean + dx) * size, y - up * size, width * size, size * 0.2);
    canvas.fill(crown, light.on(top, distance), light.on(bottom, distance));
  }
}

export function palm({ canvas, light, between }: Stage, x: number, y: number, size: number) {
  const bend = between(-0.18, 0.18);
  const middle = bend * 0.25;
  const trunk = [-0.03, 0, middle - 0.02, -0.5, bend - 0.012, -1, bend + 0.012, -1, middle + 0.02, -0.5, 0.03, 0];
  canvas.fill(soft(form(x, y, size, size, trunk)), light.on('#a9805a'), light.on('#7d5a41'));
  for (let i = 0; i < 9; i++) {
    const angle = Math.PI * (-0.06 - 0.11 * i) + between(-0.08, 0.08);
    const reach = between(0.42, 0.54);
    const [dx, dy] = [Math.cos(angle) * reach, Math.sin(angle) * reach * 0.5];
    const leaf = [0, 0, dx * 0.5, dy - reach * 0.04, dx, dy * 0.5 + reach * 0.42, dx * 0.52, dy + reach * 0.12];
    canvas.fill(
      soft(form(x + bend * size, y - size, size, size, leaf)),
      light.on(i % 2 ? '#3f9a62' : '#2b7d54'),
      light.on('#1f6247'),
    );
  }
}

export function bush(stage: Stage, x: number, y: number, width: number, colour = '#4f9b62') {
  const { canvas, light } = stage;
  canvas.fill(heap(stage, x, y, width, width * 0.17), light.on(colour), light.on('#26684c'));
}
