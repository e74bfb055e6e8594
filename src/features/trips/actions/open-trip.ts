import { openInTabs } from '@/core/navigation/reference';
import type { MemberBooking } from '@/core/records/member-calls';

/** Opens a booking's page in the account's tab; back leads to the list that it was opened from. */
export const openTrip = (reservation: MemberBooking, fromAccountScreen: boolean) =>
  openInTabs('AccountStack', 'ReservationDetailScreen', { reservation, fromAccountScreen });
