import { useWhenInFront } from '@/components/use-when-in-front';
import { store } from '@/core/store';
import { refreshStayDates } from '@/core/store/hotel';

const refresh = () => store.dispatch(refreshStayDates());

/**
 * Moves a stay that has begun to today, and drops a tour's month or departure that has passed: past dates can't be
 * searched, and an app stays open for days.
 */
export const useStayOfToday = () => useWhenInFront(refresh);
