import { StyleSheet } from 'react-native';

import { Hint } from '@/components/fields/hint';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import type { RoomPrice } from '@/core/records/hotel-page';
import { FeaturesSvg } from '@/icons/features-svg';

interface InsuranceChipProps {
  roomPrice: RoomPrice;
  /** Behind the words; the room list's green without one. */
  backgroundColor?: string;
  testID: string;
}

/** How the stay can be cancelled. */
export function InsuranceChip({ roomPrice, backgroundColor = '#d4eacc', testID }: InsuranceChipProps) {
  const { areaTextColor } = useHotelTheme();
  const { cancellationInsuranceType: text, cancellationInsuranceTypeInfo: explanation } = roomPrice;
  if (!text) return null;
  return (
    <Hint testID={`${testID}-insurance`} explanation={explanation} style={[styles.chip, { backgroundColor }]}>
      <>
        <FeaturesSvg icon="" width={16} height={13} color="#249154" />
        <Text fontSize={11} color={areaTextColor} style={styles.text}>
          {text}
        </Text>
      </>
    </Hint>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 12,
  },
  text: { flexShrink: 1 },
});
