import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { isPageFree, showErrorMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { showAlert } from '@/core/store/alert';
import { requestFlightSearch, setArrivalFlight, setDepartureFlight } from '@/core/store/flight';

import { isSearchOver, loadFares } from '../fares';

import { beginPayment, isPaying, isUnheard } from './flight-payment';
import { paymentInfoFailed } from './use-card-offer';

const { dispatch } = store;

const waysBack = new Set(['GO_BACK', 'POP']);

/** Drops the chosen flights, since expired ones must not be bought. */
function forgetChoice() {
  if (isSearchOver()) dispatch(requestFlightSearch());
  dispatch(setDepartureFlight(null));
  dispatch(setArrivalFlight(null));
}

/** Begins a payment as the checkout opens, and keeps the traveller there while money is on its way. */
export function useFlightCheckout(trip: string) {
  const navigation = useNavigation();

  const begin = useEffectEvent(() => {
    beginPayment(trip);
    // The price's session may have ended.
    loadFares().catch(() => isSearchOver() || showErrorMessage(paymentInfoFailed()));
  });
  useEffect(() => begin(), []);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // Only steps back are blocked: a link may lead elsewhere, and the answer is handled without the checkout.
        if (isPaying() && waysBack.has(event.data.action.type)) event.preventDefault();
      }),
    [navigation],
  );

  return {
    /**
     * Called once the time is up. Returns whether the message could be shown: not while another one is, or while the
     * flights are being paid for.
     */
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
