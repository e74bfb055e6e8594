import { isSameId } from '@/core/helpers/ids';
import type { HotelDetailData, HotelRoom } from '@/core/records/hotel-page';

/** The room that is being booked, as its hotel's page has it; none for a tour. */
export const findBookedRoom = (page: HotelDetailData, roomId: string | number): HotelRoom | undefined =>
  page.calculateHotelPrice?.rooms?.find(({ id }) => isSameId(id, roomId));
