/*
 * Shows the dates and meal type of one season row, then a price line for each of three room kinds
 * and a link for children. The room kinds are laid out as a small table of data, and one loop
 * turns it into TourHotelSeasonPriceItem rows. A press reports the room kind; TourHotelSeasons,
 * the parent, adds the row it belongs to.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { DATE_FORMATS, formatDateRange } from '@/components/dates';
import { MealTypeBadge } from '@/components/hotel/meal-type-badge';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { TourFacility, TourSeason } from '@/core/records/tour';

import type { RoomKind } from '../../logic/room-kinds';

import { TourHotelSeasonPriceItem } from './tour-hotel-season-price-item';

interface TourHotelSeasonPricesProps {
  hotel: TourFacility;
  season: TourSeason;
  /**
   * Gets just the room kind, because the parent already knows which season this card shows.
   */
  onSelect: (kind: RoomKind) => void;
  onChildren: () => void;
  /**
   * Beginning of the identifiers below: 'tour-season-0' leads to 'tour-season-0-perPerson' and
   * 'tour-season-0-children'.
   */
  testID: string;
}

/** Prices of one departure, for each kind of guest. */
export function TourHotelSeasonPrices({ hotel, season, onSelect, onChildren, testID }: TourHotelSeasonPricesProps) {
  const { beginDate, endDate, mealTypeDescription } = season;
  // The kind serves three ends: it is the React key, the end of the test identifier and the value
  // given to onSelect. It therefore has to be unique in the list.
  const rooms: {
    kind: RoomKind;
    label: string;
    note?: string;
    /**
     * The order matters, since the loop unpacks by position: price before the discount, price
     * after it, then the lira amount. An entry may be undefined, and TourHotelSeasonPriceItem then
     * decides what to show.
     */
    prices: [price?: number, paid?: number, lira?: number];
  }[] = [
    {
      kind: 'perPerson',
      label: '2 Kişilik Oda ',
      note: '(Kişi başı)',
      prices: [season.perPerson, season.perPersonDiscounted, season.tlPerPersonDiscounted],
    },
    {
      kind: 'singlePrice',
      label: 'Tek Kişilik Oda ',
      prices: [season.singlePrice, season.singlePriceDiscounted, season.tlSinglePriceDiscounted],
    },
    {
      kind: 'extraBed',
      label: 'İlave Yatak ',
      prices: [season.extraBedPrice, season.extraBedPriceDiscounted, season.tlExtraBedPriceDiscounted],
    },
  ];
  // The discount rate belongs to the season and the currency to the hotel, so the three rows share
  // both. A room kind without a price keeps its row and button. Children have no amount here:
  // their link calls onChildren, and it takes a larger touch area because the word is small.
  return (
    <Card style={styles.card}>
      <Text look="note" color={colors.hint}>
        Dönem / Pansiyon
      </Text>
      <Text look="strong">{formatDateRange(beginDate, endDate, DATE_FORMATS.LONG_DATE)}</Text>
      {!!mealTypeDescription && <MealTypeBadge mealType={mealTypeDescription} />}
      {rooms.map(({ kind, label, note, prices: [price, discountedPrice, tlTotalPrice] }) => (
        <View key={kind} style={styles.row}>
          <View style={styles.label}>
            <Text look="detail">{label}</Text>
            {note && <Text look="note">{note}</Text>}
          </View>
          <TourHotelSeasonPriceItem
            price={price}
            discountedPrice={discountedPrice}
            tlTotalPrice={tlTotalPrice}
            discountRate={season.discountRate}
            currency={hotel.currency}
            onSelect={() => onSelect(kind)}
            testID={`${testID}-${kind}`}
          />
        </View>
      ))}
      <View style={styles.row}>
        <Text look="detail" style={styles.label}>
          Çocuk
        </Text>
        <Touchable testID={`${testID}-children`} hitSlop={12} onPress={onChildren}>
          <Text look="strong" color={colors.accent} style={styles.link}>
            Detay
          </Text>
        </Touchable>
      </View>
    </Card>
  );
}

/**
 * The growing label fills the free width, and wrapping lets the offer move to a second line when
 * both don't fit.
 */
const styles = StyleSheet.create({
  card: { gap: 4, padding: 12 },
  // On a narrow screen the price stands below its words.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    rowGap: 4,
    marginTop: 8,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
  label: { flexGrow: 1 },
  link: { textDecorationLine: 'underline' },
});
