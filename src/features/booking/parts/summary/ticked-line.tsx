/*
 * Sets texts behind a green tick, one TickedLine each, and offers TickedBox as the pale frame that
 * spaces such lines.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Drawing } from '@/icons/drawing';

/**
 * The children land inside a Text, so they should be strings or nested Texts. isHeading changes
 * only the weight.
 */
export function TickedLine({ isHeading = false, children }: { isHeading?: boolean; children: ReactNode }) {
  return (
    <View style={styles.line}>
      <Drawing name="check-circle" width={14} height={14} color={colors.success} />
      <Text fontFamily={isHeading ? 'semibold' : 'medium'} fontSize={13} style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

/** Box around ticked lines. */
export function TickedBox({ children }: { children: ReactNode }) {
  return <View style={styles.box}>{children}</View>;
}

/**
 * The text takes the width left by the icon, so a long one wraps.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
  box: { gap: 10, padding: 12, borderRadius: 6, backgroundColor: colors.pale },
});
