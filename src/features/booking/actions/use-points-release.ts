import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import type { Id } from '@/core/helpers/ids';
import { pause } from '@/core/helpers/pause';
import { whenPageIsFree } from '@/core/services/messages';
import { useAppSelector } from '@/core/store/hooks';
import { selectReservationZvPoint } from '@/core/store/reservation';

import { pausesHold } from '../logic/payment/hotel-payment';

import { getPayment, isPaying } from './payment/payment';
import { leaveBooking } from './price';
import { dropPoints, releasePoints } from './release-points';

/** Ends a booking whose steps have closed, unless it is paid, or may be. */
async function endBooking(bookingId: Id) {
  // A link may have led away from the bank's page.
  while (isPaying(bookingId)) await pause(1000);
  if (pausesHold(getPayment(bookingId))) return;
  leaveBooking(bookingId);
  await dropPoints(bookingId);
}

/**
 * Returns club points when the traveller comes back from the payment step, the only one on which they pay, and ends the
 * booking with them when both steps have closed.
 */
export function usePointsRelease(bookingId: Id) {
  const isFocused = useIsFocused();
  const points = useAppSelector(selectReservationZvPoint);

  useEffect(() => {
    // A booking that may have been paid is not changed any more.
    if (!isFocused || points <= 0 || pausesHold(getPayment())) return;
    return whenPageIsFree(() => void releasePoints({ meanwhile: 'VA Rude puanınız iptal ediliyor...' }));
  }, [isFocused, points]);

  useEffect(() => {
    if (bookingId) return () => void endBooking(bookingId);
  }, [bookingId]);
}
