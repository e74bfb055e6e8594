import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable, type TouchableProps } from '@/components/touchable';

/** Line of the booking that is pressed as a whole. */
export function OptionRow(props: Omit<TouchableProps, 'style'>) {
  return <Touchable {...props} style={styles.row} />;
}

/** "+ Ekle" at the end of a row. */
export function AddMark() {
  return (
    <Text look="emphasis" color={colors.selected}>
      + Ekle
    </Text>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
});
