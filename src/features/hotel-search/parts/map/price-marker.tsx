import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { formatPrice } from '@/core/helpers/price';
import { Drawing } from '@/icons/drawing';

/** A pin with the hotel's price. Its lower end marks the hotel. */
export function PriceMarker({ price, isSelected }: { price?: number; isSelected: boolean }) {
  return (
    <View style={styles.marker}>
      <View style={[styles.label, isSelected && styles.selected]}>
        <Text look="label" color={isSelected ? colors.white : colors.accent}>
          {formatPrice(price)}
        </Text>
      </View>
      <Drawing name={isSelected ? 'BlueIcon' : 'MarkIcon'} height={22} />
    </View>
  );
}

const styles = StyleSheet.create({
  marker: { alignItems: 'center' },
  label: {
    marginBottom: 2,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.accent,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  selected: { backgroundColor: colors.accent },
});
