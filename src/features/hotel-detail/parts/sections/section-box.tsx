/*
 * Draws the bordered frame that sections of the hotel page share, in the colours of the hotel
 * theme.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { getResponsiveSpacing } from '@/core/helpers/size';

export function SectionBox({ testID, children }: { testID?: string; children: ReactNode }) {
  const { backgroundColor, cardLineColor } = useHotelTheme();
  return (
    <View testID={testID} style={[styles.box, { backgroundColor, borderColor: cardLineColor }]}>
      {children}
    </View>
  );
}

/**
 * The gap acts between direct children only, so a section that wraps its entries must space their
 * contents itself. The bottom margin separates one section from the next.
 */
const styles = StyleSheet.create({
  box: {
    gap: 16,
    marginBottom: 20,
    marginHorizontal: 16,
    padding: getResponsiveSpacing(16, 24),
    borderWidth: 1,
    borderRadius: 13,
  },
});
