/*
 * Guards the icon table and the component that draws from it. The first group reads the data
 * directly: names must be unique and findable, and path strings well formed. The second renders
 * icons and compares the props that reach the `Svg` and `Path` elements, which shows how sizes,
 * colours and scaling are settled.
 */
import { render, screen } from '@testing-library/react-native';

import { makeSlug } from '@/core/helpers/text';
import { Path, Svg } from '@/platform/svg';

import type { Shape } from './art';
import { features } from './feature-table';
import { FeaturesSvg, iconOf } from './features-svg';
import { glyphs } from './paths';
import { pictures } from './pictures';

type Props = Parameters<typeof FeaturesSvg>[0];

/**
 * Renders once and gathers what the cases compare. `d` belongs to the first path alone, while
 * `fills` covers every path in painting order. `screen` follows the latest render, so a test may
 * call this repeatedly.
 */
const look = (props: Props) => {
  render(<FeaturesSvg {...props} />);
  const { width, height, viewBox } = screen.UNSAFE_getByType(Svg).props;
  const shapes = screen.UNSAFE_getAllByType(Path).map((path) => path.props);
  return { size: [width, height], viewBox, d: shapes[0]?.d, fills: shapes.map(({ fill }) => fill), shapes };
};

describe('the icon table', () => {
  const names = features.flatMap((entry) => entry.names.split(' '));

  it('gives each name to one icon, in the form that titles are looked up by', () => {
    // A name whose first position differs from its own is a repeat. In the lookup map a repeated
    // name would silently take the later entry.
    expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
    // `iconOf` turns a title into a slug before the lookup, so a name that is not its own slug
    // could not be reached from a title.
    expect(names.filter((name) => makeSlug(name) !== name)).toEqual([]);
  });

  it('holds only paths that a phone can read', () => {
    // How many numbers each path command takes; lower-case commands are looked up by their
    // capital.
    const arity: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7, Z: 0 };
    const isSound = (path: string) =>
      /^M/.test(path) &&
      (path.match(/[a-z][^a-z]*/gi) ?? []).every((step) => {
        const needed = arity[step.charAt(0).toUpperCase()];
        // Counts numbers that touch, too: `M.6.6` holds two. Arc flags must stay apart, since `A1
        // 1 0 011 1` counts as five and fails.
        const given = step.match(/-?(\d+\.?\d*|\.\d+)/g)?.length ?? 0;
        // A command may repeat its set, so four numbers after `L` pass and three do not. An
        // unknown letter has no entry and fails.
        return needed === 0 ? given === 0 : needed !== undefined && given > 0 && given % needed === 0;
      });
    const shapes: Shape[] = Object.values(pictures).flat();
    // Shapes made of a glyph or a word have no `d` and drop out here.
    const paths = [...Object.values(glyphs).map(([, path]) => path), ...shapes.flatMap(({ d }) => d ?? [])];
    expect(paths.filter((path) => !isSound(path))).toEqual([]);
  });
});

describe('FeaturesSvg', () => {
  it.each([undefined, null, 7, '', 'general', 'showmore'])('draws the check mark for %p', (text) => {
    const icon = iconOf(text);
    const mark = glyphs.mdiCheckCircle[1];
    expect(look({ icon })).toMatchObject({ size: [18, 14], d: mark, fills: ['#222'] });
    expect(look({ icon, height: 30, color: 'gray' })).toMatchObject({ size: [18, 30], d: mark, fills: ['gray'] });
  });

  it.each([
    ['Kredi Kartı', 'credit-card'],
    ['/yakinimdaki-oteller', 'Yakınımdaki Oteller'],
    [' CLOSE  Button ', 'close--button'],
    ['Genel Özellikler', 'facility'],
  ])('finds %p and %p by the same icon', (title, name) => {
    const { d } = look({ icon: iconOf(title) });
    expect(d).toBe(look({ icon: iconOf(name) }).d);
    // Without this, two titles that both miss would pass by sharing the check mark.
    expect(d).not.toBe(look({}).d);
  });

  it('tells the bus from the plane', () => {
    expect(look({ icon: iconOf('Otobüs ile Ulaşım') }).d).toBe(glyphs.mdiBus[1]);
    expect(look({ icon: iconOf('Uçak ile Ulaşım') }).d).toBe(glyphs.mdiAirplane[1]);
  });

  // Each row gives the props, then the expected size and the fill of each path.
  it.each<[string, Props, (number | null)[], string[]]>([
    ['a side that is missing takes its default', { icon: 'minibar', width: 30 }, [30, 16], ['#222']],
    ['0 is a size', { icon: 'minibar', width: 0, height: null }, [0, 16], ['#222']],
    ['a fixed size', { icon: 'plane-icon', width: 40, height: 40, color: 'red' }, [13, 13], ['red']],
    ['a fixed colour', { icon: 'sale-office', width: 12, color: 'red' }, [12, 18], ['#3F536C']],
    ['both fixed', { icon: 'cancel', width: 40, color: 'red' }, [13, 17], ['#115BB9']],
    ['no colour, nothing painted', { icon: 'search-tab-menu' }, [24, 24], ['none']],
    ['two defaults', { icon: 'frame' }, [44, 44], ['#115BB9', '#4C84CA']],
    ['one colour in place of two', { icon: 'frame', color: 'red' }, [44, 44], ['red', 'red']],
    ['fixed lines around the colour', { icon: 'info', color: 'red' }, [20, 20], ['red', 'none']],
  ])('%s', (_, props, size, fills) => {
    expect(look(props)).toMatchObject({ size, fills });
  });

  it('fits an icon into its view box, and leaves one without at its own size', () => {
    const fitted = look({ icon: 'clock', width: 24, height: 24 });
    expect(fitted.viewBox).toBe('0 -100 1024 1024');
    // The clock's glyph is centred on 12, 12 and its longer side is 20. The view box centre is 512
    // across and -100 + 512 = 412 down, which gives the two shifts.
    const scale = 1024 / 20;
    expect(fitted.shapes[0]?.transform).toEqual([scale, 0, 0, scale, 512 - 12 * scale, 412 - 12 * scale]);

    const unscaled = look({ icon: 'arrow-down', width: 100, height: 100 });
    expect(unscaled.viewBox).toBeUndefined();
    // The requested 100 by 100 does not enter the scale, which comes from the icon's own extent.
    expect(unscaled.shapes[0]?.transform[0]).toBeCloseTo(9.291 / 12, 1);
  });
});
