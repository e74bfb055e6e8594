import { encode } from 'jpeg-js';

import { toPng } from './png';

export type Point = [x: number, y: number];
/** Red, green, blue from 0 to 255, and opacity from 0 to 1. */
export type Colour = [red: number, green: number, blue: number, cover?: number];

const LINES_PER_ROW = 4;

/** Draws filled outlines with smooth edges on a transparent background. */
export class Canvas {
  /** Red, green, blue and opacity; the colours are already multiplied by the opacity. */
  private readonly pixels: Float32Array;
  /** Covered part of each pixel of the current row. */
  private readonly inside: Float32Array;

  constructor(
    readonly width: number,
    readonly height: number,
    /** Scale of the drawing, and the distance of this canvas from its left edge. */
    private readonly view = { scale: 1, left: 0 },
  ) {
    this.pixels = new Float32Array(width * height * 4);
    this.inside = new Float32Array(width);
  }

  /**
   * Fills an outline, or several with holes where they overlap. With two colours the fill is a gradient from top to
   * bottom.
   */
  fill(outline: Point[] | Point[][], colour: Colour, bottomColour = colour) {
    const { edges, left, right, top, bottom } = this.measure(outline);
    for (let row = Math.max(0, Math.floor(top)); row < Math.min(this.height, bottom) && left < right; row++) {
      this.findInside(edges, row, left, right);
      const isPlain = colour === bottomColour;
      this.paintRow(row, left, right, isPlain ? colour : mix(colour, bottomColour, (row + 0.5 - top) / (bottom - top)));
    }
  }

  /** Light that fades towards its edge. */
  glow(x: number, y: number, radius: number, colour: Colour) {
    const { scale, left } = this.view;
    const [centreX, centreY, reach] = [(x - left) * scale, y * scale, radius * scale];
    for (let row = Math.max(0, Math.floor(centreY - reach)); row < Math.min(this.height, centreY + reach); row++) {
      const half = Math.sqrt(Math.max(0, reach ** 2 - (row - centreY) ** 2));
      const from = Math.max(0, Math.floor(centreX - half));
      const to = Math.min(this.width, Math.ceil(centreX + half));
      for (let column = from; column < to; column++) {
        const distance = Math.sqrt((column - centreX) ** 2 + (row - centreY) ** 2) / reach;
        this.inside[column] = distance < 1 ? (1 - distance) ** 2 : 0;
      }
      this.paintRow(row, from, to, colour);
    }
  }

  toPng(): Promise<Buffer> {
    return toPng(this.width, this.height, this.readColours());
  }

  /** For photos, which have no transparent parts: a quarter of the size. */
  toJpeg(): Buffer {
    return encode({ width: this.width, height: this.height, data: this.readColours() }, 85).data;
  }

  private readColours() {
    const colours = new Uint8ClampedArray(this.pixels.length);
    for (let i = 0; i < colours.length; i += 4) {
      const cover = this.pixels[i + 3]!;
      for (let part = 0; part < 3; part++) colours[i + part] = this.pixels[i + part]! / (cover || 1);
      colours[i + 3] = cover * 255;
    }
    return colours;
  }

  private measure(outline: Point[] | Point[][]) {
    const { scale, left: start } = this.view;
    const outlines = (typeof outline[0]?.[0] === 'number' ? [outline] : outline) as Point[][];
    const edges: number[] = [];
    let [left, right, top, bottom] = [Infinity, -Infinity, Infinity, -Infinity];
    for (const points of outlines) {
      const last = points[points.length - 1]!;
      let [x1, y1] = [(last[0] - start) * scale, last[1] * scale];
      for (const point of points) {
        const x2 = (point[0] - start) * scale;
        const y2 = point[1] * scale;
        edges.push(x1, y1, x2, y2);
        left = Math.min(left, x2);
        right = Math.max(right, x2);
        top = Math.min(top, y2);
        bottom = Math.max(bottom, y2);
        x1 = x2;
        y1 = y2;
      }
    }
    return { edges, left: Math.max(0, Math.floor(left)), right: Math.min(this.width, Math.ceil(right)), top, bottom };
  }

  /** Finds the covered part of each pixel along a few thin lines of a row. */
  private findInside(edges: number[], row: number, left: number, right: number) {
    const { inside } = this;
    inside.fill(0, left, right);
    for (let line = 0; line < LINES_PER_ROW; line++) {
      const y = row + (line + 0.5) / LINES_PER_ROW;
      const crossings: number[] = [];
      for (let i = 0; i < edges.length; i += 4) {
        const y1 = edges[i + 1]!;
        const y2 = edges[i + 3]!;
        if (y1 <= y !== y2 <= y) crossings.push(edges[i]! + ((y - y1) * (edges[i + 2]! - edges[i]!)) / (y2 - y1));
      }
      if (crossings.length > 2 || crossings[0]! > crossings[1]!) crossings.sort((a, b) => a - b);
      for (let i = 0; i + 1 < crossings.length; i += 2) {
        const from = Math.max(0, crossings[i]!);
        const to = Math.min(this.width, crossings[i + 1]!);
        if (from >= to) continue;
        const first = Math.floor(from);
        const last = Math.ceil(to) - 1;
        for (let column = first; column <= last; column++) inside[column]! += 1 / LINES_PER_ROW;
        inside[first]! -= (from - first) / LINES_PER_ROW;
        inside[last]! -= (last + 1 - to) / LINES_PER_ROW;
      }
    }
  }

  private paintRow(row: number, from: number, to: number, [red, green, blue, cover = 1]: Colour) {
    const { pixels, inside } = this;
    for (let column = from, i = (row * this.width + from) * 4; column < to; column++, i += 4) {
      const amount = inside[column]! * cover;
      pixels[i]! += (red - pixels[i]!) * amount;
      pixels[i + 1]! += (green - pixels[i + 1]!) * amount;
      pixels[i + 2]! += (blue - pixels[i + 2]!) * amount;
      pixels[i + 3]! += (1 - pixels[i + 3]!) * amount;
    }
  }
}

export function mix(from: Colour, to: Colour, part: number): Colour {
  const between = (a: number, b: number) => a + (b - a) * part;
  return [between(from[0], to[0]), between(from[1], to[1]), between(from[2], to[2]), between(from[3] ?? 1, to[3] ?? 1)];
}
