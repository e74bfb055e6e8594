import { openInTabs } from '@/core/navigation/reference';
import type { MemberBooking } from '@/core/records/member-calls';

/** A booking's page lies in the account's tab, and leads back to the list that it was opened from. */
export const openTrip = (reservation: MemberBooking, fromAccountScreen: boolean) =>
  openInTabs('AccountStack', 'ReservationDetailScreen', { reservation, fromAccountScreen });
