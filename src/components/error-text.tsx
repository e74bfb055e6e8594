import { StyleSheet } from 'react-native';

import { colors } from './colors';
import { Text, type TextProps } from './text';

/** The red line under a field; takes no room while there is nothing to say. */
export function ErrorText({ children, style, ...rest }: TextProps) {
  if (!children) return null;
  return (
    <Text
      fontFamily="regular"
      fontSize={12}
      color={colors.error}
      role="alert"
      accessibilityLiveRegion="polite"
      {...rest}
      style={[styles.line, style]}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ line: { marginTop: 4, marginLeft: 4 } });
