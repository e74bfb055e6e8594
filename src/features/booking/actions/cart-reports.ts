import { logAddShippingInfo, logBeginCheckout, logRemoveFromCart, logViewCart } from '@/core/analytics/room-events';
import type { HotelDetailData, HotelRoom } from '@/core/records/hotel-page';
import { store } from '@/core/store';
import { selectReservationPriceSummary } from '@/core/store/reservation';

/** Analytics events of one visit to the guest step, each sent once. Tours send none. */
export function createCartReports(room: HotelRoom | undefined, page: HotelDetailData) {
  const total = () => selectReservationPriceSummary(store.getState()).localTotalAmount;
  const once = (report: () => unknown) => {
    let isTold = !room;
    return () => {
      // After the screen has reacted to the key or press.
      if (!isTold) setTimeout(report);
      isTold = true;
    };
  };
  return {
    viewCart: once(() => logViewCart(room, page)),
    beginCheckout: once(() => logBeginCheckout(room, total(), page)),
    addShippingInfo: once(() => logAddShippingInfo(room, total(), page)),
    removeFromCart: once(() => logRemoveFromCart(room, page)),
  };
}
