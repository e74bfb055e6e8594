import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import type { Id } from '@/core/helpers/ids';
import { pause } from '@/core/helpers/pause';
import { useAppSelector } from '@/core/store/hooks';
import { selectReservationZvPoint } from '@/core/store/reservation';

import { whenUncovered } from './change-booking';
import { getPayment, isPaying } from './payment/payment';
import { dropPoints, releasePoints } from './release-points';

/** A link may have led away from the bank's page. What is paid, or may be, keeps its points. */
async function leave(bookingId: Id) {
  while (isPaying(bookingId)) await pause(1000);
  if (getPayment(bookingId).phase === 'idle') await dropPoints(bookingId);
}

/**
 * Returns club points when the traveller comes back from the payment step, the only one on which they pay, or leaves
 * both steps of a booking by another way.
 */
export function usePointsRelease(bookingId: Id) {
  const isFocused = useIsFocused();
  const points = useAppSelector(selectReservationZvPoint);

  useEffect(() => {
    // A booking that may have been paid is not changed any more.
    if (!isFocused || points <= 0 || getPayment().phase !== 'idle') return;
    return whenUncovered(() => void releasePoints({ meanwhile: 'VA Rude puanınız iptal ediliyor...' }));
  }, [isFocused, points]);

  useEffect(() => () => void leave(bookingId), [bookingId]);
}
