/*
 * Draws the hotel's name with a button for the map beside it. It only displays and reports:
 * presses go out through onMap and the row's measurements through onLayout, and both are handled
 * by the parent.
 */
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize } from '@/core/helpers/size';
import { Drawing } from '@/icons/drawing';

interface HotelNameProps {
  name?: string;
  onMap: () => void;
  /**
   * Measures the whole row, button included, so a name that wraps to more lines reports a greater
   * height.
   */
  onLayout: (event: LayoutChangeEvent) => void;
}

/** Name and region. */
export function HotelName({ name, onMap, onLayout }: HotelNameProps) {
  // The colour called hotelName comes from the theme; the text itself is the name prop.
  const { hotelName, mapBgColor, mapTextColor } = useHotelTheme();
  return (
    <View onLayout={onLayout} style={styles.row}>
      <Text
        testID="hotel-detail-hotel-name"
        role="heading"
        fontFamily="bold"
        fontSize={getResponsiveFontSize(18, 26)}
        color={hotelName}
        style={styles.name}
      >
        {name}
      </Text>
      <Touchable
        testID="hotel-detail-map-button"
        hitSlop={6}
        onPress={onMap}
        style={[styles.map, { backgroundColor: mapBgColor }]}
      >
        <Drawing name="pin" width={12} height={14} color={mapTextColor} />
        <Text fontFamily="semibold" fontSize={11} color={mapTextColor}>
          Haritada Göster
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * Only the name may shrink, so a long one wraps and the button keeps its width. The button is 32
 * high, and its hit slop of 6 above and below makes 44 to touch.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, paddingHorizontal: 16 },
  name: { flexShrink: 1 },
  map: { flexDirection: 'row', alignItems: 'center', gap: 5, height: 32, paddingHorizontal: 12, borderRadius: 16 },
});
