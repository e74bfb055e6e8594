/*
 * Decides which price blocks a tour gets and which button ends them. A tour that has prices and is
 * bookable shows its hotels, or a daily card when none is chosen, then the chosen total and the
 * reservation button. Any other tour shows a card without prices and a button to ask for a call.
 * The panel keeps no state: selection and callbacks pass through it to LegHotels.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import type { CustomerCounts } from '@/core/records/hotel-search';

import { hasPrices, isBookable } from '../../logic/page-sections';

import { AdditionalServices } from './additional-services';
import { ChosenTotal } from './chosen-total';
import { DailyTourCard } from './daily-tour-card';
import { LegHotels, type LegHotelsProps } from './leg-hotels';
import { NoShowBookingTour } from './no-show-booking-tour';

interface PricePanelProps extends LegHotelsProps {
  customers: CustomerCounts;
  onReserve: () => void;
  onCallMe: () => void;
}

/** Prices of the tour by hotel, and the button to book it. */
export function PricePanel({ customers, onReserve, onCallMe, ...hotels }: PricePanelProps) {
  // The props of LegHotels stay together in hotels and are spread on below, so these four are just
  // read here, not removed.
  const { tour, selectedHotels, maximum, isClubMember } = hotels;
  // Both conditions must hold. A tour with prices that isn't bookable still gets the additional
  // services, but with the call-me button.
  const isSold = hasPrices(tour) && isBookable(tour);
  // A null entry stands for a leg without a chosen hotel: [] and [null, null] give false, [null,
  // 12] gives true.
  const hasHotels = selectedHotels.some((hotel) => hotel !== null);
  // The title also needs an entry in selectedHotels, so a tour with an empty selection shows its
  // daily card without the heading.
  return (
    <View style={styles.section}>
      {hasPrices(tour) && selectedHotels.length > 0 && (
        <Text testID="tour-detail-prices-text" role="heading" look="title">
          Fiyatlar
        </Text>
      )}
      <View testID="tour-detail-hotel-card-container" style={styles.panel}>
        {isSold && <LegHotels {...hotels} />}
        {isSold && !hasHotels && (
          <DailyTourCard tour={tour} customers={customers} maximum={maximum} isClubMember={isClubMember} />
        )}
        {isSold ? (
          <>
            <ChosenTotal tour={tour} selectedHotels={selectedHotels} />
            <PillButton
              testID="tour-detail-make-reservation"
              label="Rezervasyon Yap"
              color={colors.accent}
              onPress={onReserve}
            />
          </>
        ) : (
          <>
            <NoShowBookingTour
              dateBegin={tour.dateBegin}
              dateEnd={tour.dateEnd}
              mealTypeDescription={tour.mealTypeDescription}
              customersText={customers.customersText}
            />
            <PillButton
              testID="tour-detail-call-me"
              label="Biz Sizi Arayalım"
              color={colors.white}
              onPress={onCallMe}
              style={styles.outlined}
              textStyle={styles.blue}
            />
          </>
        )}
        {hasPrices(tour) && <AdditionalServices tour={tour} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16, padding: 16 },
  panel: { gap: 16 },
  outlined: { borderWidth: 1, borderColor: colors.accent },
  blue: { color: colors.accent },
});
