/*
 * Stacks a muted label, its value and optional extra content, so that the cards of this folder
 * present dates and guest counts alike.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';

/**
 * The children follow the value inside the same block, which is where the cards put the meal
 * badge.
 */
interface FactProps {
  label: string;
  value?: string;
  testID?: string;
  valueTestID?: string;
  children?: ReactNode;
}

/** Value below its label, on the cards with prices. */
export function Fact({ label, value, testID, valueTestID, children }: FactProps) {
  return (
    <View style={styles.fact}>
      <Text testID={testID} look="note" color={colors.hint}>
        {label}
      </Text>
      <Text testID={valueTestID} look="detail">
        {value}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fact: { gap: 2 } });
