import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import type { WinterHotelsAnswer } from '@/core/records/winter';
import { HotelAPI } from '@/core/services/hotel-api';
import { showErrorMessage } from '@/core/services/messages';
import { useRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { hideLoader, showLoader } from '@/core/store/loader';

/** Loads the guide to all ski centres, or one resort's page. */
export function useWinterHotels(screen?: string) {
  const { send } = useRequest();
  const [answer, setAnswer] = useState<WinterHotelsAnswer>();

  const load = useEffectEvent((page?: string) => {
    store.dispatch(showLoader());
    send(
      (signal) => HotelAPI.fetchWinterHotels(page === undefined ? {} : { screen: page }, signal),
      (received) => {
        store.dispatch(hideLoader());
        setAnswer(received ?? {});
      },
      // The reason is of no use to the traveller; the alert also hides the overlay.
      () => showErrorMessage(new Error()),
    );
  });
  // A link may lead to the open page: what has failed is then tried again.
  const isWanted = useIsFocused() && !answer;
  useEffect(() => {
    if (!isWanted) return;
    load(screen);
    return () => void store.dispatch(hideLoader());
  }, [isWanted, screen]);
  return answer;
}
