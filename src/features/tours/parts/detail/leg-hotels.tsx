/*
 * Walks through the legs of a tour and draws a TourHotelCard under the name of each hotel. The
 * cards know nothing of legs, so the callbacks given to them are wrapped here to add the hotel
 * and, for choices and prices, the leg index. The selection itself lives with the owner of the
 * props and comes back through selectedHotels.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text';
import type { LegChoices, TourDateTime, TourDetail, TourFacility, TourSeason } from '@/core/records/tour';

import { nightsTitle } from '../../logic/leg-nights';
import type { RoomKind } from '../../logic/room-kinds';
import type { LoyaltyRules } from '../hotel-loyalty-point';

import { TourHotelCard } from './tour-hotel-card';

export interface LegHotelsProps extends LoyaltyRules {
  tour: TourDetail;
  /** Period for which the page was loaded. */
  period: TourDateTime;
  /**
   * Read by leg index, so its order must follow tour.accommodations. Entries are compared with
   * facilityId as text, which lets 12 match '12'.
   */
  selectedHotels: LegChoices;
  /** Called with the chosen hotel and the index of its leg. */
  onHotel: (leg: number, hotel: TourFacility) => void;
  onPrice: (leg: number, hotel: TourFacility, kind: RoomKind, row: TourSeason) => void;
  onChildren: (hotel: TourFacility, row: TourSeason) => void;
  /** Called with the height of the first hotel. */
  onHotelHeight: (height: number) => void;
}

/** Hotels of each leg, one of which is chosen. */
export function LegHotels(props: LegHotelsProps) {
  // What remains in rules goes through TourHotelCard to TourTotal, so a new prop that isn't meant
  // for them must be taken out here.
  const { tour, period, selectedHotels, onHotel, onPrice, onChildren, onHotelHeight, ...rules } = props;
  const legs = tour.accommodations ?? [];
  return legs.map((leg, index) => {
    // A single leg needs no heading to tell it from others, and the empty string hides it.
    const nights = legs.length > 1 ? nightsTitle(leg) : '';
    // Index and position add up to 0 just for the first hotel of the first leg, so one card
    // reports its height. It reports again whenever its layout changes, for instance when its
    // price table unfolds.
    return (
      <Fragment key={leg.routeId ?? index}>
        {!!nights && (
          <Text role="heading" look="heading" style={styles.nights}>
            {nights}
          </Text>
        )}
        {leg.facilities?.map((hotel, position) => (
          <View
            key={hotel.facilityId ?? position}
            onLayout={
              index + position === 0 ? ({ nativeEvent }) => onHotelHeight(nativeEvent.layout.height) : undefined
            }
            style={styles.hotel}
          >
            <Text testID="tour-detail-hotel-card-title" look="strong">
              {hotel.facilityName || ' '}
            </Text>
            <TourHotelCard
              {...rules}
              tour={tour}
              hotel={hotel}
              period={period}
              isSelected={String(hotel.facilityId) === String(selectedHotels[index])}
              onSelect={() => onHotel(index, hotel)}
              onPrice={(kind, row) => onPrice(index, hotel, kind, row)}
              onChildren={(row) => onChildren(hotel, row)}
            />
          </View>
        ))}
      </Fragment>
    );
  });
}

const styles = StyleSheet.create({ nights: { marginTop: 8 }, hotel: { gap: 8 } });
