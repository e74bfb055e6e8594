import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { Id } from '@/core/helpers/ids';
import { useAppSelector } from '@/core/store/hooks';
import { selectBooking, selectReservationZvPoint } from '@/core/store/reservation';

import { getPayment } from './payment/payment';
import { dropPoints, releasePoints } from './release-points';

/**
 * Returns club points when the traveller comes back from the payment step, the only one on which they pay, or leaves
 * both steps by another way.
 */
export function usePointsRelease() {
  const isFocused = useIsFocused();
  const points = useAppSelector(selectReservationZvPoint);
  const { bookingId } = useAppSelector(selectBooking);
  /** Booking to which the points are tied. It is emptied before the steps close. */
  const tied = useRef<Id>('');

  useEffect(() => {
    if (bookingId) tied.current = points > 0 ? bookingId : '';
    // A booking that may have been paid is not changed any more.
    if (!isFocused || points <= 0 || getPayment().phase !== 'idle') return;
    void releasePoints({ meanwhile: 'VA Rude puanınız iptal ediliyor...' });
  }, [isFocused, points, bookingId]);

  const leave = useEffectEvent(() => {
    if (tied.current && getPayment(tied.current).phase === 'idle') dropPoints(tied.current);
  });
  useEffect(() => () => leave(), []);
}
