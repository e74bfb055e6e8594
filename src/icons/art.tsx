import {
  Defs,
  LinearGradient,
  Path,
  Stop,
  Svg,
  Text as SvgText,
  type ColumnMajorTransformMatrix,
  type SvgProps,
} from '@/platform/svg';

import { glyphs } from './paths';

export type GlyphName = keyof typeof glyphs;

export type Box = readonly [x: number, y: number, width: number, height: number];

/** Fixed colour, or a default that the caller's colour replaces. */
export type Paint = string | { tint: string };

/**
 * Shape of a drawing: a glyph fitted into `at` (else into the whole drawing), a path in the drawing's own units, or a
 * word.
 */
export interface Shape {
  glyph?: GlyphName;
  at?: Box;
  d?: string;
  word?: string;
  x?: number;
  y?: number;
  fontSize?: number;
  letterSpacing?: number;
  fill?: Paint;
  stroke?: Paint;
  strokeWidth?: number;
  opacity?: number;
}

/** Gradient from right to left, each colour with its offset, for the shapes filled with `url(#blend)`. */
export type Blend = readonly (readonly [offset: number, color: string])[];

interface ArtProps extends Omit<SvgProps, 'color'> {
  box: Box;
  shapes: readonly Shape[];
  color?: string | null;
  blend?: Blend;
}

/** Draws the shapes of every icon and drawing. */
export function Art({ box, shapes, color, blend, ...rest }: ArtProps) {
  const paint = (value: Paint = 'none') => (typeof value === 'string' ? value : (color ?? value.tint));
  return (
    <Svg fill="none" {...rest}>
      {blend && (
        <Defs>
          <LinearGradient id="blend" gradientUnits="userSpaceOnUse" x1={box[2]} y1={0} x2={0} y2={0}>
            {blend.map(([offset, stop]) => (
              <Stop key={offset} offset={offset} stopColor={stop} />
            ))}
          </LinearGradient>
        </Defs>
      )}
      {shapes.map(({ glyph, at = box, d, word, fill, stroke, ...shape }, index) => {
        const look = { ...shape, fill: paint(fill), stroke: paint(stroke) };
        if (word) {
          return (
            <SvgText key={index} fontFamily="Poppins-SemiBold" textAnchor="middle" {...look}>
              {word}
            </SvgText>
          );
        }
        return (
          <Path
            key={index}
            d={glyph ? glyphs[glyph][1] : d}
            transform={glyph && fit(glyphs[glyph][0], at)}
            strokeLinecap="round"
            strokeLinejoin="round"
            {...look}
          />
        );
      })}
    </Svg>
  );
}

/** Scales evenly until the glyph meets the area's nearer sides, and centres it. */
function fit([x, y, width, height]: Box, area: Box): ColumnMajorTransformMatrix {
  const scale = Math.min(area[2] / width, area[3] / height);
  return [
    scale,
    0,
    0,
    scale,
    area[0] + area[2] / 2 - (x + width / 2) * scale,
    area[1] + area[3] / 2 - (y + height / 2) * scale,
  ];
}
