import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { screenWidth } from '@/core/helpers/size';
import type { PriceCard } from '@/core/records/hotel-search';
import { FeaturesSvg } from '@/icons/features-svg';

import { loyaltyPoints } from './loyalty-points';
import { PriceBadge, type PriceBadgeProps } from './price-badge';

interface LoyaltyBadgeProps extends Pick<PriceBadgeProps, 'labelStyle' | 'valueStyle'> {
  cards?: readonly PriceCard[];
  /** Most points that one booking earns. */
  maximum?: number;
  testID: string;
}

export function LoyaltyBadge({ cards, maximum, testID, ...look }: LoyaltyBadgeProps) {
  const points = loyaltyPoints(cards, maximum);
  if (!points) return null;
  const explanation = points.detail ? (
    <View style={styles.explanation}>
      <FeaturesSvg icon="zvicon" width={32} height={32} />
      <Text look="caption" style={styles.text}>
        {points.detail}
      </Text>
    </View>
  ) : undefined;
  return (
    <PriceBadge
      {...look}
      testID={testID}
      type="loyalty"
      value={points.value}
      explanation={explanation}
      backgroundColor={explanationColors.ground}
      opacity={1}
    />
  );
}

const explanationColors = { ground: '#e5f1ff' };

const styles = StyleSheet.create({
  explanation: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: Math.min(360, screenWidth - 16),
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  text: { flex: 1 },
});
