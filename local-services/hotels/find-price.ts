import type { HotelRoom, RoomPrice } from '@/core/records/hotel-page';
import type { HotelListItem } from '@/core/records/hotel-search';
import { findHotel, hotels } from './all-hotels';
import { fixedRooms } from './data/fixed-rooms';
import type { Hotel } from './hotel';
import { toListItem } from './list-item';
import { stayOfPrice } from './price-id';
import { roomsFor } from './rooms';
import { defaultStay, type Stay } from './stay';

export interface FoundPrice {
  /** Hotel as in a result list: name, place, photo, contract. */
  hotel: HotelListItem;
  room: HotelRoom;
  /** `price` is the total for the stay and its guests, without transport. */
  price: RoomPrice;
  stay: Stay;
}

/** Stays for ids without one, which some tests know: the last for which the hotel's page was requested. */
const lastStays = new Map<number, Stay>();

export const rememberStay = (hotelId: number, stay: Stay) => lastStays.set(hotelId, stay);
export const forgetStays = () => lastStays.clear();

const isFixed = (id: string) => (hotel: Hotel) =>
  fixedRooms[hotel.id]?.some(({ offers }) => offers.some(({ fixed }) => fixed?.id === id));

/** Offer of a hotel page by a price's id; undefined when nothing can be booked under it. */
export function findPrice(priceId: unknown): FoundPrice | undefined {
  const id = String(priceId);
  const namedStay = stayOfPrice(id);
  const hotel = namedStay ? findHotel(id.split('-')[0]) : hotels.find(isFixed(id));
  if (!hotel) return undefined;
  const stay = namedStay ?? lastStays.get(hotel.id) ?? defaultStay();
  for (const room of roomsFor(hotel, stay)) {
    const price = room.prices?.find((each) => each.id === id && each.action === 'reservation');
    if (price) return { hotel: toListItem(hotel, stay), room, price, stay };
  }
  return undefined;
}
