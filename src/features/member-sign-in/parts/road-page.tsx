/*
 * Lays out a page by giving the header to `Screen` and stacking the explanation and the children
 * in one bordered card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';

interface RoadPageProps {
  header: ReactNode;
  /** What the traveller is to do here, and why. */
  explanation?: string;
  children: ReactNode;
}

/** A page of the sign-in with its one card. */
export function RoadPage({ header, explanation, children }: RoadPageProps) {
  // Only `undefined` leaves the explanation out; an empty string would still render a text and
  // cost a gap of 12.
  return (
    <Screen header={header} backgroundColor={colors.ground} contentStyle={styles.content}>
      <View style={styles.card}>
        {explanation !== undefined && <Text style={styles.explanation}>{explanation}</Text>}
        {children}
      </View>
    </Screen>
  );
}

/**
 * The card fills a narrow screen and stops growing at 560, where `alignItems` keeps it in the
 * middle.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: 16, paddingTop: 16 },
  card: {
    width: '100%',
    maxWidth: 560,
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.cardLine,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  explanation: { lineHeight: 21 },
});
