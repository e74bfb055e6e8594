import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { PillButton, type PillButtonProps } from './pill-button';

type ButtonProps = Pick<PillButtonProps, 'label' | 'onPress' | 'color' | 'loading' | 'testID'>;

export function MainButton(props: ButtonProps) {
  return <PillButton {...props} style={styles.main} textStyle={styles.mainLabel} />;
}

/** Button as wide as the view around it. */
export function MainButtonNew(props: ButtonProps & { textStyle?: StyleProp<TextStyle> }) {
  return <PillButton {...props} style={styles.wide} />;
}

const styles = StyleSheet.create({
  main: { minHeight: 44, margin: 16, paddingVertical: 12, paddingHorizontal: 50 },
  mainLabel: { fontFamily: 'System', fontSize: 16 },
  wide: { minHeight: 53, width: '100%', padding: 16, borderRadius: 30 },
});
