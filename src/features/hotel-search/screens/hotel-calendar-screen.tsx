import { CalendarScreen } from '@/components/calendar/calendar-screen';
import type { HotelModalRoutes } from '@/core/navigation/routes';
import { showAlert } from '@/core/store/alert';
import { useAppDispatch } from '@/core/store/hooks';

import { useStayChoice } from '../actions/use-stay-choice';
import { CalendarPage } from '../parts/search/calendar-page';

interface HotelCalendarScreenProps {
  route: { params?: HotelModalRoutes['HotelCalendarScreen'] };
}

/** The stay of a search. */
export function HotelCalendarScreen({ route }: HotelCalendarScreenProps) {
  const { start, end, keep, close } = useStayChoice(route.params?.fromHome ?? false);
  const dispatch = useAppDispatch();
  return (
    <CalendarPage onClose={close}>
      <CalendarScreen
        mode="roundTrip"
        screenType="hotel"
        startDate={start}
        endDate={end}
        onApplyDate={(first, last) => {
          if (first && last && first <= last) keep(first, last, 'picker');
          else dispatch(showAlert({ type: 'error', msg: 'Lütfen geçerli bir tarih aralığı seçiniz.' }));
          close();
        }}
      />
    </CalendarPage>
  );
}
