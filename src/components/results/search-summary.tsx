import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { cutTitle } from '@/core/helpers/text';
import { FeaturesSvg } from '@/icons/features-svg';

export const shortName = (name = '') => cutTitle(name, 31);

interface SearchSummaryProps {
  name?: string;
  details: string;
  onEdit: () => void;
  testID: string;
  editTestID?: string;
}

/** What was searched for, in two lines above the results. */
export function SearchSummary({
  name,
  details,
  onEdit,
  testID,
  editTestID = `${testID}-display-edit-button`,
}: SearchSummaryProps) {
  return (
    <View testID={`${testID}-display-mode`} style={[styles.box, { backgroundColor: useHotelTheme().searchBoxColor }]}>
      <View style={styles.lines}>
        <Text look="emphasis" color={colors.ink}>
          {name}
        </Text>
        <Text look="caption" color={colors.hint}>
          {details}
        </Text>
      </View>
      <Touchable testID={editTestID} hitSlop={8} onPress={onEdit} style={styles.pen}>
        <FeaturesSvg icon="edit" width={14} height={14} color={colors.ink} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', paddingLeft: 14, paddingVertical: 8, borderRadius: 6 },
  lines: { flex: 1, gap: 2 },
  pen: { padding: 14 },
});
