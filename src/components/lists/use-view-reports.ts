import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { createViewReports } from './view-reports';

interface ViewReportsOptions<Entry> {
  /** Identifies an entry. Later functions are ignored. */
  idOf: (entry: Entry) => string | number | undefined;
  report: (entries: Entry[]) => void;
}

/**
 * Reports to analytics which cards of a row are seen. Hand `setInView` to the `InView` around it, and the entries of
 * which enough can be seen to `setSeen`; call `restart` when the row shows another list.
 */
export function useViewReports<Entry>({ idOf, report }: ViewReportsOptions<Entry>) {
  const [reports] = useState(() => createViewReports(idOf));
  const isFocused = useIsFocused();
  const send = useEffectEvent(report);
  useEffect(() => reports.start((entries) => send(entries)), [reports]);
  useEffect(() => reports.setInFront(isFocused), [isFocused, reports]);
  return reports;
}
