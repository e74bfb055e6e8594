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
    /** As the page found it. */
    invoice,
    /** Call it with what the agency has accepted. */
    keep(accepted: ReservationInvoice) {
      kept = accepted;
      restore();
    },
    restore,
  };
}

/**
 * The booking's invoice. The list of tax offices writes into it at once: whoever then leaves without saving finds it as
 * the agency has it.
 */
export function useKeptInvoice() {
  const [keeper] = useState(createKeeper);
  useEffect(() => keeper.restore, [keeper]);
  return keeper;
}
