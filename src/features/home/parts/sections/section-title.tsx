/*
 * Draws a centred section heading, shared by the sections of the page.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/text';
import { getResponsiveFontSize } from '@/core/helpers/size';

export function SectionTitle({ children, color }: { children?: string; color?: string }) {
  // Callers may pass a missing or empty title unchecked: no padded blank line is left behind.
  if (!children) return null;
  return (
    <Text role="heading" fontSize={getResponsiveFontSize(20, 28)} color={color} style={styles.title}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: 20, textAlign: 'center' } });
