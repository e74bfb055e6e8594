/*
 * Lays out one price of a room from top to bottom: meals and rooms left, calendar button, terms,
 * badges, total, campaigns and the final button. The raw price goes through roomPriceRow once, and
 * the result feeds the count of rooms left, the total and the campaigns. The remaining parts read
 * the raw price themselves. Presses end in the shared actions.
 */
import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { HotelRoom, RoomPrice } from '@/core/records/hotel-page';
import { FeaturesSvg } from '@/icons/features-svg';

import { pricedGuests, roomPriceRow } from '../../logic/room-price';
import type { RoomSurroundings } from '../../logic/room-surroundings';

import { CampaignLines } from './campaign-lines';
import { PriceBadges } from './price-badges';
import { PriceExtras } from './price-extras';
import { PriceTotal } from './price-total';
import { RoomCardActions } from './room-card-actions';
import { RoomsLeft } from './rooms-left';

interface PriceRowProps extends RoomSurroundings {
  room: HotelRoom;
  roomPrice: RoomPrice;
  testID: string;
}

/** One price of a room: meals, terms, total and button. */
export function PriceRow({ room, roomPrice, testID, ...around }: PriceRowProps) {
  const { isPremium, textColor, cardLineColor, roomAvailableBgColor, roomAvailableTextColor } = useHotelTheme();
  // The surroundings stay whole in around as well, because PriceBadges gets them all.
  const { customersText, transport, actions } = around;
  const row = roomPriceRow(roomPrice, transport);
  // The actions are shared by all rooms, so the room and price are bound to them here: the
  // calendar gets the room, the instalments the price, and a reservation both. The call back needs
  // neither and is passed as it is. The total needs both showPrice and a price, while campaigns
  // and the button don't depend on it.
  return (
    <View testID={`${testID}-price`} style={styles.row}>
      <View style={styles.caption}>
        <Text fontFamily="semibold" fontSize={15} color={textColor} style={styles.concept}>
          {roomPrice.concept}
        </Text>
        {row.roomsLeft && <RoomsLeft count={row.roomsLeft} />}
      </View>
      <Touchable
        testID={`${testID}-calendar`}
        hitSlop={4}
        onPress={() => actions.onCalendar(room)}
        style={[styles.calendar, { backgroundColor: roomAvailableBgColor }]}
      >
        <FeaturesSvg icon={isPremium ? 'calendar-white' : 'calendar'} width={14} height={14} />
        <Text look="caption" color={roomAvailableTextColor}>
          Oda Müsaitlik Takvimi
        </Text>
      </Touchable>
      <PriceExtras roomPrice={roomPrice} testID={testID} />
      <View style={styles.badges}>
        <PriceBadges {...around} roomPrice={roomPrice} testID={testID} />
      </View>
      <View style={[styles.rule, { backgroundColor: cardLineColor }]} />
      {roomPrice.showPrice && row.price && (
        <PriceTotal
          {...row}
          guests={pricedGuests(roomPrice, customersText)}
          onInstallments={() => actions.onInstallments(roomPrice)}
          testID={testID}
        />
      )}
      <CampaignLines lines={row.campaigns} />
      <RoomCardActions
        roomPrice={roomPrice}
        onReserve={() => actions.onReserve(room, roomPrice)}
        onCallBack={actions.onCallBack}
        testID={testID}
      />
    </View>
  );
}

/**
 * The gap applies to each direct child, including the single campaign lines, as CampaignLines has
 * no container. The rule has no content, so its height and background are what makes it visible.
 */
const styles = StyleSheet.create({
  row: { gap: 12 },
  caption: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  concept: { flexShrink: 1 },
  calendar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 36,
    borderRadius: 8,
  },
  badges: { gap: 8 },
  rule: { height: 1 },
});
