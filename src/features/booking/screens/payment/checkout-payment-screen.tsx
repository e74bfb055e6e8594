import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { HotelLook, useHotelTheme } from '@/components/hotel-look';
import { InnerLoaderAbsolute } from '@/components/inner-loader';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import type { HotelStackRoutes, ScreenProps } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store/hooks';
import { selectReservationType } from '@/core/store/reservation';

import { applyDiscountCode, removeDiscount } from '../../actions/discounts';
import { completePayment, useUnheardNotice } from '../../actions/payment/payment';
import { useContracts } from '../../actions/payment/use-contracts';
import { usePaymentStep } from '../../actions/payment/use-payment-step';
import { PaymentConsents } from '../../parts/payment/payment-consents';
import { CheckoutHeader } from '../../parts/summary/checkout-header';
import { CampaignSwiper } from '../summary/campaign-swiper';
import { HotelCheckoutInfo } from '../summary/hotel-checkout-info';
import { PriceSummary } from '../summary/price-summary';
import { ReservationCountdown2 } from '../summary/reservation-countdown2';
import { TourCheckoutInfo } from '../summary/tour-checkout-info';

import { PaymentMethods } from './payment-methods';
import { UseZVClubPoint } from './use-zv-club-point';

type Props = ScreenProps<HotelStackRoutes, 'CheckoutPayment'>;

/** The second step of a booking: how it is paid. */
export function CheckoutPaymentScreen(props: Props) {
  const isPremium = useAppSelector(selectReservationType) === 'premium-hotel';
  return (
    <HotelLook isPremium={isPremium}>
      <PaymentStep {...props} />
    </HotelLook>
  );
}

function PaymentStep({ route }: Props) {
  const { isLoading } = usePaymentStep();
  const isTour = useAppSelector(selectReservationType) === 'tour';
  // The rest of the page is drawn, hidden, while the payment methods load.
  const [isPrepared, setIsPrepared] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsPrepared(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return (
    <Screen header={<CheckoutHeader currentStep={2} />}>
      {isLoading && <InnerLoaderAbsolute />}
      {(isPrepared || !isLoading) && (
        <View style={isLoading ? styles.unseen : styles.step}>
          <ReservationCountdown2 screenName="payment" />
          {isTour ? <TourCheckoutInfo step={2} /> : <HotelCheckoutInfo step={2} />}
          <CampaignSwiper />
          {!isLoading && <PaymentMethods />}
          <UseZVClubPoint />
          <PriceSummary step={2} onApplyCode={applyDiscountCode} onRemoveDiscount={removeDiscount} />
          <CompletePayment roomId={route.params.roomId} />
        </View>
      )}
    </Screen>
  );
}

function CompletePayment({ roomId }: { roomId: string | number }) {
  const { checkoutButton } = useHotelTheme();
  const contracts = useContracts();
  const notice = useUnheardNotice();
  const [wantsNews, setWantsNews] = useState(false);
  const [hasAcceptedTerms, setHasAcceptedTerms] = useState(false);

  return (
    <>
      <PaymentConsents
        wantsNews={wantsNews}
        onWantsNews={setWantsNews}
        hasAcceptedTerms={hasAcceptedTerms}
        onAcceptTerms={setHasAcceptedTerms}
        {...contracts}
      />
      {!!notice && (
        <View role="alert" style={styles.notice}>
          <Text testID="checkout-payment-unanswered" look="detail" color={colors.notice}>
            {notice}
          </Text>
        </View>
      )}
      <PillButton
        testID="checkout-payment-complete-button"
        label="Rezervasyonu Tamamla"
        color={checkoutButton}
        onPress={() => completePayment({ roomId, hasAcceptedTerms, isNewsletterMember: wantsNews })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  step: { gap: 20, paddingTop: 16 },
  unseen: { display: 'none' },
  notice: { padding: 12, borderRadius: 8, backgroundColor: colors.noticeTint },
});
