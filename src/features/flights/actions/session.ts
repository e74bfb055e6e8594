import { useEffect } from 'react';

import { getSession } from '@/core/services/flight-session';
import { selectAuthError, selectAuthId, selectAuthLoading } from '@/core/store/auth';
import { useAppSelector } from '@/core/store/hooks';

/** Starts the session when a flight screen opens. A failure is shown by whatever needs the session next. */
export function useAuthSession() {
  useEffect(() => void getSession().catch(() => {}), []);
  return {
    authId: useAppSelector(selectAuthId),
    loading: useAppSelector(selectAuthLoading),
    error: useAppSelector(selectAuthError),
  };
}
