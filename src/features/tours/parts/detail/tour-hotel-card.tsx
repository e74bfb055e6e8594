/*
 * Presents one hotel with its dates, location, guests and total, a button to choose it, and a
 * foldable table of its other prices. Whether it is selected comes from the parent, and pressing
 * the button just reports back through onSelect. The one piece of state kept here is whether the
 * table is open. Prices picked in that table travel up through onPrice and onChildren unchanged.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { DATE_FORMATS, formatDate } from '@/components/dates';
import { MealTypeBadge } from '@/components/hotel/meal-type-badge';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { UnfoldLink } from '@/components/unfold-link';
import type { TourDetail } from '@/core/records/tour';
import { FeaturesSvg } from '@/icons/features-svg';

import type { LoyaltyRules } from '../hotel-loyalty-point';

import { Fact } from './fact';
import { TourHotelSeasons, type TourHotelSeasonsProps } from './tour-hotel-seasons';
import { TourTotal } from './tour-total';

/**
 * Extending TourHotelSeasonsProps keeps hotel, period and the two price callbacks in step with the
 * table they are passed to.
 */
interface TourHotelCardProps extends LoyaltyRules, TourHotelSeasonsProps {
  tour: TourDetail;
  isSelected: boolean;
  onSelect: () => void;
}

/**
 * Value of tourType for which the button speaks of a cabin instead of a hotel.
 */
const SHIP = 3;

/** A hotel of a leg, or a cabin, with the price of its nights for all guests. */
export function TourHotelCard(props: TourHotelCardProps) {
  // The rest goes to TourTotal as loyalty rules, so props meant for the card or its table have to
  // be named here.
  const { tour, hotel, isSelected, onSelect, period, onPrice, onChildren, ...rules } = props;
  // Dates, currency and loyalty points are the tour's, and so the same on the cards of its other
  // hotels.
  const { dateBegin, dateEnd, currency, tourType, loyaltyPoint } = tour;
  const { country, city, district, mealTypeDescription, facilityPrice = {} } = hotel;
  // A hotel without facilityPrice still renders: the texts become empty strings, which keeps
  // trim() below from failing, and the amounts reach TourTotal as undefined.
  const {
    priceText = '',
    nightText = '',
    price,
    discountedPrice,
    discountedPercentage,
    tlDiscountedPrice,
  } = facilityPrice;
  // Kept per card, so several hotels can have their tables open at once.
  const [isOpen, setIsOpen] = useState(false);
  // Number() makes the test work for 3 and '3' alike. Turkish needs no other change in the label:
  // 'Otel Seç' becomes 'Kabin Seç'.
  const kind = Number(tourType) === SHIP ? 'Kabin' : 'Otel';
  // Both days are formatted apart, not as a range, so that the value can break the line after the
  // hyphen in the narrow column.
  const [begins, ends] = [dateBegin, dateEnd].map((day) => formatDate(day, DATE_FORMATS.LONG_DATE));
  // Selection changes the border, the label, the icon and the test identifier together. A selected
  // card has no onPress, so a second press neither clears the choice nor reports it again. The
  // discount is passed as 0 until the hotel is selected, although the discounted price is passed
  // either way. Closing the table unmounts it, so it opens again on the period of the page and not
  // on the one last picked.
  return (
    <Card style={[styles.card, isSelected && styles.selected]}>
      <View style={styles.columns}>
        <View style={styles.facts}>
          <Fact
            label="Tarih"
            value={`${begins} -\n${ends}`}
            testID="tour-detail-date-text"
            valueTestID="tour-detail-date-range"
          >
            {!!mealTypeDescription && <MealTypeBadge mealType={mealTypeDescription} testID="tour-detail-meal-type" />}
            <View testID="tour-detail-location-title" style={styles.place}>
              {[country, city, district].filter(Boolean).map((name, index) => (
                <Text key={index} look="note">
                  {index ? `/${name}` : name}
                </Text>
              ))}
            </View>
          </Fact>
          <Fact
            label="Kişi Sayısı"
            value={priceText}
            testID="tour-detail-person-count-text"
            valueTestID="tour-detail-person-count"
          />
        </View>
        <View style={styles.price}>
          <Text testID="tour-detail-period-text" look="note" color={colors.hint} style={styles.right}>
            {`${priceText.trim()} ${nightText}`}
          </Text>
          <TourTotal
            {...rules}
            price={discountedPrice}
            fullPrice={price}
            discount={isSelected ? discountedPercentage : 0}
            currency={currency}
            lira={tlDiscountedPrice}
            loyaltyPoint={loyaltyPoint}
          />
        </View>
      </View>
      <PillButton
        testID={isSelected ? 'tour-detail-selected-button' : 'tour-detail-select-button'}
        label={`${kind} ${isSelected ? 'Seçildi' : 'Seç'}`}
        aria-selected={isSelected}
        icon={isSelected && <FeaturesSvg icon="check" width={16} height={12} color={colors.white} />}
        onPress={isSelected ? undefined : onSelect}
        style={!isSelected && styles.outlined}
        textStyle={!isSelected && styles.blue}
      />
      <UnfoldLink
        testID="tour-detail-other-options-button"
        labels={['Diğer Seçenekleri Gör', 'Diğer Seçenekleri Gizle']}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && <TourHotelSeasons hotel={hotel} period={period} onPrice={onPrice} onChildren={onChildren} />}
    </Card>
  );
}

/**
 * The selected style stands after the card style in the array, so its border colour wins.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  selected: { borderColor: colors.selected },
  columns: { flexDirection: 'row', gap: 12 },
  facts: { flex: 1, gap: 10 },
  place: { flexDirection: 'row', flexWrap: 'wrap' },
  price: { flex: 1.2, alignItems: 'flex-end', gap: 4 },
  right: { textAlign: 'right' },
  outlined: { borderWidth: 1, borderColor: colors.accent, backgroundColor: colors.white },
  blue: { color: colors.accent },
});
