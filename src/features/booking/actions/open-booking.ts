import type { CheckoutStartParams, HotelDetailData } from '@/core/records/hotel-page';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';
import { selectHotelCustomers, selectSelectedTransport } from '@/core/store/hotel';
import { setReservationHotel, setReservationTour } from '@/core/store/reservation';
import { selectSelectedHotels, selectSelectedPrices, selectTourCustomers, selectTourDetail } from '@/core/store/tour';

import { ReservationService } from './reservation-service';

/** Stores what is being booked. */
export function storeProduct(params: CheckoutStartParams, page: HotelDetailData) {
  const state = store.getState();
  store.dispatch(
    params.type === 'tour'
      ? setReservationTour(
          ReservationService.initTourReservation(
            selectTourDetail(state),
            selectSelectedHotels(state),
            selectSelectedPrices(state),
          ),
        )
      : setReservationHotel(ReservationService.initHotelReservation(params, page)),
  );
}

/** Asks the agency to hold it. */
export function openBooking({ type, priceId }: CheckoutStartParams, signal: AbortSignal) {
  const state = store.getState();
  const { memberId } = selectUser(state);
  return type === 'tour'
    ? ReservationService.initTourReservationBookingAndCustomers(
        selectSelectedPrices(state),
        selectTourCustomers(state),
        memberId,
        signal,
      )
    : ReservationService.initHotelReservationBookingAndCustomers(
        priceId,
        selectHotelCustomers(state),
        selectSelectedTransport(state),
        memberId,
        signal,
      );
}
