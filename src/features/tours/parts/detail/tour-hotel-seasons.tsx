/*
 * Lets the user pick a period from a list and shows the season rows of that period as cards. The
 * picked name is local state that starts from the period of the page; the rows are looked up from
 * it on each render. Presses in a card are joined with their row here before they go up. A note
 * about the rate closes the table when the currency is foreign.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { PickerInputTitle } from '@/components/pickers/picker-input-title';
import { Text } from '@/components/text';
import type { TourDateTime, TourFacility, TourSeason } from '@/core/records/tour';
import { FeaturesSvg } from '@/icons/features-svg';

import { isForeign } from '../../logic/currency';
import type { RoomKind } from '../../logic/room-kinds';
import { rateNote } from '../lira-price';

import { TourHotelSeasonPrices } from './tour-hotel-season-prices';

export interface TourHotelSeasonsProps {
  hotel: TourFacility;
  /** Period for which the page was loaded. */
  period: TourDateTime;
  /**
   * The row goes along with the kind because a period can hold several rows.
   */
  onPrice: (kind: RoomKind, row: TourSeason) => void;
  onChildren: (row: TourSeason) => void;
}

/** Prices of a hotel on every departure, a month at a time. */
export function TourHotelSeasons({ hotel, period, onPrice, onChildren }: TourHotelSeasonsProps) {
  const { seasonPrices = [], currency, facilityPrice } = hotel;
  // The initial value is read once, on mounting. A later change of period doesn't move a table
  // that is already open.
  const [picked, setPicked] = useState(period.name);
  // An unknown name falls back to the first period. With an empty list the result is undefined,
  // and no cards are drawn.
  const shown = seasonPrices.find(({ season }) => season === picked) ?? seasonPrices[0];
  // The name is both label and value, so what the picker returns can be compared with season
  // directly.
  const items = seasonPrices.map(({ season = '' }) => ({ label: season, value: season }));
  // Cards are keyed by row id, or by position where the id is missing. The String() call keeps
  // picked a string whatever type the picker returns.
  return (
    <View style={styles.table}>
      <View>
        <Text look="heading">Fiyat Tablosu</Text>
        <Text look="note">{facilityPrice?.priceText}</Text>
      </View>
      <PickerInputTitle
        testID="tour-season-period"
        title="Dönem"
        placeholder="Dönem Seçin"
        items={items}
        selectedItem={{ label: picked, value: picked }}
        onItemChange={({ value }) => setPicked(String(value))}
      />
      {shown?.seasons?.map((row, index) => (
        <TourHotelSeasonPrices
          key={row.id ?? index}
          hotel={hotel}
          season={row}
          onSelect={(kind) => onPrice(kind, row)}
          onChildren={() => onChildren(row)}
          testID={`tour-season-${index}`}
        />
      ))}
      {isForeign(currency) && (
        <View style={styles.note}>
          <FeaturesSvg icon="information" width={13} height={13} color={colors.hint} />
          <Text look="note" color={colors.hint} style={styles.words}>
            {rateNote}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { gap: 12, paddingTop: 16, borderTopWidth: 1, borderTopColor: colors.separator },
  note: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1 },
});
