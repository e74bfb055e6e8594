import { useState } from 'react';

import { selectUser } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

/**
 * Number of members who have signed out since the screen was opened. Used as its `key`, it gives the next one an empty
 * screen. A guest who signs in keeps what is there.
 */
export function useDepartures() {
  const { memberId } = useAppSelector(selectUser);
  const [last, setLast] = useState({ memberId, departures: 0 });
  if (last.memberId === memberId) return last.departures;
  const departures = last.departures + (last.memberId ? 1 : 0);
  setLast({ memberId, departures });
  return departures;
}
