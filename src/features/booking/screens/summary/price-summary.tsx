/*
 * Shows what the open booking costs, folded to the amount due or unfolded into its parts. Amounts,
 * booking type, coupon and payment status come from the store, and the price helpers turn them
 * into rows before and after the discounts. The step and the two callbacks decide what can be done
 * here: enter a code, remove a discount or just read.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { ReservationDiscount } from '@/core/records/reservation';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectReservationCouponCode,
  selectReservationPaymentStatus,
  selectReservationPriceSummary,
  selectReservationType,
} from '@/core/store/reservation';
import { Drawing } from '@/icons/drawing';
import { FeaturesSvg } from '@/icons/features-svg';

import { listPrices, writeDue } from '../../logic/price-rows';
import type { CheckoutStepId } from '../../parts/summary/checkout-header';
import { DiscountCode } from '../../parts/summary/discount-code';
import { Amounts, DiscountLines, PriceLine } from '../../parts/summary/price-lines';

/**
 * Leaving out a callback is how a page switches off what it stands for; there is no separate flag.
 */
interface PriceSummaryProps {
  step: CheckoutStepId;
  /** Applies a typed discount code; without it there is no field for one. */
  onApplyCode?: (code: string) => void;
  /** Removes a discount where the server allows it; without it none can be removed. */
  onRemoveDiscount?: (id: ReservationDiscount['id']) => void;
}

/** Price of the open booking. A press unfolds its parts. */
export function PriceSummary({ step, onApplyCode, onRemoveDiscount }: PriceSummaryProps) {
  const theme = useHotelTheme();
  const summary = useAppSelector(selectReservationPriceSummary);
  // Passed to `listPrices`, as is the payment step, so the choice of rows is made there and not in
  // the markup.
  const isTour = useAppSelector(selectReservationType) === 'tour';
  const couponCode = useAppSelector(selectReservationCouponCode);
  // Undefined as long as there is no payment status, which counts as not paid.
  const isPaid = useAppSelector(selectReservationPaymentStatus)?.success;
  // Local to this component, so the summary starts folded each time it is mounted.
  const [isOpen, setIsOpen] = useState(false);
  // Comes after all hooks, because a payment can succeed while this is mounted and React doesn't
  // allow fewer hooks than in the render before.
  if (isPaid) return null;

  // The rows come in two groups because the discounts are drawn between them by a component of
  // their own. While folded, `writeDue` supplies the single amount in the header; once unfolded,
  // that amount gives way to the rows.
  const { before, after } = listPrices(summary, { isTour, isPaymentStep: step === 2 });
  return (
    <View style={[styles.block, { backgroundColor: theme.priceBackGroundFirst, borderColor: theme.cardLineColor }]}>
      {onApplyCode && <DiscountCode applied={couponCode} onApply={onApplyCode} />}
      <View testID="price-summary-container" style={[styles.summary, { backgroundColor: theme.priceBackGround }]}>
        <Touchable
          testID="price-summary-header"
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.header}
        >
          <View style={styles.heading}>
            <Text testID="price-summary-title" look="heading" color={theme.priceSummary}>
              Fiyat Özeti
            </Text>
            <Text testID="price-summary-title-desc" fontFamily="regular" fontSize={11} color={theme.priceLabel}>
              Fiyatlara konaklama vergisi dahildir.
            </Text>
          </View>
          {!isOpen && <Amounts testID="price-summary-due" {...writeDue(summary)} isLarge />}
          <Drawing name={isOpen ? 'chevron-up' : 'chevron-down'} width={14} color={theme.priceSummary} />
        </Touchable>
        {isOpen && before.map((row) => <PriceLine key={row.id} {...row} />)}
        {isOpen && <DiscountLines summary={summary} onRemove={onRemoveDiscount} />}
        {isOpen && after.map((row) => <PriceLine key={row.id} {...row} />)}
      </View>
      {step === 1 && theme.isPremium && (
        <View style={styles.premiumTab}>
          <FeaturesSvg icon="premium" />
        </View>
      )}
    </View>
  );
}

/**
 * `premiumTab` is taken out of the flow and stands 10 above the top edge of the block, so showing
 * it at step 1 moves nothing else. The minimum height of the header keeps it from shrinking below
 * 72 when the amount disappears on unfolding.
 */
const styles = StyleSheet.create({
  block: { borderWidth: 1, borderRadius: 8 },
  summary: { paddingHorizontal: 16, borderRadius: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 72, paddingVertical: 12 },
  heading: { flex: 1 },
  premiumTab: {
    position: 'absolute',
    top: -10,
    right: 12,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: colors.premiumGround,
  },
});
