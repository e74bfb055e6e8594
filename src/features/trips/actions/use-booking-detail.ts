import { useState } from 'react';

import { wantAnswer } from '@/core/helpers/read-answer';
import type { MemberBooking, MemberBookingDetail } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { useVisitLoad } from '@/core/services/use-visit-load';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';
import { useLoadingOverlay } from '@/core/store/use-loading-overlay';

/** Loads the details of a booking, as the signed-in member or as a guest. Once read, they stay while they load again. */
export function useBookingDetail({ bookingId = '' }: MemberBooking) {
  const [detail, setDetail] = useState<MemberBookingDetail>();
  const { isLoading } = useVisitLoad({
    ask(signal) {
      const { memberId, memberLoginId } = selectUser(store.getState());
      return accountAPI.getBooking({ bookingId, memberId, memberLoginId }, signal);
    },
    onAnswer: (answer) => setDetail(wantAnswer(answer)),
  });
  useLoadingOverlay(isLoading && !detail);
  return detail;
}
