import { useEffect, useState } from 'react';

import type { ReservationInvoice } from '@/core/records/reservation';
import { store } from '@/core/store';
import { selectBooking, setReservationInvoice } from '@/core/store/reservation';

function createKeeper() {
  const { bookingId, invoice } = selectBooking(store.getState());
  let kept = invoice;
  const restore = () => {
    const isStillOpen = selectBooking(store.getState()).bookingId === bookingId;
    if (isStillOpen && kept?.email) store.dispatch(setReservationInvoice(kept));
  };
  return {
    /** Invoice as it was when the page opened. */
    invoice,
    /** To be called with what the agency has accepted. */
    keep(accepted: ReservationInvoice) {
      kept = accepted;
      restore();
    },
    restore,
  };
}

/**
 * Invoice of the booking. The list of tax offices writes into it at once: when the page is left without saving, it goes
 * back to what the agency has.
 */
export function useKeptInvoice() {
  const [keeper] = useState(createKeeper);
  useEffect(() => keeper.restore, [keeper]);
  return keeper;
}
