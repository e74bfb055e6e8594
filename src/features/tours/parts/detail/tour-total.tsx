import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { formatPriceWithDecimal } from '@/core/helpers/price';

import { Discount } from '../discount';
import { HotelLoyaltyPoint, type LoyaltyRules } from '../hotel-loyalty-point';

interface TourTotalProps extends LoyaltyRules {
  price?: number;
  /** Price before the discount. */
  fullPrice?: number;
  /** Discount in per cent. Small ones aren't shown. */
  discount?: number;
  currency?: string;
  loyaltyPoint?: number;
  /** Shown right below the price. */
  children?: React.ReactNode;
}

const LEAST_DISCOUNT = 2;

/** Total for all guests, and the points that it earns. */
export function TourTotal(props: TourTotalProps) {
  const { price, fullPrice, discount = 0, currency, loyaltyPoint, children, ...rules } = props;
  return (
    <>
      <Text testID="tour-detail-total-price-text" look="caption">
        Toplam Tur Fiyatı
      </Text>
      {discount >= LEAST_DISCOUNT && (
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
      {children}
      <HotelLoyaltyPoint {...rules} loyaltyPoint={loyaltyPoint} testID="tour-detail-loyalty-point" />
    </>
  );
}
