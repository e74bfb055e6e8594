/*
 * Draws a bordered, rounded white box; the caller's `style` comes last, so it can override the
 * padding or colours.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { colors } from './colors';

/** White card on a tinted page. */
export function Card({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.card, style]} />;
}

const styles = StyleSheet.create({
  card: { padding: 16, borderWidth: 1, borderColor: colors.cardLine, borderRadius: 12, backgroundColor: colors.white },
});
