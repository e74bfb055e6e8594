import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { whenPageIsFree } from '@/core/services/messages';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectBooking,
  selectReservationCustomers,
  setReservationActions,
  setReservationSelectedActions,
} from '@/core/store/reservation';

import { honeymoonChange } from '../logic/honeymoon';

import { changeBooking } from './change-booking';

/** The page of a guest that was just saved has to close first. */
const PAGE_CLOSES_MS = 1000;

/** Keeps the offer for couples in step with the genders of the guests, of whom the first is still in the form. */
export function useHoneymoonRule(genderId: string) {
  const navigation = useNavigation();
  const customers = useAppSelector(selectReservationCustomers);

  useEffect(() => {
    const { dispatch, getState } = store;
    const look = () => honeymoonChange(selectBooking(getState()), customers, genderId);

    function remove() {
      const change = look();
      if (!change?.removal) return;
      const { actionId, selectedActions } = change.removal;
      void changeBooking((booking) => PaymentAPI.removeAction({ ...booking, actionId }), {
        meanwhile: 'Balayı kampanyası kaldırılıyor...',
        onMade() {
          dispatch(setReservationSelectedActions(selectedActions));
          dispatch(setReservationActions(change.actions));
        },
      });
    }

    const change = look();
    if (!change) return;
    if (!change.removal) return void dispatch(setReservationActions(change.actions));
    return whenPageIsFree(remove, navigation.isFocused() ? 0 : PAGE_CLOSES_MS);
  }, [customers, genderId, navigation]);
}
