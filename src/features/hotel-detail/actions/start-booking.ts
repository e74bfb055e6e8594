import { warnOfChanges } from '@/components/product-page/update-call';
import { logAddToCart } from '@/core/analytics/room-events';
import { navigate, navigationRef } from '@/core/navigation/reference';
import type { CheckoutStartParams, HotelRoom, ReservationType, RoomPrice } from '@/core/records/hotel-page';
import { showWarning } from '@/core/services/messages';
import { store } from '@/core/store';
import { removeSelectedTransport, selectHotelDetail, selectHotelState } from '@/core/store/hotel';
import { clearReservationState } from '@/core/store/reservation';

import { isPricedAsShown } from '../logic/priced-stay';
import { missingFlightText } from '../logic/transport';

interface Booking {
  room: HotelRoom;
  price: RoomPrice;
  type: ReservationType;
  isPremium: boolean;
}

/**
 * Takes a room's price to checkout, unless the page shows another stay than it was priced for, or a package lacks one of
 * its flights. A window over the hotel's page closes first.
 */
export function startBooking({ room, price, type, isPremium }: Booking, closeWindow?: () => boolean) {
  // A double press opens it once.
  if (navigationRef.getCurrentRoute()?.name === 'CheckoutCustomer') return;
  if (closeWindow && !closeWindow()) return;
  const { dispatch, getState } = store;
  if (!isPricedAsShown(selectHotelState(getState()), type === 'package' && !isPremium)) return warnOfChanges();
  const missing = type === 'package' && missingFlightText(selectHotelState(getState()).selectedTransport);
  if (missing) return showWarning(missing);
  const page = selectHotelDetail(getState());
  void logAddToCart({ ...room, prices: [price] }, page);
  if (type !== 'package') dispatch(removeSelectedTransport());
  dispatch(clearReservationState());

  const params: CheckoutStartParams = {
    type,
    hotelId: page.hotel?.id ?? '',
    roomId: String(room.id ?? ''),
    priceId: String(price.id ?? ''),
  };
  const openCheckout = () => navigate('HotelStack', { screen: 'CheckoutCustomer', params });
  if (closeWindow) requestAnimationFrame(openCheckout);
  else openCheckout();
}
