/*
 * Draws an icon beside a heading, the shared look of the titles within the tour conditions.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import type { IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

/**
 * The children are limited to a string because they are placed directly inside a Text.
 */
interface SectionTitleProps {
  icon: IconName;
  children: string;
  testID: string;
}

export function SectionTitle({ icon, children, testID }: SectionTitleProps) {
  return (
    <View style={styles.row}>
      <FeaturesSvg icon={icon} width={30} height={30} color={colors.ink} />
      <Text testID={testID} role="heading" look="title" style={styles.words}>
        {children}
      </Text>
    </View>
  );
}

/**
 * Shrinking lets a long title wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flexShrink: 1 },
});
