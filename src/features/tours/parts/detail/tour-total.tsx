/*
 * Stacks the price block of a tour's page: caption, old price with its discount badge, price, lira
 * amount and club points. The discount decides two things, whether the old price appears and
 * whether the lira amount carries its exchange rate note.
 */
import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { formatPriceWithDecimal } from '@/core/helpers/price';

import { Discount } from '../discount';
import { HotelLoyaltyPoint, type LoyaltyRules } from '../hotel-loyalty-point';
import { LiraPrice } from '../lira-price';

interface TourTotalProps extends LoyaltyRules {
  price?: number;
  /** Price before the discount. */
  fullPrice?: number;
  /** Discount in per cent. Small ones aren't shown. */
  discount?: number;
  currency?: string;
  /** The price in lira. Only shown beside another currency. */
  lira?: number;
  loyaltyPoint?: number;
}

/**
 * Compared with the rate before rounding: 1.6 stays hidden although it would round to 2, while 2.4
 * is shown as 2.
 */
const LEAST_DISCOUNT = 2;

/** Total for all guests, and the points that it earns. */
export function TourTotal(props: TourTotalProps) {
  // What remains in rules are the loyalty limits and the membership, passed on untouched to the
  // points banner.
  const { price, fullPrice, discount = 0, currency, lira, loyaltyPoint, ...rules } = props;
  // Also switches off the note beside the lira amount, so the badge and the note don't appear
  // together.
  const isDiscounted = discount >= LEAST_DISCOUNT;
  return (
    <>
      <Text testID="tour-detail-total-price-text" look="caption">
        Toplam Tur Fiyatı
      </Text>
      {isDiscounted && (
        <Discount
          rate={Math.round(discount)}
          price={formatPriceWithDecimal(fullPrice, currency)}
          testID="tour-detail-percentage-view"
          priceTestID="tour-detail-old-price"
        />
      )}
      <Text testID="tour-detail-price" fontFamily="bold" fontSize={18} color={colors.offer}>
        {formatPriceWithDecimal(price, currency)}
      </Text>
      {lira !== undefined && (
        <LiraPrice
          currency={currency}
          amount={lira}
          format={formatPriceWithDecimal}
          hasNote={!isDiscounted}
          testID="tour-list-card-price"
        />
      )}
      <HotelLoyaltyPoint {...rules} loyaltyPoint={loyaltyPoint} testID="tour-detail-loyalty-point" />
    </>
  );
}
