/*
 * Draws one price of a room as a bordered card. The raw price goes through roomPriceRow together
 * with the transport, and the amounts, discount, campaigns and rooms left are read from that
 * result, while the guests, the meal badge, the buttons and the insurance chip use the raw price.
 * Reserving and calling back are only passed down to the buttons.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { MealTypeBadge } from '@/components/hotel/meal-type-badge';
import { PriceBadge } from '@/components/hotel/price-badge';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { getResponsiveFontSize, isTablet } from '@/core/helpers/size';
import type { RoomPrice, TransportLegs } from '@/core/records/hotel-page';

import { roomPriceRow } from '../../logic/room-price';

import { CampaignLines } from './campaign-lines';
import { InsuranceChip } from './insurance-chip';
import { RoomCardActions } from './room-card-actions';
import { RoomsLeft } from './rooms-left';

/**
 * One card stands for one price, so testID has to differ between prices shown together: every id
 * inside is built from it.
 */
interface RoomDetailCardProps {
  roomPrice: RoomPrice;
  /** Guests of the search, for prices without guests of their own. */
  customersText: string;
  /**
   * Shown only next to the price's own adult count. The fallback text is printed as it comes,
   * without the nights.
   */
  nights: number;
  /**
   * Enters the card only through roomPriceRow, so a change of transport can alter the amounts
   * without a new roomPrice.
   */
  transport: TransportLegs;
  onReserve: () => void;
  onCallBack: () => void;
  testID: string;
}

/**
 * For adult 2 and nights 5 the first line reads "2 Yetişkin 5 Gece". A missing or zero adult count
 * gives customersText instead.
 */
export function RoomDetailCard(props: RoomDetailCardProps) {
  const { roomPrice, customersText, nights, transport, testID } = props;
  const theme = useHotelTheme();
  const { adult, concept, handicap, action } = roomPrice;
  // Computed anew on each render, so nothing has to be refreshed when the price or the transport
  // changes.
  const row = roomPriceRow(roomPrice, transport);
  // Either sign is enough to hide. The whole amounts block goes with it: total, old price, best
  // price badge, rooms left and discount. Campaigns, buttons and insurance chip stay, and the
  // buttons receive the full roomPrice to make their own choice.
  const isPriceHidden = handicap?.code === 'stop' || action === 'hideprice';
  return (
    <View
      testID={`${testID}-price`}
      style={[styles.card, { backgroundColor: theme.backgroundColor, borderColor: theme.cardLineColor }]}
    >
      <Text fontSize={getResponsiveFontSize(12, 16)} color={theme.textColor}>
        {adult ? `${adult} Yetişkin ${nights} Gece` : customersText}
      </Text>
      <View style={styles.row}>
        {!!concept && (
          <View style={styles.board}>
            <MealTypeBadge mealType={concept} color={theme.isPremium ? colors.separator : theme.overviewBgColor} />
          </View>
        )}
        {!isPriceHidden && row.price && (
          <View testID={`${testID}-total`} style={styles.amounts}>
            <Text look="label" color={theme.textColor}>
              Toplam Fiyat
            </Text>
            {!!row.oldPrice && (
              <Text look="body" color={theme.posterPriceText} style={styles.old}>
                {row.oldPrice}
              </Text>
            )}
            <Text
              fontFamily="bold"
              fontSize={getResponsiveFontSize(18, 24)}
              color={theme.priceColor}
              style={styles.price}
            >
              {row.price}
            </Text>
            <View style={styles.badges}>
              {roomPrice.bestPrice && (
                <PriceBadge type="bestPrice" isTablet={isTablet()} testID={`${testID}-best-price`} />
              )}
              {!!row.roomsLeft && <RoomsLeft count={row.roomsLeft} />}
            </View>
            {!!row.discount && (
              <Text look="label" color={colors.white} style={styles.discount}>
                {`%${row.discount} İndirim`}
              </Text>
            )}
          </View>
        )}
      </View>
      <CampaignLines lines={row.campaigns} />
      <RoomCardActions
        roomPrice={roomPrice}
        onReserve={props.onReserve}
        onCallBack={props.onCallBack}
        testID={testID}
      />
      <InsuranceChip roomPrice={roomPrice} backgroundColor={theme.roomAvailableBgColor} testID={testID} />
    </View>
  );
}

/**
 * The amounts take the free width and keep at least 120, while the meal badge may shrink, so a
 * long meal name gives way before the price does. The discount needs overflow hidden for its
 * rounded corners to clip the background on iOS.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 12 },
  board: { flexShrink: 1 },
  amounts: { flex: 1, minWidth: 120, alignItems: 'flex-end', gap: 4 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 6 },
  old: { textDecorationLine: 'line-through' },
  price: { textAlign: 'right' },
  discount: {
    width: 88,
    paddingVertical: 3,
    borderRadius: 12,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: colors.offer,
  },
});
