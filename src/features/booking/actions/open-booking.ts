import type { CheckoutStartParams, HotelDetailData } from '@/core/records/hotel-page';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';
import { selectHotelAccommodationDate, selectHotelCustomers, selectSelectedTransport } from '@/core/store/hotel';
import { setReservationHotel, setReservationTour } from '@/core/store/reservation';
import { selectSelectedHotels, selectSelectedPrices, selectTourCustomers, selectTourDetail } from '@/core/store/tour';

import { hasTransport } from '../logic/guest-checks';
import { packageTransport } from '../logic/package-transport';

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
      : setReservationHotel({
          ...ReservationService.initHotelReservation(params, page),
          journey: {
            stay: selectHotelAccommodationDate(state),
            customersText: selectHotelCustomers(state).customersText,
          },
        }),
  );
}

/** Asks the agency to hold it, with the flights and transfers that were chosen on the hotel's page. */
export async function openBooking({ type, priceId }: CheckoutStartParams, page: HotelDetailData, signal: AbortSignal) {
  const state = store.getState();
  const { memberId } = selectUser(state);
  if (type === 'tour') {
    const [prices, guests] = [selectSelectedPrices(state), selectTourCustomers(state)];
    return ReservationService.initTourReservationBookingAndCustomers(prices, guests, memberId, signal);
  }
  const chosen = selectSelectedTransport(state);
  const guests = selectHotelCustomers(state);
  const opened = await ReservationService.initHotelReservationBookingAndCustomers(
    priceId,
    guests,
    chosen,
    memberId,
    signal,
  );
  const transport = packageTransport(page, chosen);
  return hasTransport(transport) ? { ...opened, booking: { ...opened.booking, isPackage: true }, transport } : opened;
}
