/*
 * Lays out a tour in one card of two columns: date, meal type and guest count on the left, the
 * total price on the right. The left side is built from Fact, while the right side hands the
 * prices and the loyalty rules to TourTotal. The card holds no state and offers no choice.
 * PricePanel shows it when the selection contains no hotel.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { DATE_FORMATS, formatDate } from '@/components/dates';
import { MealTypeBadge } from '@/components/hotel/meal-type-badge';
import type { CustomerCounts } from '@/core/records/hotel-search';
import type { TourDetail } from '@/core/records/tour';

import type { LoyaltyRules } from '../hotel-loyalty-point';

import { Fact } from './fact';
import { TourTotal } from './tour-total';

interface DailyTourCardProps extends LoyaltyRules {
  tour: TourDetail;
  customers: CustomerCounts;
}

/** A tour without hotels to choose from. */
export function DailyTourCard({ tour, customers, ...rules }: DailyTourCardProps) {
  // The prices are those of the tour itself, whereas TourHotelCard takes them from the
  // facilityPrice of its hotel.
  const { dateBegin, mealTypeDescription, totalPrice, discountedPrice, discountedPercentage, currency } = tour;
  return (
    <Card style={styles.card}>
      <View style={styles.column}>
        <Fact label="Tarih" value={formatDate(dateBegin, DATE_FORMATS.LONG_DATE)}>
          {!!mealTypeDescription && <MealTypeBadge mealType={mealTypeDescription} />}
        </Fact>
        <Fact label="Kişi Sayısı" value={customers.customersText} />
      </View>
      <View style={[styles.column, styles.price]}>
        <TourTotal
          {...rules}
          price={discountedPrice}
          fullPrice={totalPrice}
          discount={discountedPercentage}
          currency={currency}
          loyaltyPoint={tour.loyaltyPoint}
        />
      </View>
    </Card>
  );
}

/**
 * The columns share the width left after the gap as 1 to 1.2, so 220 points split into 100 and
 * 120.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  column: { flex: 1, gap: 10 },
  price: { flex: 1.2, alignItems: 'flex-end', gap: 4 },
});
