import type { RoomAvailability, RoomDailyAvailability } from '@/core/records/room-availability';
import { findOrRefuse } from './hotel-page';
import { roomsFor } from './rooms';
import { dayAfter, daysBetween, stayFrom, type StayRequest } from './stay';

interface AvailabilityRequest extends StayRequest {
  hotelId?: unknown;
  roomTypeId?: unknown;
}

/** Days of a request, both ends included, in either format. */
function readDays({ checkInDate = '', checkOutDate = '' }: StayRequest): string[] {
  const [first, last] = [checkInDate, checkOutDate].map((day) => day.replaceAll('/', '-')) as [string, string];
  return Number.isNaN(Date.parse(last)) ? [] : daysBetween(first, dayAfter(last));
}

/** Offers of each night alone, as on the hotel's page. The calendar without guests counts rooms instead. */
export function roomAvailability(request: AvailabilityRequest): RoomAvailability {
  const hotel = findOrRefuse(request.hotelId);
  const { adultCount: adults = 2, childAges = [] } = request;

  const days = readDays(request).map((day) => {
    const room = roomsFor(hotel, stayFrom(day, 1, { adults, childAges })).find(
      ({ id }) => id === String(request.roomTypeId),
    );
    const offers = (room?.prices ?? []).filter(({ currencyCode }) => currencyCode === 'TL');
    const bookable = offers.filter(({ action }) => action === 'reservation');
    const onCall = offers.some(({ action }) => action === 'letwecall' || action === 'askandsell');
    return {
      date: `${day}T00:00:00`,
      status: bookable.length ? 'available' : onCall ? 'ask' : 'stop',
      quota: Math.max(0, ...bookable.map(({ quota = 0 }) => quota)),
      price: Math.min(...bookable.map(({ price }) => price)),
    };
  });

  if (request.adultCount === undefined) {
    const letters: Record<string, string> = { stop: 'S', ask: 'Q' };
    return {
      data: days.map(({ date, status, quota }) => ({ date, availQuota: quota, stopStatus: letters[status] ?? '' })),
    };
  }
  return days.map(({ date, status, price }): RoomDailyAvailability => ({
    date,
    status,
    dailyPrice: status === 'available' ? price.toLocaleString('tr-TR') : 0,
  }));
}
