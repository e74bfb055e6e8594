import { Text } from '@/components/text';
import { Circle, Path, Rect, Svg } from '@/platform/svg';

/** A country's flag is its two letters, written in the letters for flags. */
export const flagOf = (code: string) =>
  String.fromCodePoint(...Array.from(code, (letter) => letter.charCodeAt(0) + 0x1f1a5));

const flagColors = { ground: '#e30a17', sign: '#fff' };

/** Some browsers have no flags among their letters; the one that stands in every form is drawn. */
export function CountryFlag({ code }: { code: string }) {
  if (code !== 'TR') return <Text fontSize={20}>{flagOf(code)}</Text>;
  return (
    <Svg width={24} height={16} viewBox="0 0 30 20">
      <Rect width={30} height={20} rx={2.5} fill={flagColors.ground} />
      <Circle cx={10} cy={10} r={5} fill={flagColors.sign} />
      <Circle cx={11.25} cy={10} r={4} fill={flagColors.ground} />
      <Path d="M13.9 10l4.52-1.47-2.79 3.85V7.62l2.79 3.85z" fill={flagColors.sign} />
    </Svg>
  );
}
