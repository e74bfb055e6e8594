import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { Card } from '@/components/card';
import { emptyCard, validateCardData } from '@/components/card/card-form';
import { colors } from '@/components/colors';
import { useForm } from '@/components/fields/use-form';
import { InnerLoader } from '@/components/inner-loader';
import { MainButton } from '@/components/main-button';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import { selectFares, selectFlightLoading, selectFlightState, selectTotalFlightPrice } from '@/core/store/flight';
import { writePassengers } from '@/core/store/flight-passenger';
import { useAppSelector } from '@/core/store/hooks';

import { isSearchOver } from '../../actions/fares';
import { asksFirst, pressPayment, useUnheardNotice } from '../../actions/payment/flight-payment';
import { preparePayment } from '../../actions/payment/prepare-payment';
import { useCardOffer } from '../../actions/payment/use-card-offer';
import { useFlightCheckout } from '../../actions/payment/use-flight-checkout';
import { useFormValidation } from '../../actions/payment/use-form-validation';
import { getChosenTrip, type ChosenTrip } from '../../logic/choice';
import { writeAirport } from '../../logic/flight-info';
import { getPlanPrice } from '../../logic/payment/card-plans';
import { HorizontalSeparator } from '../../parts/horizontal-separator';
import { AgreementCheckbox } from '../../parts/payment/agreement-checkbox';
import { CreditCardForm } from '../../parts/payment/credit-card-form';
import { FlightPriceSummary } from '../../parts/payment/flight-price-summary';
import { FlightSummary } from '../../parts/payment/flight-summary';
import { ProgressHeader } from '../../parts/payment/progress-header';

import { CountdownTimer } from './countdown-timer';
import { PassengerFormList } from './passenger-form-list';

/** Checkout of the chosen flights: passengers and card. */
export function FlightPaymentScreen() {
  const { closeByPress } = useCloseScreen();
  // The choice may be given up while the page closes.
  const [trip] = useState(getChosenTrip(useAppSelector(selectFlightState)));
  const header = <ProgressHeader currentStep={1} onBackPress={() => closeByPress()} />;
  return trip ? <Checkout header={header} trip={trip} /> : <Screen header={header} />;
}

function Checkout({ header, trip }: { header: ReactNode; trip: ChosenTrip }) {
  const { name, criteria } = trip;
  const page = useRef<ScrollView>(null);
  const { expire } = useFlightCheckout(name);
  const fares = useAppSelector(selectFares);
  const isLoading = useAppSelector(selectFlightLoading);
  const total = useAppSelector(selectTotalFlightPrice);
  const offer = useCardOffer(total);
  const card = useForm(emptyCard, validateCardData, { errorsShow: 'asChecked' });
  const [hasAgreed, setHasAgreed] = useState(false);
  const { passengers, validateAll } = useFormValidation(card, hasAgreed);
  const notice = useUnheardNotice();
  const { plan } = offer;
  const price = plan ? getPlanPrice(plan) : (total ?? undefined);

  function pay() {
    const filledIn = asksFirst() ? [] : validateAll();
    pressPayment({
      isFilledIn: !!filledIn,
      showMissing: () => page.current?.scrollTo({ y: 0 }),
      price,
      prepare: () =>
        preparePayment({ trip: name, card: card.values, passengers: filledIn ?? [], findOffer: offer.complete }),
    });
  }

  return (
    <Screen header={header} scrollRef={page} backgroundColor={colors.ground} contentStyle={styles.page}>
      <PassengerFormList counts={criteria.passengers} forms={passengers} />
      <Card>
        <CreditCardForm
          form={card}
          onNumberChange={offer.typeNumber}
          installmentData={offer.plans}
          selectedPlan={plan}
          onSelectPlan={({ BankInstallmentId }) => offer.choosePlan(BankInstallmentId)}
          loading={offer.isChecking}
        />
      </Card>
      <CountdownTimer isOver={isSearchOver} onTimeUp={expire} />
      <Card style={styles.summary}>
        <Text testID="flight-payment-route" role="heading" look="title">
          {[criteria.departure, criteria.arrival].map(writeAirport).join(' - ')}
        </Text>
        <HorizontalSeparator />
        <FlightSummary trip={trip} passengers={writePassengers(criteria.passengers)} />
        <HorizontalSeparator />
        {fares && price !== undefined ? (
          <FlightPriceSummary
            fareList={fares.FareList}
            totalPrice={price}
            installmentCount={plan?.InstallmentCount}
            isRoundTrip={trip.isRoundTrip}
          />
        ) : isLoading ? (
          <InnerLoader />
        ) : (
          <Text look="detail">Güncel fiyat alınamadı. Tekrar denemek için “Ödeme Yap” düğmesine basın.</Text>
        )}
      </Card>
      <AgreementCheckbox testID="flight-consent" isChecked={hasAgreed} onValueChange={setHasAgreed} />
      {!!notice && (
        <View role="alert" style={styles.notice}>
          <Text testID="flight-payment-unanswered" look="detail" color={colors.notice}>
            {notice}
          </Text>
        </View>
      )}
      <MainButton testID="flight-pay-button" label="Ödeme Yap" onPress={pay} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, width: '100%', maxWidth: 640, alignSelf: 'center', paddingTop: 8, paddingHorizontal: 16 },
  summary: { gap: 12 },
  notice: { padding: 12, borderRadius: 8, backgroundColor: colors.noticeTint },
});
