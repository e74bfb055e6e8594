/*
 * Draws the yellow box of notes about the hotel: a fixed heading row, then one row per rule with
 * its icon, its note in bold and its answer. The heading doesn't depend on the rules, so an empty
 * list would still draw a box; Overview therefore renders this only when there are rules.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import type { HotelRule } from '@/core/records/hotel-page';
import { FeaturesSvg, iconOf } from '@/icons/features-svg';

export function HotelRules({ rules }: { rules: readonly HotelRule[] }) {
  // The bold note is nested inside the caption text, so both wrap as one paragraph. A missing note
  // or answer becomes '' rather than the word "undefined".
  return (
    <View testID="hotel-detail-rules" style={styles.box}>
      <View style={styles.row}>
        <View style={styles.icon}>
          <FeaturesSvg icon="information" width={16} height={16} color={colors.ink} />
        </View>
        <Text fontFamily="bold" fontSize={13}>
          Tesis ile ilgili notlar
        </Text>
      </View>
      {rules.map(({ icon, note = '', answer = '' }, index) => (
        <View key={index} style={styles.row}>
          <View style={styles.icon}>
            <FeaturesSvg icon={iconOf(icon)} width={14} height={14} color={colors.ink} />
          </View>
          <Text look="caption" style={styles.text}>
            <Text fontFamily="bold" fontSize={12}>
              {`${note} :`}
            </Text>
            {` ${answer}`}
          </Text>
        </View>
      ))}
    </View>
  );
}

// eslint-disable-next-line no-restricted-syntax -- the page's one yellow note
const paper = '#fff9df';

/**
 * Icons of 16 and 14 points share an 18 point cell, which keeps the texts aligned.
 */
const styles = StyleSheet.create({
  box: { gap: 8, marginTop: 16, padding: 12, borderRadius: 8, backgroundColor: paper },
  row: { flexDirection: 'row', gap: 8 },
  icon: { alignItems: 'center', justifyContent: 'center', width: 18, height: 18 },
  text: { flexShrink: 1 },
});
