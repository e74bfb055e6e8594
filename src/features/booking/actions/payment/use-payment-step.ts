import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { askForOthers } from '@/core/payments/unheard';
import type { PaymentOptionRecord } from '@/core/records/payment-calls';
import { PaymentAPI } from '@/core/services/payment-api';
import { useRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { showAlert } from '@/core/store/alert';
import type { PaymentMethods, PaymentMethodState } from '@/core/store/payment-methods';
import {
  removeReservationPaymentInfo,
  removeSelectedPaymentOption,
  selectBooking,
  selectReservationSelectedPaymentOption,
  setReservationCountdownScreen,
  setReservationEmailPhone,
  setReservationPaymentOptions,
  setSelectedPaymentOption,
} from '@/core/store/reservation';

import { getPayment, isPaying } from './payment';
import { PaymentService } from './payment-service';

const { dispatch, getState } = store;

function storeMethods(options: PaymentOptionRecord[] | undefined, phone: string) {
  if (!options) throw new Error('An answer without ways to pay');
  const payWithNoCreditCard = PaymentService.getPayWithNoCreditCard(options);
  dispatch(
    setReservationPaymentOptions({
      payWithCard: PaymentService.getPayWithCard(options),
      payWithHepsi: PaymentService.getPayWithHepsi(options, phone),
      payWithWorld: PaymentService.getPayWithWorld(options),
      payWithNoCreditCard,
    } satisfies PaymentMethods),
  );
  // Booking without a card is chosen by itself where it is offered.
  if (payWithNoCreditCard.status) dispatch(setSelectedPaymentOption(payWithNoCreditCard));
}

/** Back on the guest step the hold goes on, and its guests are sent again. */
function returnToGuests() {
  dispatch(setReservationCountdownScreen('customer'));
  dispatch(setReservationEmailPhone({ email: '', phone: '' }));
  dispatch(removeReservationPaymentInfo());
}

/** A press on a way to pay chooses it, or takes the choice back. */
export function pressMethod(method: PaymentMethodState) {
  if (isPaying()) return;
  if (method === selectReservationSelectedPaymentOption(getState())) {
    return void dispatch(removeSelectedPaymentOption());
  }
  if (method.paymentOption === 'hepsipay' && method.alertText) {
    dispatch(showAlert({ type: 'error', msg: method.alertText }));
  }
  dispatch(setSelectedPaymentOption(method));
}

const waysBack = new Set(['GO_BACK', 'POP']);

/** Loads the ways to pay as the step opens, and keeps the traveller there while money is on its way. */
export function usePaymentStep() {
  const navigation = useNavigation();
  const { isBusy, send } = useRequest({ busyAtFirst: true });

  const load = useEffectEvent(() => {
    const { bookingId, phone } = selectBooking(getState());
    // A traveller who has booked already must hear of it before paying again.
    const isEarlierKnown = askForOthers('hotel', bookingId);
    send(
      async (signal) => {
        const [answer] = await Promise.all([PaymentAPI.getPaymentOptions({ bookingId }, signal), isEarlierKnown]);
        return answer;
      },
      (answer) => storeMethods(answer?.options, phone),
    );
  });
  useEffect(() => load(), []);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // Only steps back are blocked: the end of a session, or a link, may lead elsewhere, and the answer is handled
        // without the step.
        if (isPaying() && waysBack.has(event.data.action.type)) event.preventDefault();
        else if (!isPaying() && getPayment().phase !== 'done') returnToGuests();
      }),
    [navigation],
  );

  return { isLoading: isBusy };
}
