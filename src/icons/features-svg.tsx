/*
 * Draws the icon that a slug names, or a check mark when the table has no such name. The table
 * entry supplies default size and colour and says which of them the caller may not change; the
 * result goes to `Art`.
 */
import { makeSlug } from '@/core/helpers/text';

import { Art } from './art';
import { features, type Feature, type IconName } from './feature-table';

interface FeaturesSvgProps {
  icon?: IconName;
  width?: number | null;
  height?: number | null;
  color?: string | null;
}

/** The icon that a text of the server names. One that names none gets the check mark. */
export const iconOf = (text: unknown) => makeSlug(text) as IconName;

export function FeaturesSvg({ icon = '', width, height, color }: FeaturesSvgProps) {
  const { size, fixed, box, extent, art, at, color: tint = 'none', blend, marginBottom } = find(icon);
  const keepsSize = fixed === 'size' || fixed === 'all';
  // A fixed colour passes null on, which makes `Art` fall back to each shape's own tint.
  const keepsColor = fixed === 'color' || fixed === 'all';
  // `extent` stands in for a missing view box: it places the shapes, but the `Svg` still gets no
  // `viewBox`.
  const [x = 0, y = 0, w = 0, h = 0] = (box ?? extent ?? '').split(' ').map(Number);
  return (
    <Art
      width={keepsSize ? size[0] : (width ?? size[0])}
      height={keepsSize ? size[1] : (height ?? size[1])}
      viewBox={box}
      box={[x, y, w, h]}
      shapes={typeof art === 'string' ? [{ glyph: art, at, fill: { tint } }] : art}
      color={keepsColor ? null : color}
      blend={blend}
      style={marginBottom ? { marginBottom } : undefined}
    />
  );
}

const fallback: Feature = {
  names: '',
  size: [18, 14],
  box: '0 0 12.875 12.875',
  color: '#222',
  art: 'mdiCheckCircle',
};

let byName: Map<string, Feature> | undefined;

function find(name: string) {
  // Built on the first lookup and kept, with one key for each name in an entry's list.
  byName ??= new Map(features.flatMap((entry) => entry.names.split(' ').map((each) => [each, entry] as const)));
  return byName.get(name) ?? fallback;
}
