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

/** A colour that stays, or one that gives way to the caller's. */
export type Paint = string | { tint: string };

/** One of: a glyph fitted into `at` (else into the whole drawing), a path in the drawing's own units, a word. */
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

/** Colours from right to left, each with its place, for the shapes filled with `url(#blend)`. */
export type Blend = readonly (readonly [offset: number, color: string])[];

interface ArtProps extends Omit<SvgProps, 'color'> {
  box: Box;
  shapes: readonly Shape[];
  color?: string | null;
  blend?: Blend;
}

/** Draws shapes; every icon and drawing ends here. */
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
