/*
 * Counts down the time a booking is held and announces its end. The remaining seconds live in the
 * store, so several steps can be mounted at once while just the one named there ticks, going on
 * from where the other stopped. When the count ends and the page is focused, the status becomes
 * 'expired' and an alert is shown, whose press clears the reservation.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { HoldStrip } from '@/components/hold-strip';
import { logRemoveFromCart } from '@/core/analytics/room-events';
import { useBackKey } from '@/core/navigation/use-back-key';
import type { HotelRoom } from '@/core/records/hotel-page';
import type { CheckoutStep } from '@/core/records/reservation';
import { store } from '@/core/store';
import { showAlert } from '@/core/store/alert';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelDetail } from '@/core/store/hotel';
import {
  clearReservationState,
  decreaseReservationCountdownCounter,
  removeReservationCountdownIntervalRef,
  selectReservationCountdown,
  setReservationCountdownIntervalRef,
  setReservationCountdownStatus,
} from '@/core/store/reservation';

interface ReservationCountdownProps {
  /** Step that draws the countdown, which runs while that step holds the booking. */
  screenName: CheckoutStep;
  /** Room for analytics; none for a tour. */
  room?: HotelRoom;
}

/** Countdown of the price hold. When it ends under another page, the message waits until the step is in front again. */
export function ReservationCountdown2({ screenName, room }: ReservationCountdownProps) {
  const { screen, status, counter } = useAppSelector(selectReservationCountdown);
  const isFocused = useIsFocused();
  // A status other than 'active' stops the ticking without touching the counter, so the count
  // resumes where it stood.
  const isCounting = screen === screenName && status === 'active';
  // `<=` also catches a counter that went below zero while the page was out of focus.
  const isOver = isCounting && isFocused && counter <= 0;

  useEffect(() => {
    if (!isCounting) return;
    // One second is taken off per tick, so two timers at once would halve the hold. The early
    // return above keeps a step that isn't counting from starting one.
    const timer = setInterval(() => store.dispatch(decreaseReservationCountdownCounter()), 1000);
    store.dispatch(setReservationCountdownIntervalRef(timer));
    return () => {
      clearInterval(timer);
      // The other step may have begun to count.
      const { intervalRef } = selectReservationCountdown(store.getState());
      if (intervalRef === timer) store.dispatch(removeReservationCountdownIntervalRef());
    };
  }, [isCounting]);

  // An effect event sees the current `screenName` without being a dependency of the effect. The
  // status is set first: that makes `isCounting` false, which stops the timer and keeps the alert
  // from coming up twice.
  const expire = useEffectEvent(() => {
    store.dispatch(setReservationCountdownStatus('expired'));
    store.dispatch(
      showAlert({
        type: 'warning',
        bold: 'Süre Doldu!',
        msg: 'Size ayrılan süre dolduğu için rezervasyon işleminiz iptal edildi.',
        shouldGoBack: true,
        goBackCount: screenName === 'payment' ? 2 : null,
        onPress: () => store.dispatch(clearReservationState()),
      }),
    );
  });
  useEffect(() => {
    if (isOver) expire();
  }, [isOver]);

  // Leaving by the back key on the customer step is logged as taking the room out of the cart. The
  // call isn't awaited, so leaving doesn't wait for it.
  useBackKey(() => {
    if (room && screen === 'customer') void logRemoveFromCart(room, selectHotelDetail(store.getState()));
  });

  // Without seconds the strip shows no time; that covers a step that isn't counting as well as a
  // count at zero.
  return <HoldStrip seconds={isCounting && counter > 0 ? counter : undefined} />;
}
