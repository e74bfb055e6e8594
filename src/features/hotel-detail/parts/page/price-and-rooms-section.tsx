/*
 * Draws a bar with a starting price on one side and a button that leads to the rooms on the other.
 * The first price of the given room goes through roomPriceRow together with the transport legs,
 * and the result decides which of price, old price and discount badge appear. A press on the
 * button is passed on through onShowRooms, so the parent decides what happens next.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { getSmallScreenSize } from '@/components/size-classes';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize, getResponsiveSpacing } from '@/core/helpers/size';
import type { HotelRoom, TransportLegs } from '@/core/records/hotel-page';

import { roomPriceRow } from '../../logic/room-price';

interface PriceAndRoomsSectionProps {
  /** The room whose first price is the lowest on the page. */
  room?: HotelRoom;
  transport: TransportLegs;
  onShowRooms: () => void;
}

export function PriceAndRoomsSection({ room, transport, onShowRooms }: PriceAndRoomsSectionProps) {
  // Has to stay above the early return: React expects the same hooks in each render, and the room
  // may be missing in one render and there in the next.
  const theme = useHotelTheme();
  // Without a room the button goes too. With a room that yields no price, the button stays by
  // itself.
  if (!room) return null;
  const { price, oldPrice, discount } = roomPriceRow(room.prices?.[0] ?? { price: 0 }, transport);
  // The double negation turns 0 or an empty string into false, which draws nothing. React Native
  // raises an error for a bare number outside a Text.
  return (
    <View style={[styles.bar, { backgroundColor: theme.boxBackgroundColor, borderTopColor: theme.borderTopColor }]}>
      {!!price && (
        <View testID="hotel-detail-starting-price" style={styles.price}>
          <View style={styles.row}>
            <Text fontSize={labelSize} color={theme.priceLabelTextColor}>
              Başlangıç Fiyatı
            </Text>
            {!!discount && (
              <Text
                fontFamily="semibold"
                fontSize={10}
                color={colors.white}
                style={[styles.badge, { backgroundColor: theme.finalPriceColor }]}
              >
                {`%${discount} indirim`}
              </Text>
            )}
          </View>
          <View style={styles.row}>
            {!!oldPrice && (
              <Text
                fontFamily="regular"
                fontSize={getSmallScreenSize(14, 12)}
                color={theme.oldPriceTextColor}
                style={styles.old}
              >
                {oldPrice}
              </Text>
            )}
            <Text fontFamily="bold" fontSize={priceSize} color={theme.finalPriceColor}>
              {price}
            </Text>
          </View>
        </View>
      )}
      <Touchable
        testID="overview-show-rooms-button"
        onPress={onShowRooms}
        style={[styles.button, { backgroundColor: theme.searchButtonBackground }]}
      >
        <Text look="strong" color={theme.showRoomsButton}>
          Odaları Gör
        </Text>
      </Touchable>
    </View>
  );
}

const labelSize = getResponsiveFontSize(12, 16);
const priceSize = getResponsiveFontSize(20, 24);

/**
 * The automatic left margin keeps the button at the right edge when there is no price block, as
 * space-between would put a lone child at the start.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: getResponsiveSpacing(10, 16),
    paddingHorizontal: getResponsiveSpacing(16, 24),
    borderTopWidth: 1,
  },
  price: { flexShrink: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  badge: {
    paddingVertical: 1,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
  },
  old: { textDecorationLine: 'line-through' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    marginLeft: 'auto',
    paddingHorizontal: getSmallScreenSize(getResponsiveSpacing(20, 32), 12),
    borderRadius: 22,
  },
});
