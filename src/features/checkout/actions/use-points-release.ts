import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { PaymentAPI } from '@/core/services/payment-api';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectReservationZvPoint, setReservationZvPoint } from '@/core/store/reservation';
import { getPaymentPhase } from '@/features/payment/actions/payment';

import { changeBooking } from './change-booking';

/** Club points pay on the payment step only: whoever comes back from it gets them back. */
export function usePointsRelease() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const points = useAppSelector(selectReservationZvPoint);

  useEffect(() => {
    // What the bank has agreed to is not changed any more.
    if (!isFocused || points <= 0 || getPaymentPhase() !== 'idle') return;
    void changeBooking(PaymentAPI.removeZvClubPoint, { meanwhile: 'VA Rude puanınız iptal ediliyor...' }).then(
      (isDone) => isDone && dispatch(setReservationZvPoint(0)),
    );
  }, [isFocused, points, dispatch]);
}
