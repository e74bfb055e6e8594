import { Text as ToolkitText, type TextProps as ToolkitTextProps } from 'react-native';

import { colors } from './colors';

export const fonts = {
  regular: 'Poppins-Regular',
  medium: 'Poppins-Medium',
  semibold: 'Poppins-SemiBold',
  bold: 'Poppins-Bold',
};

export interface TextProps extends ToolkitTextProps {
  fontFamily?: keyof typeof fonts;
  fontSize?: number;
  color?: string;
}

/** Sizes are what the traveller sees: the system's font scaling is off. */
export function Text({ fontFamily = 'medium', fontSize = 14, color = colors.ink, style, ...rest }: TextProps) {
  return (
    <ToolkitText
      allowFontScaling={false}
      {...rest}
      style={[{ fontFamily: fonts[fontFamily], fontSize, color }, style]}
    />
  );
}
