import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { isPageFree, showErrorMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { showAlert } from '@/core/store/alert';
import { setArrivalFlight, setDepartureFlight } from '@/core/store/flight';

import { loadFares } from '../fares';

import { beginPayment, isPaying, isUnheard } from './flight-payment';
import { paymentInfoFailed } from './use-card-offer';

const { dispatch } = store;

const waysBack = new Set(['GO_BACK', 'POP']);

/** What has expired must not be bought. */
function forgetChoice() {
  dispatch(setDepartureFlight(null));
  dispatch(setArrivalFlight(null));
}

/** Begins a payment as the checkout opens, and keeps the traveller there while money is on its way. */
export function useFlightCheckout(trip: string) {
  const navigation = useNavigation();

  const begin = useEffectEvent(() => {
    beginPayment(trip);
    // The session in which the price was asked for may be over.
    loadFares().catch(() => showErrorMessage(paymentInfoFailed()));
  });
  useEffect(() => begin(), []);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // A link may still lead elsewhere: the answer finds its way without the checkout.
        if (isPaying() && waysBack.has(event.data.action.type)) event.preventDefault();
      }),
    [navigation],
  );

  return {
    /** Once the time is up. It can't be told while something else is, or while the flights are being paid for. */
    expire() {
      if (!navigation.isFocused() || isPaying() || isUnheard() || !isPageFree()) return false;
      dispatch(
        showAlert({
          type: 'error',
          msg: 'Sizin için ayrılan süre dolmuştur. Yeniden seçim yaparak tekrar deneyiniz.',
          shouldGoBack: true,
          onPress: forgetChoice,
        }),
      );
      return true;
    },
  };
}
