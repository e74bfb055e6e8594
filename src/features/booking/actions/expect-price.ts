import type { ReservationPriceSummary } from '@/core/records/reservation';
import { store } from '@/core/store';
import { selectBooking, setReservationPriceSummary } from '@/core/store/reservation';

let asked = 0;
let newestStored = 0;

const openBookingId = () => selectBooking(store.getState()).bookingId;

/**
 * Call it as a request for a price leaves, and what it returns with the price that comes: a record that was asked for
 * earlier never replaces a later one, nor that of another booking.
 */
export function expectPrice() {
  const turn = ++asked;
  const bookingId = openBookingId();
  return (record?: ReservationPriceSummary) => {
    if (!record || !bookingId || turn < newestStored || bookingId !== openBookingId()) return;
    newestStored = turn;
    store.dispatch(setReservationPriceSummary(record));
  };
}
