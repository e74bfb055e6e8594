import { CalendarScreen } from '@/components/calendar/calendar-screen';
import { CloseButton } from '@/components/close-button';
import { Screen } from '@/components/screen';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import { store } from '@/core/store';
import { showAlert } from '@/core/store/alert';
import { selectPublicHolidays } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';

import { useStayChoice } from '../actions/use-stay-choice';

/** Chooses the dates of a search. */
export function HotelCalendarScreen({ route }: ScreenProps<HotelModalRoutes, 'HotelCalendarScreen'>) {
  const { start, end, close, closeWith } = useStayChoice(route.params.fromHome);
  const holidays = useAppSelector(selectPublicHolidays);
  return (
    <Screen scrolls={false} header={<CloseButton onPress={close} />}>
      <CalendarScreen
        holidays={holidays}
        mode="roundTrip"
        screenType="hotel"
        startDate={start}
        endDate={end}
        onApplyDate={(first, last) => {
          if (first && last && first <= last) return closeWith(first, last, 'picker');
          store.dispatch(showAlert({ type: 'error', msg: 'Lütfen geçerli bir tarih aralığı seçiniz.' }));
          close();
        }}
      />
    </Screen>
  );
}
