import { isSameId } from '@/core/helpers/ids';
import type { CheckoutStartParams, HotelDetailData, HotelRoom, RoomPrice } from '@/core/records/hotel-page';

type Choice = Pick<CheckoutStartParams, 'roomId' | 'priceId'>;

/**
 * The room that is being booked, as its hotel's page has it, with the booked price alone; none for a tour. Two offers of
 * one kind may share an id.
 */
export function findBookedRoom({ calculateHotelPrice }: HotelDetailData, chosen: Choice): HotelRoom | undefined {
  const isBooked = ({ id }: RoomPrice) => isSameId(id, chosen.priceId);
  const rooms = calculateHotelPrice?.rooms?.filter(({ id }) => isSameId(id, chosen.roomId)) ?? [];
  const room = rooms.find(({ prices }) => prices?.some(isBooked)) ?? rooms[0];
  return room && { ...room, prices: room.prices?.filter(isBooked) };
}
