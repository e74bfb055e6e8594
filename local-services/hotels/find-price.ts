import type { HotelRoom, RoomPrice } from '@/core/records/hotel-page';
import type { HotelListItem } from '@/core/records/hotel-search';
import { findHotel } from './all-hotels';
import { hotelPage } from './hotel-page';
import { toListItem } from './list-item';
import { readPriceId } from './price-id';
import type { Stay } from './stay';

export interface FoundPrice {
  /** As a result list tells of it: name, place, photo, contract. */
  hotel: HotelListItem;
  room: HotelRoom;
  /** `price` is the total for the stay and its guests, without transport. */
  price: RoomPrice;
  stay: Stay;
}

/** What a hotel page offered under a price's id; undefined when nothing can be booked under it. */
export function findPrice(priceId: unknown): FoundPrice | undefined {
  const id = String(priceId);
  const found = readPriceId(id);
  const hotel = findHotel(found?.offer.split('-')[0]);
  if (!found || !hotel) return undefined;
  const [checkInDate, adultCount] = [found.stay.nights[0]!, found.stay.adults];
  const lastNight = Date.parse(found.stay.nights.at(-1)!);
  const checkOutDate = new Date(lastNight + 86_400_000).toISOString().slice(0, 10);
  const request = { hotelId: hotel.id, checkInDate, checkOutDate, adultCount, childAges: found.stay.childAges };
  for (const room of hotelPage(request).calculateHotelPrice?.rooms ?? []) {
    const price = room.prices?.find((each) => each.id === id && each.action === 'reservation');
    if (price) return { hotel: toListItem(hotel, found.stay), room, price, stay: found.stay };
  }
  return undefined;
}
