import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import type { HomeHotel } from '@/core/records/home';

import { selectVisitedHotels } from './account';
import { useAppSelector } from './hooks';

/**
 * Hotels looked at on this phone, the last one first. They change while the screen is in front: a row that changes
 * under another page would not be seen to go back to its start.
 */
export function useVisitedHotels() {
  const isFocused = useIsFocused();
  const visitedByNow = useAppSelector(selectVisitedHotels);
  const [visited, setVisited] = useState(visitedByNow);
  if (isFocused && visited !== visitedByNow) setVisited(visitedByNow);
  return visited as unknown as HomeHotel[];
}
