/*
 * Frames its children in a white bordered card and wraps them in a `HotelLook` that isn't premium,
 * whatever page is around it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { HotelLook } from '@/components/hotel-look';

interface CheckoutCardProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children: ReactNode;
}

/** A white card, on premium pages as well. */
export function CheckoutCard({ style, testID, children }: CheckoutCardProps) {
  // The caller's style comes last and wins over the card's own, so `padding: 0` removes the
  // default of 16.
  return (
    <HotelLook isPremium={false}>
      <View testID={testID} style={[styles.card, style]}>
        {children}
      </View>
    </HotelLook>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, borderWidth: 1, borderColor: colors.cardLine, borderRadius: 8, backgroundColor: colors.white },
});
