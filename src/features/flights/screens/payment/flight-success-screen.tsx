import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import { store } from '@/core/store';
import {
  selectFares,
  selectFlightState,
  selectPassengerData,
  selectPaymentData,
  selectTicketData,
  selectTotalFlightPrice,
} from '@/core/store/flight';
import { resetCounts, writePassengers } from '@/core/store/flight-passenger';
import { useAppSelector } from '@/core/store/hooks';

import { getChosenTrip } from '../../logic/choice';
import { countPassengers } from '../../logic/payment/passenger-form';
import { HorizontalSeparator } from '../../parts/horizontal-separator';
import { FlightPaymentInfo } from '../../parts/payment/flight-payment-info';
import { FlightPriceSummary } from '../../parts/payment/flight-price-summary';
import { FlightSummary } from '../../parts/payment/flight-summary';
import { PassengerInfo } from '../../parts/payment/passenger-info';
import { PNRInfo } from '../../parts/payment/pnr-info';
import { ProgressHeader } from '../../parts/payment/progress-header';

/** Issued ticket with its payment. */
export function FlightSuccessScreen() {
  const { closeByPress } = useCloseScreen();
  const pnr = useAppSelector(selectTicketData)[0]?.PnrNumber ?? '';
  const passengers = useAppSelector(selectPassengerData) ?? [];
  const payment = useAppSelector(selectPaymentData);
  const trip = getChosenTrip(useAppSelector(selectFlightState));
  const fares = useAppSelector(selectFares);
  const total = useAppSelector(selectTotalFlightPrice) ?? 0;
  // The next search begins with one adult.
  useEffect(() => () => void store.dispatch(resetCounts()), []);

  return (
    <Screen
      header={<ProgressHeader currentStep={2} onClosePress={() => closeByPress()} />}
      backgroundColor={colors.ground}
      contentStyle={styles.page}
    >
      <Card>
        <PNRInfo pnr={pnr} />
      </Card>
      <Card style={styles.block}>
        <Text role="heading" look="heading">
          Yolcu Bilgileri
        </Text>
        <HorizontalSeparator />
        {passengers.map((passenger, index) => (
          <PassengerInfo key={index} passenger={passenger} index={index + 1} pnrNumber={pnr} />
        ))}
      </Card>
      {payment && <FlightPaymentInfo paymentInfo={payment} totalPrice={total} />}
      {trip && (
        <Card style={styles.block}>
          <FlightSummary trip={trip} passengers={writePassengers(countPassengers(passengers))} />
          <HorizontalSeparator />
          <FlightPriceSummary fareList={fares?.FareList ?? []} totalPrice={total} isRoundTrip={trip.isRoundTrip} />
        </Card>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, width: '100%', maxWidth: 640, alignSelf: 'center', paddingTop: 16, paddingHorizontal: 16 },
  block: { gap: 12 },
});
