/*
 * Arranges a price's cancellation terms, free child offer and payment methods in a grid of two
 * columns. Cells are drawn just for what the price has, in that order.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { FreeChildText } from '@/components/hotel/free-child-text';
import { IconLabel } from '@/components/hotel/icon-label';
import { useHotelTheme } from '@/components/hotel-look';
import type { RoomPrice } from '@/core/records/hotel-page';
import { iconOf } from '@/icons/features-svg';

import { InsuranceChip } from './insurance-chip';

/** Cancellation and payment terms, and free children. */
export function PriceExtras({ roomPrice, testID }: { roomPrice: RoomPrice; testID: string }) {
  const { cancellationInsuranceType, childShowCase, freeChildInfo, availablePayMethodLabels = [] } = roomPrice;
  const { areaTextColor } = useHotelTheme();
  // An empty grid would still be a child of PriceRow and add another gap of 12 there, so nothing
  // is returned instead.
  if (!cancellationInsuranceType && !childShowCase && !availablePayMethodLabels.length) return null;
  // InsuranceChip checks for its text as well, but without the check here an empty half would stay
  // in the grid.
  return (
    <View style={styles.grid}>
      {!!cancellationInsuranceType && (
        <View style={styles.half}>
          <InsuranceChip roomPrice={roomPrice} testID={testID} />
        </View>
      )}
      {!!childShowCase && (
        <View style={styles.half}>
          <FreeChildText
            testID={`${testID}-free-child`}
            freeChildText={childShowCase}
            freeChildInfo={freeChildInfo}
            color={colors.ink}
          />
        </View>
      )}
      {availablePayMethodLabels.map(({ icon = '', label = '' }, index) => (
        <View key={index} style={styles.half}>
          <IconLabel icon={iconOf(icon)} text={label} fontSize={11} color={areaTextColor} />
        </View>
      ))}
    </View>
  );
}

/**
 * Two halves fill a row, so five cells take three rows. The space between columns is padding
 * within the cells: a column gap on top of 50% and 50% would push the second cell onto the next
 * row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 8 },
  half: { width: '50%', paddingRight: 8 },
});
