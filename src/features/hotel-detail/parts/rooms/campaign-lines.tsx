/*
 * Draws one green row with an icon for each campaign text. The rows come back as a bare array
 * without a container, so the parent's gap spaces them, and an empty list leaves no space behind.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

/** Campaigns that apply to a price. */
export function CampaignLines({ lines }: { lines: string[] }) {
  return lines.map((line, index) => (
    <View key={index} style={styles.line}>
      <FeaturesSvg icon="room-detail-campaign" width={20} color={green} />
      <Text look="caption" color={green} style={styles.text}>
        {line}
      </Text>
    </View>
  ));
}

// eslint-disable-next-line no-restricted-syntax -- campaigns have a green of their own
const [green, greenTint] = ['#11b972', '#e6f8f1'];

/**
 * Shrinking lets a long text wrap beside the icon.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: greenTint,
  },
  text: { flexShrink: 1 },
});
