/*
 * Lays a bubble with an icon and a message over a card whose frame was measured beforehand. It
 * works out only the position and the greatest width, and leaves the overlay to MeasuredOverlay.
 * Whether it is open is up to the caller, who renders it and drops it on onClose.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';

import { colors } from '@/components/colors';
import { MeasuredOverlay, type Frame } from '@/components/dialogs/measured-overlay';
import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

interface InfoPopupProps {
  onClose: () => void;
  message: string;
  /** Position of the explained card. */
  cardPosition: Frame;
}

/**
 * Least distance from the left edge: a card at x = 0 gets 20, one at x = 32 keeps 32.
 */
const SIDE = 20;

/** Explanation over the lower half of a card. */
export function InfoPopup({ onClose, message, cardPosition }: InfoPopupProps) {
  const { width } = useWindowDimensions();
  const { x, y, height } = cardPosition;
  return (
    <MeasuredOverlay
      testID="info-popup"
      trigger={cardPosition}
      side="bottom"
      label="Açıklama"
      onClose={onClose}
      position={{ left: Math.max(x, SIDE), top: y + height / 2 - 5 }}
      backdropColor={colors.messageShade}
      style={[styles.bubble, { maxWidth: width * 0.7 }]}
    >
      <FeaturesSvg icon="information-orange" width={20} height={20} color={colors.explanationTint} />
      <Text look="caption" style={styles.message}>
        {message}
      </Text>
    </MeasuredOverlay>
  );
}

const styles = StyleSheet.create({
  bubble: { flexDirection: 'row', gap: 8, padding: 12, borderRadius: 8, backgroundColor: colors.explanationTint },
  message: { flexShrink: 1 },
});
