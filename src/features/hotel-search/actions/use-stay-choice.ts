import { useState } from 'react';

import { toDayText } from '@/components/calendar/calendar-rules';
import { useCloseScreen } from '@/components/use-close-screen';
import { buildStay, type StayWriter } from '@/core/helpers/stay';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectHotelAccommodationDate,
  selectHotelAccommodationDateTemp,
  setHotelAccommodationDate,
  setHotelAccommodationDateTemp,
} from '@/core/store/hotel';

/**
 * The stay that a calendar begins with, and how it stores the chosen days: committed for the home form, elsewhere as a
 * change that waits for the next search.
 */
export function useStayChoice(fromHome: boolean) {
  const { closeByPress } = useCloseScreen();
  const committed = useAppSelector(selectHotelAccommodationDate);
  const pending = useAppSelector(selectHotelAccommodationDateTemp);
  const [{ firstDay, endDay }] = useState((!fromHome && pending) || committed);

  return {
    start: Date.parse(firstDay) || undefined,
    end: Date.parse(endDay) || undefined,
    close: () => void closeByPress(),
    closeWith(start: number, end: number, writer: StayWriter) {
      const stay = buildStay(toDayText(start), toDayText(end), writer);
      closeByPress(() =>
        store.dispatch(fromHome ? setHotelAccommodationDate(stay) : setHotelAccommodationDateTemp(stay)),
      );
    },
  };
}
