/*
 * Shows the date range, meal type and guest count of a tour in a single card, with no amount
 * anywhere. PricePanel puts it above the call-me button when the tour lacks prices or can't be
 * booked.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { DATE_FORMATS, formatDateRange } from '@/components/dates';
import { MealTypeBadge } from '@/components/hotel/meal-type-badge';

import { Fact } from './fact';

/**
 * Plain fields instead of the whole tour keep prices out of reach of this card.
 */
interface NoShowBookingTourProps {
  dateBegin?: string;
  dateEnd?: string;
  mealTypeDescription?: string;
  customersText: string;
}

/** A tour that can't be booked online, without its price. */
export function NoShowBookingTour({ dateBegin, dateEnd, mealTypeDescription, customersText }: NoShowBookingTourProps) {
  return (
    <Card style={styles.card}>
      <View style={styles.dates}>
        <Fact label="Tarih" value={formatDateRange(dateBegin, dateEnd, DATE_FORMATS.LONG_DATE)}>
          {!!mealTypeDescription && <MealTypeBadge mealType={mealTypeDescription} />}
        </Fact>
      </View>
      <View style={styles.guests}>
        <Fact label="Kişi Sayısı" value={customersText} />
      </View>
    </Card>
  );
}

/**
 * The guest column keeps at least 80 points, and the dates take up the remaining width.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  dates: { flex: 3 },
  guests: { flexShrink: 1, minWidth: 80 },
});
