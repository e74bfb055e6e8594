import { wantAnswer } from '@/core/helpers/read-answer';
import type { MemberBooking } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { useLoad } from '@/core/services/use-request';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';
import { useLoadingOverlay } from '@/core/store/use-loading-overlay';

/** Loads the details of a booking, as the signed-in member or as a guest. */
export function useBookingDetail({ bookingId = '' }: MemberBooking) {
  const { data, isBusy } = useLoad((signal) => {
    const { memberId, memberLoginId } = selectUser(store.getState());
    return accountAPI.getBooking({ bookingId, memberId, memberLoginId }, signal);
  }, wantAnswer);
  useLoadingOverlay(isBusy);
  return data;
}
