import { useEffect } from 'react';

import { getSession } from '@/core/services/flight-session';
import { selectAuthError, selectAuthId, selectAuthLoading } from '@/core/store/auth';
import { useAppSelector } from '@/core/store/hooks';

/** Sees to the session when a flight screen opens. A failure is told by whatever needs it next. */
export function useAuthSession() {
  useEffect(() => void getSession().catch(() => {}), []);
  return {
    authId: useAppSelector(selectAuthId),
    loading: useAppSelector(selectAuthLoading),
    error: useAppSelector(selectAuthError),
  };
}
