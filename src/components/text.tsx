import { Text as ToolkitText, type TextProps as ToolkitTextProps } from 'react-native';

import { colors } from './colors';

export const fonts = {
  regular: 'Poppins-Regular',
  medium: 'Poppins-Medium',
  semibold: 'Poppins-SemiBold',
  bold: 'Poppins-Bold',
};

/** Texts by their role on a page. Rarer weights and sizes are given as props. */
const looks = {
  plain: { fontFamily: 'medium', fontSize: 14 },
  title: { fontFamily: 'semibold', fontSize: 18 },
  heading: { fontFamily: 'semibold', fontSize: 16 },
  strong: { fontFamily: 'semibold', fontSize: 14 },
  emphasis: { fontFamily: 'bold', fontSize: 14 },
  price: { fontFamily: 'bold', fontSize: 16 },
  row: { fontFamily: 'semibold', fontSize: 13 },
  label: { fontFamily: 'semibold', fontSize: 12 },
  body: { fontFamily: 'regular', fontSize: 14 },
  prose: { fontFamily: 'regular', fontSize: 13 },
  note: { fontFamily: 'regular', fontSize: 12 },
  detail: { fontFamily: 'medium', fontSize: 13 },
  caption: { fontFamily: 'medium', fontSize: 12 },
} as const;

export interface TextProps extends ToolkitTextProps {
  look?: keyof typeof looks;
  fontFamily?: keyof typeof fonts;
  fontSize?: number;
  color?: string;
}

/** The system's font scaling is off. */
export function Text({
  look = 'plain',
  fontFamily = looks[look].fontFamily,
  fontSize = looks[look].fontSize,
  color = colors.ink,
  style,
  ...rest
}: TextProps) {
  return (
    <ToolkitText
      allowFontScaling={false}
      {...rest}
      style={[{ fontFamily: fonts[fontFamily], fontSize, color }, style]}
    />
  );
}
