/*
 * Connects the shared calendar with the flight dates in the store. The route parameter selects
 * either the one-way date or the pair of round-trip dates, both for what the calendar shows at
 * first and for the actions that save the choice. Saving happens in the callback given to
 * `closeByPress`.
 */
import { CalendarScreen } from '@/components/calendar/calendar-screen';
import { CloseButton } from '@/components/close-button';
import { Screen } from '@/components/screen';
import { useCloseScreen } from '@/components/use-close-screen';
import { SelectWay } from '@/core/helpers/flight-enums';
import type { FlightModalRoutes, ScreenProps } from '@/core/navigation/routes';
import { store } from '@/core/store';
import { selectPublicHolidays } from '@/core/store/config';
import {
  selectOneWayDate,
  selectRoundDates,
  setFlightEndDate,
  setFlightOneWayDate,
  setFlightStartDate,
} from '@/core/store/flight';
import { useAppSelector } from '@/core/store/hooks';

/** Calendar for the day of a flight, or for those of the way there and back. */
export function FlightCalendarScreen({ route }: ScreenProps<FlightModalRoutes, 'FlightCalendarScreen'>) {
  // Any other value of `wayTurn` is treated as a round trip.
  const isOneWay = route.params.wayTurn === SelectWay.OneWay;
  const { closeByPress } = useCloseScreen();
  const oneWayDate = useAppSelector(selectOneWayDate);
  const { firstDay, endDay } = useAppSelector(selectRoundDates);

  const holidays = useAppSelector(selectPublicHolidays);
  return (
    <Screen scrolls={false} header={<CloseButton onPress={() => closeByPress()} />}>
      <CalendarScreen
        holidays={holidays}
        mode={isOneWay ? 'oneWay' : 'roundTrip'}
        screenType="flight"
        startDate={isOneWay ? oneWayDate : firstDay}
        endDate={isOneWay ? undefined : endDay}
        onApplyDate={(start, end) => {
          // Without a first day nothing is saved and the screen stays open.
          if (!start) return;
          closeByPress(() => {
            store.dispatch((isOneWay ? setFlightOneWayDate : setFlightStartDate)(start));
            // If a round trip comes back with only its first day, no end date is dispatched.
            if (!isOneWay && end) store.dispatch(setFlightEndDate(end));
          });
        }}
      />
    </Screen>
  );
}
