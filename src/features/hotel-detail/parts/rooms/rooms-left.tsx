/*
 * Draws a small tinted pill with a timer icon that says how many rooms are left.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

/**
 * A count of 3 reads "Son 3 Oda". The number is not checked here, so 0 would be printed as well;
 * RoomDetailCard leaves the pill out in that case.
 */
export function RoomsLeft({ count }: { count: number }) {
  const { redBoxText } = useHotelTheme();
  return (
    <View style={styles.pill}>
      <FeaturesSvg icon="fill-timer" color={redBoxText} />
      <Text fontFamily="semibold" fontSize={11} color={redBoxText}>
        {`Son ${count} Oda`}
      </Text>
    </View>
  );
}

/**
 * alignSelf keeps the pill at its own size where a parent would stretch it.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: colors.errorTint,
  },
});
