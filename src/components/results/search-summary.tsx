import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { catchSecondTap } from '@/components/dialogs/second-tap';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { FeaturesSvg } from '@/icons/features-svg';

interface SearchSummaryProps {
  name?: string;
  details: string;
  onEdit: () => void;
  testID: string;
  editTestID?: string;
}

/** Summary of the search in two lines above the results. A press opens the form. */
export function SearchSummary({ name, details, onEdit, testID, editTestID }: SearchSummaryProps) {
  return (
    <Touchable
      testID={`${testID}-display-mode`}
      onPress={() => {
        catchSecondTap();
        onEdit();
      }}
      style={[styles.box, { backgroundColor: useHotelTheme().searchBoxColor }]}
    >
      <View style={styles.lines}>
        <Text look="emphasis" color={colors.ink}>
          {name}
        </Text>
        <Text look="caption" color={colors.hint}>
          {details}
        </Text>
      </View>
      <View testID={editTestID ?? `${testID}-display-edit-button`} style={styles.pen}>
        <FeaturesSvg icon="edit" width={14} height={14} color={colors.ink} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', paddingLeft: 14, paddingVertical: 8, borderRadius: 6 },
  lines: { flex: 1, gap: 2 },
  pen: { padding: 14 },
});
