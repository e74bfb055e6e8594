import { ActivityIndicator, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { colors } from './colors';
import { Text } from './text';
import { Touchable } from './touchable';

interface ButtonProps {
  label: string;
  onPress?: () => void;
  color?: string;
  loading?: boolean;
  testID?: string;
}

interface PillProps extends ButtonProps {
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

function Pill({ label, onPress, color = colors.button, loading = false, testID, style, textStyle }: PillProps) {
  return (
    <Touchable
      testID={testID}
      accessibilityLabel={testID ?? label}
      aria-busy={loading}
      disabled={loading}
      onPress={onPress}
      style={[styles.pill, style, { backgroundColor: color }]}
    >
      {loading ? <ActivityIndicator color="#FFFFFF" /> : <Text style={[styles.label, textStyle]}>{label}</Text>}
    </Touchable>
  );
}

export function MainButton(props: ButtonProps) {
  return <Pill {...props} style={styles.main} textStyle={styles.mainLabel} />;
}

export function MainButtonNew({ textStyle, ...props }: ButtonProps & { textStyle?: StyleProp<TextStyle> }) {
  return <Pill {...props} style={styles.wide} textStyle={[styles.wideLabel, textStyle]} />;
}

const styles = StyleSheet.create({
  pill: { alignItems: 'center', justifyContent: 'center' },
  label: { color: '#FFFFFF', textAlign: 'center' },
  main: { minHeight: 44, margin: 16, paddingVertical: 12, paddingHorizontal: 50, borderRadius: 25 },
  mainLabel: { fontFamily: 'System', fontSize: 16 },
  wide: { minHeight: 53, width: '100%', paddingVertical: 16, borderRadius: 30 },
  wideLabel: { fontFamily: 'Poppins-Bold', fontSize: 14 },
});
