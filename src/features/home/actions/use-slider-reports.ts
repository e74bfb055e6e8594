import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { createSliderReports } from '../logic/slider-reports';

/**
 * Reports the pages of a slider that are seen. Hand `setInView` to the `InView` around it, and `setPage` to the slider.
 */
export function useSliderReports(report: (page: number) => void) {
  const isFocused = useIsFocused();
  const send = useEffectEvent(report);
  const [reports] = useState(() => {
    let listener = (_page: number) => {};
    return {
      ...createSliderReports((page) => listener(page)),
      listen: (next: typeof listener) => void (listener = next),
    };
  });
  useEffect(() => reports.listen((page) => send(page)), [reports]);
  useEffect(() => reports.setInFront(isFocused), [isFocused, reports]);
  return reports;
}
