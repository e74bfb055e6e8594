import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { FeaturesSvg } from '@/icons/features-svg';

interface SearchSummaryProps {
  name?: string;
  details: string;
  onEdit: () => void;
  /** Makes the whole box a button, not only the pen. */
  isButton?: boolean;
  testID: string;
  editTestID?: string;
}

/** Summary of the search in two lines above the results. */
export function SearchSummary({
  name,
  details,
  onEdit,
  isButton = false,
  testID,
  editTestID = `${testID}-display-edit-button`,
}: SearchSummaryProps) {
  const box = {
    testID: `${testID}-display-mode`,
    style: [styles.box, { backgroundColor: useHotelTheme().searchBoxColor }],
  };
  const lines = (
    <View style={styles.lines}>
      <Text look="emphasis" color={colors.ink}>
        {name}
      </Text>
      <Text look="caption" color={colors.hint}>
        {details}
      </Text>
    </View>
  );
  const pen = <FeaturesSvg icon="edit" width={14} height={14} color={colors.ink} />;
  if (isButton) {
    return (
      <Touchable {...box} onPress={onEdit}>
        {lines}
        <View style={styles.pen}>{pen}</View>
      </Touchable>
    );
  }
  return (
    <View {...box}>
      {lines}
      <Touchable testID={editTestID} hitSlop={8} onPress={onEdit} style={styles.pen}>
        {pen}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', paddingLeft: 14, paddingVertical: 8, borderRadius: 6 },
  lines: { flex: 1, gap: 2 },
  pen: { padding: 14 },
});
