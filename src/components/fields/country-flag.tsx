import { Text } from '@/components/text';
import { Circle, Path, Rect, Svg } from '@/platform/svg';

/** Flag emoji of a two-letter country code. */
export const flagOf = (code: string) =>
  String.fromCodePoint(...Array.from(code, (letter) => letter.charCodeAt(0) + 0x1f1a5));

const flagColors = { ground: '#e30a17', sign: '#fff' };

/** The Turkish flag is drawn, since some browsers have no flag emoji and it stands in every form. */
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
