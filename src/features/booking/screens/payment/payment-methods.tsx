import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectBooking,
  selectReservationPayWithCard,
  selectReservationPayWithHepsi,
  selectReservationPayWithNoCreditCard,
  selectReservationPayWithWorld,
  selectReservationSelectedPaymentOption,
  setReservationNoCreditCardConfirmation,
  setReservationPayWithHepsiPhone,
} from '@/core/store/reservation';

import { pressMethod } from '../../actions/payment/use-payment-step';
import { PayWithHepsi } from '../../parts/payment/pay-with-hepsi';
import { PayWithNoCard } from '../../parts/payment/pay-with-no-card';
import { PayWithWorld } from '../../parts/payment/pay-with-world';
import { PaymentOptions } from '../../parts/payment/payment-options';

import { PayWithCard } from './pay-with-card';

/** The ways to pay, and the form of the chosen one. */
export function PaymentMethods() {
  const chosen = useAppSelector(selectReservationSelectedPaymentOption);
  const { phone } = useAppSelector(selectBooking);
  const payWithNoCreditCard = useAppSelector(selectReservationPayWithNoCreditCard);
  const payWithCard = useAppSelector(selectReservationPayWithCard);
  const payWithWorld = useAppSelector(selectReservationPayWithWorld);
  const payWithHepsi = useAppSelector(selectReservationPayWithHepsi);

  const forms = {
    creditcard: () => <PayWithCard />,
    worldpay: () => <PayWithWorld />,
    hepsipay: () => (
      <PayWithHepsi
        alertText={payWithHepsi.alertText}
        onPhoneChange={(other) => store.dispatch(setReservationPayWithHepsiPhone(other || phone))}
      />
    ),
    nocreditcard: () => (
      <PayWithNoCard
        isConfirmed={payWithNoCreditCard.confirmation}
        onConfirm={(isConfirmed) => store.dispatch(setReservationNoCreditCardConfirmation(isConfirmed))}
      />
    ),
  };

  return (
    <PaymentOptions
      methods={{ payWithNoCreditCard, payWithCard, payWithWorld, payWithHepsi }}
      chosen={chosen}
      onPress={pressMethod}
      form={chosen && forms[chosen.paymentOption]()}
    />
  );
}
