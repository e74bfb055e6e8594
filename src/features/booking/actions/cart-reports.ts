import { logAddShippingInfo, logBeginCheckout, logRemoveFromCart, logViewCart } from '@/core/analytics/room-events';
import type { HotelDetailData, HotelRoom } from '@/core/records/hotel-page';
import { store } from '@/core/store';
import { selectReservationPriceSummary } from '@/core/store/reservation';

/** What one visit of the guest step tells the reports, each once. Tours, which have no room, are not reported. */
export function createCartReports(room: HotelRoom | undefined, page: HotelDetailData) {
  const total = () => selectReservationPriceSummary(store.getState()).localTotalAmount;
  const once = (report: () => unknown) => {
    let isTold = !room;
    return () => {
      // The key or the press that it tells of is answered first.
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
