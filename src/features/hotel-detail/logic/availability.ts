import { listWeeks } from '@/components/calendar/month-list';
import { colors } from '@/components/colors';
import { cutTitle } from '@/core/helpers/text';
import type { HotelDetailData, HotelRoom, RoomPrice } from '@/core/records/hotel-page';
import type { CustomerCounts } from '@/core/records/hotel-search';
import type { RoomAvailability, RoomAvailabilityDay, RoomAvailabilityRequest } from '@/core/records/room-availability';

/* Months are "yyyy-MM", days "yyyy-MM-dd". */

export type DayStatus = 'available' | 'stop' | 'ask';

/** In the order of the legend. */
export const dayStatuses: Record<DayStatus, { color: string; label: string }> = {
  available: { color: colors.success, label: 'Müsait Oda' },
  stop: { color: colors.errorFrame, label: 'Müsait Değil' },
  ask: { color: colors.accent, label: 'Telefon ile Satış' },
};

export interface DayMark {
  status: DayStatus;
  /** Price per night, formatted by the server. */
  price?: string;
}

export type DayMarks = Partial<Record<string, DayMark>>;

const lastDayOf = (month: string) =>
  listWeeks(month)
    .flat()
    .findLast((day) => day !== null)!;

/** Request for the month's days from today on. */
export function monthRequest(
  hotelId: string | number,
  roomTypeId: string,
  month: string,
  today: string,
  { adults, childAges }: CustomerCounts,
): RoomAvailabilityRequest {
  const firstDay = `${month}-01`;
  return {
    hotelId,
    roomTypeId,
    checkInDate: firstDay < today ? today : firstDay,
    checkOutDate: lastDayOf(month),
    fullFill: true,
    adultCount: adults,
    childAges,
  };
}

export function dayMarks(answer: RoomAvailability): DayMarks {
  if (!Array.isArray(answer)) return {};
  const marks: DayMarks = {};
  for (const { date = '', status, dailyPrice } of answer) {
    const known = status === 'available' || status === 'ask' ? status : 'stop';
    const price = String(dailyPrice ?? '');
    const isPriced = known === 'available' && /[1-9]/.test(price);
    marks[date.slice(0, 10)] = { status: known, price: isPriced ? price : undefined };
  }
  return marks;
}

/** Status of a day without given guests. For past days only a call is offered. */
export function roomDayStatus(day: string, days: RoomAvailabilityDay[], today: string): DayStatus {
  if (day < today) return 'ask';
  const found = days.find(({ date }) => date === `${day}T00:00:00`);
  if (!found) return 'available';
  const { availQuota = 0, stopStatus = '' } = found;
  if (availQuota <= 0 || stopStatus.includes('S')) return 'stop';
  return stopStatus.includes('Q') ? 'ask' : 'available';
}

/** Rooms whose availability can be requested. */
const roomsOf = ({ calculateHotelPrice }: HotelDetailData) =>
  (calculateHotelPrice?.rooms ?? []).filter(({ id }) => id !== undefined);

const labelOf = ({ name }: HotelRoom, price?: RoomPrice) => `${name ?? ''} - ${price?.concept ?? ''}`;

/** Options for the room picker, each with the meal plan of its first price. */
export const roomItems = (page: HotelDetailData) =>
  roomsOf(page).map((room) => ({ value: String(room.id), label: labelOf(room, room.prices?.[0]) }));

const LONGEST_LABEL = 39;

/** One entry for each meal plan of each room. */
export const boardItems = (page: HotelDetailData) =>
  roomsOf(page).flatMap((room) =>
    (room.prices ?? []).map((price) => ({
      value: String(room.id),
      label: cutTitle(labelOf(room, price), LONGEST_LABEL),
    })),
  );
