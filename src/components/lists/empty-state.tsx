import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { MainButtonNew } from '@/components/main-button';
import { Text } from '@/components/text';
import type { IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

export interface EmptyStateProps {
  icon: IconName;
  iconWidth?: number;
  iconHeight?: number;
  emptyText: string;
  /** Label of the button; without one there is no button. */
  buttonLabel?: string;
  buttonOnPress?: () => void;
}

export function EmptyState({
  icon,
  iconWidth = 22,
  iconHeight = 20,
  emptyText,
  buttonLabel,
  buttonOnPress,
}: EmptyStateProps) {
  return (
    <View style={styles.block}>
      <FeaturesSvg icon={icon} width={iconWidth} height={iconHeight} color={colors.hint} />
      <Text style={styles.text}>{emptyText}</Text>
      {!!buttonLabel && <MainButtonNew testID="empty-state-button" label={buttonLabel} onPress={buttonOnPress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 16, marginVertical: 20 },
  text: { marginBottom: 8, textAlign: 'center' },
});
