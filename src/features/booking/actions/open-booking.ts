import type { CheckoutStartParams, HotelDetailData } from '@/core/records/hotel-page';
import { Failure, isRefusal } from '@/core/services/failures';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';
import {
  selectHotelAccommodationDate,
  selectHotelCustomers,
  selectSelectedTransport,
  setHotelDetailData,
} from '@/core/store/hotel';
import { selectReservationHotel, setReservationHotel, setReservationTour } from '@/core/store/reservation';
import {
  selectSelectedHotels,
  selectSelectedPrices,
  selectTourCustomers,
  selectTourDetail,
  setTourDetail,
  setTourDetailTrigger,
} from '@/core/store/tour';

import { hasTransport } from '../logic/guest-checks';
import { isRoomAlone, packageTransport } from '../logic/package-transport';

import { ReservationService } from './reservation-service';

const noTransport =
  'Seçtiğiniz ulaşım bu rezervasyona eklenemedi. Lütfen güncel seçenekleri kontrol ederek yeniden deneyiniz.';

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

function openTour(signal: AbortSignal) {
  const state = store.getState();
  const [prices, guests] = [selectSelectedPrices(state), selectTourCustomers(state)];
  return ReservationService.initTourReservationBookingAndCustomers(prices, guests, selectUser(state).memberId, signal);
}

/** Opens a stay with the flights and transfers that were chosen on the hotel's page. */
async function openStay({ priceId }: CheckoutStartParams, page: HotelDetailData, signal: AbortSignal) {
  const state = store.getState();
  const chosen = selectSelectedTransport(state);
  const guests = selectHotelCustomers(state);
  const opened = await ReservationService.initHotelReservationBookingAndCustomers(
    priceId,
    guests,
    chosen,
    selectUser(state).memberId,
    signal,
  );
  const transport = packageTransport(page, chosen);
  if (isRoomAlone(opened.priceSummary, selectReservationHotel(state), transport)) throw new Failure('app', noTransport);
  return hasTransport(transport) ? { ...opened, booking: { ...opened.booking, isPackage: true }, transport } : opened;
}

/** Lets the page below load again. What was chosen there stays. */
function forgetPage(isTour: boolean) {
  if (!isTour) return void store.dispatch(setHotelDetailData({}));
  store.dispatch(setTourDetail({}));
  store.dispatch(setTourDetailTrigger(true));
}

/** Asks the agency to hold what is being booked. It may refuse prices that have lapsed. */
export async function openBooking(params: CheckoutStartParams, page: HotelDetailData, signal: AbortSignal) {
  const isTour = params.type === 'tour';
  try {
    return await (isTour ? openTour(signal) : openStay(params, page, signal));
  } catch (failure) {
    if (isRefusal(failure)) forgetPage(isTour);
    throw failure;
  }
}
