import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import { selectReservationZvPoint } from '@/core/store/reservation';

import { getPayment } from './payment/payment';
import { releasePoints } from './release-points';

/** Club points pay on the payment step only: whoever comes back from it gets them back. */
export function usePointsRelease() {
  const isFocused = useIsFocused();
  const points = useAppSelector(selectReservationZvPoint);

  useEffect(() => {
    // What the bank has agreed to is not changed any more.
    if (!isFocused || points <= 0 || getPayment().phase !== 'idle') return;
    void releasePoints({ meanwhile: 'VA Rude puanınız iptal ediliyor...' });
  }, [isFocused, points]);
}
