import type { SelectedTransport } from '@/core/records/hotel-page';
import type { CustomerCounts } from '@/core/records/hotel-search';
import type { ReservationInitRequest } from '@/core/records/reservation-calls';
import type { LegChoices } from '@/core/records/tour';
import { ReservationAPI } from '@/core/services/reservation-api';
import { store } from '@/core/store';
import { selectConfig } from '@/core/store/config';
import { selectHotelDetail } from '@/core/store/hotel';

import { openedBooking } from '../logic/opened-booking';
import { hotelProduct, tourProduct } from '../logic/reservation-product';

type Id = string | number;
type Choice = Omit<ReservationInitRequest, 'sessionId' | 'device' | 'os' | 'osVersion' | 'appVersion' | 'ip'>;
type Guests = Pick<CustomerCounts, 'childAges'>;

/** Guests send no `memberId`. */
const memberOf = (memberId: number) => ({ memberId: memberId || undefined });

async function initReservationBookingAndCustomers(
  choice: Choice,
  { childAges }: Guests,
  contractType?: Id,
  signal?: AbortSignal,
) {
  const { sessionId, device, os, osVersion, version: appVersion, ipAddress: ip } = selectConfig(store.getState());
  const request = { ...choice, sessionId, device, os, osVersion, appVersion, ip };
  return openedBooking(await ReservationAPI.initReservation(request, signal), { childAges, contractType });
}

/** Opens bookings at the agency. */
export const ReservationService = {
  initHotelReservation: hotelProduct,
  initTourReservation: tourProduct,
  initReservationBookingAndCustomers,

  initHotelReservationBookingAndCustomers(
    priceId: Id,
    guests: Guests,
    { departureFlight, returnFlight, departureTransfer, returnTransfer }: SelectedTransport,
    memberId: number,
    signal?: AbortSignal,
  ) {
    const choice = {
      ...memberOf(memberId),
      priceId: [priceId],
      departureFlightId: departureFlight?.id,
      returnFlightId: returnFlight?.id,
      departureTransferId: departureTransfer?.id,
      returnTransferId: returnTransfer?.id,
    };
    const { contractType } = selectHotelDetail(store.getState()).hotel ?? {};
    return initReservationBookingAndCustomers(choice, guests, contractType, signal);
  },

  initTourReservationBookingAndCustomers(priceId: LegChoices, guests: Guests, memberId: number, signal?: AbortSignal) {
    return initReservationBookingAndCustomers({ ...memberOf(memberId), priceId }, guests, undefined, signal);
  },
};
