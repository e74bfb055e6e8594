import { logAddToCart } from '@/core/analytics/room-events';
import { navigate, navigationRef } from '@/core/navigation/reference';
import type { CheckoutStartParams, HotelRoom, ReservationType, RoomPrice } from '@/core/records/hotel-page';
import { store } from '@/core/store';
import { removeSelectedTransport, selectHotelDetail } from '@/core/store/hotel';
import { clearReservationState } from '@/core/store/reservation';

interface Booking {
  room: HotelRoom;
  price: RoomPrice;
  type: ReservationType;
}

/** Takes a room's price to checkout. A window over the hotel's page closes first. */
export function startBooking({ room, price, type }: Booking, closeWindow?: () => boolean) {
  // The second press of two.
  if (navigationRef.getCurrentRoute()?.name === 'CheckoutCustomer') return;
  if (closeWindow && !closeWindow()) return;
  const { dispatch, getState } = store;
  const page = selectHotelDetail(getState());
  void logAddToCart(room, page);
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
