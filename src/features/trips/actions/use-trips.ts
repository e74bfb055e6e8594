import { useState } from 'react';

import type { MemberBooking } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { useVisitLoad } from '@/core/services/use-visit-load';
import { selectIsLogin, selectUser } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

import type { TripTab } from '../logic/tabs';

/** The member's trips; a guest has none. */
export function useTrips() {
  const isLogin = useAppSelector(selectIsLogin);
  const { memberId, memberLoginId } = useAppSelector(selectUser);
  const [bookings, setBookings] = useState<MemberBooking[]>();
  const show = (answer: MemberBooking[] = []) => setBookings(answer);
  const { isLoading, visit, settle } = useVisitLoad({
    ask: isLogin ? (signal) => accountAPI.getBookings({ memberId, memberLoginId }, signal) : undefined,
    onAnswer: show,
  });

  // Each visit begins with the tab of all trips.
  const [chosen, setChosen] = useState<{ visit: number; tab: TripTab }>();
  const setTab = (tab: TripTab) => setChosen({ visit, tab });

  return {
    /** Undefined until they have been loaded: only then is an empty list certain. */
    bookings,
    isLoading,
    tab: chosen?.visit === visit ? chosen.tab : 'all',
    setTab,
    replace(answer?: MemberBooking[]) {
      settle();
      show(answer);
      setTab('all');
    },
  };
}
