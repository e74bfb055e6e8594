/*
 * Shows a price's cancellation terms as a small chip inside a Hint, which receives the longer
 * explanation. The colours depend on whether the caller supplies a background.
 */
import { StyleSheet } from 'react-native';

import { Hint } from '@/components/fields/hint';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import type { RoomPrice } from '@/core/records/hotel-page';
import { FeaturesSvg } from '@/icons/features-svg';

interface InsuranceChipProps {
  roomPrice: RoomPrice;
  /** Background in place of the room list's green. */
  backgroundColor?: string;
  testID: string;
}

/** Cancellation terms. */
export function InsuranceChip({ roomPrice, backgroundColor, testID }: InsuranceChipProps) {
  const { areaTextColor } = useHotelTheme();
  const { cancellationInsuranceType: text, cancellationInsuranceTypeInfo: explanation } = roomPrice;
  // Missing or empty text draws no chip, even if there is an explanation. The theme hook stands
  // above this so that it runs in each render.
  if (!text) return null;
  // The later style wins, so a given background replaces the green tint. The text then takes the
  // theme's colour, while the icon stays green.
  return (
    <Hint
      testID={`${testID}-insurance`}
      explanation={explanation}
      style={[styles.chip, backgroundColor && { backgroundColor }]}
    >
      <>
        <FeaturesSvg icon="" width={16} height={13} color={green} />
        <Text fontSize={11} color={backgroundColor ? areaTextColor : green} style={styles.text}>
          {text}
        </Text>
      </>
    </Hint>
  );
}

// eslint-disable-next-line no-restricted-syntax -- what can be cancelled has a green of its own
const [green, greenTint] = ['#249154', '#d4eacc'];

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: greenTint,
  },
  text: { flexShrink: 1 },
});
