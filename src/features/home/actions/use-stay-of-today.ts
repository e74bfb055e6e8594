import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AppState } from 'react-native';

import { useAppDispatch } from '@/core/store/hooks';
import { refreshStayDates } from '@/core/store/hotel';

/** Moves a stay that has begun to today: past dates can't be searched, and an app stays open for days. */
export function useStayOfToday() {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(refreshStayDates());
      const watch = AppState.addEventListener('change', (state) => {
        if (state === 'active') dispatch(refreshStayDates());
      });
      return () => watch.remove();
    }, [dispatch]),
  );
}
