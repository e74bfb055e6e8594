import { isSameId } from '@/core/helpers/ids';
import type { HotelDetailData, HotelRoom } from '@/core/records/hotel-page';

type Id = string | number;

/** The room that is being booked, as its hotel's page has it, with the booked price alone; none for a tour. */
export function findBookedRoom(page: HotelDetailData, roomId: Id, priceId?: Id): HotelRoom | undefined {
  const room = page.calculateHotelPrice?.rooms?.find(({ id }) => isSameId(id, roomId));
  return room && { ...room, prices: room.prices?.filter(({ id }) => isSameId(id, priceId)) };
}
