/*
 * Searches airports as the user types and stores the one pressed. The route's direction decides
 * the placeholder and which end of the flight is set; its search type decides whether the choice
 * goes to the hotel search instead. useTypedSearch supplies the text and the results, and a press
 * hands the choice to closeByPress as a callback.
 */
import { CloseButton } from '@/components/close-button';
import { colors } from '@/components/colors';
import { HighlightedListItem } from '@/components/lists/highlighted-list-item';
import { SearchPage } from '@/components/lists/search-page';
import { fonts } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import type { FlightModalRoutes, ScreenProps } from '@/core/navigation/routes';
import type { AirportRecord } from '@/core/records/flight';
import { AirportAPI } from '@/core/services/airport-api';
import { useTypedSearch } from '@/core/services/use-typed-search';
import { store } from '@/core/store';
import {
  selectArrivalAirport,
  selectDepartureAirport,
  setArrivalAirport,
  setDepartureAirport,
} from '@/core/store/airport';
import { showAlert } from '@/core/store/alert';
import { useAppSelector } from '@/core/store/hooks';
import { setHotelAirport } from '@/core/store/hotel';
import { Drawing } from '@/icons/drawing';

import { airportPlace, airportTitle, isDeparture } from '../logic/airports';

/** Chooses an airport for a flight or for a hotel package. */
export function AirportSearchScreen({ route }: ScreenProps<FlightModalRoutes, 'AirportSearch'>) {
  const { type: direction, searchType } = route.params;
  const isStart = isDeparture(direction);
  const { closeByPress } = useCloseScreen();
  // The end that isn't being chosen, kept for comparison: a start is held against the arrival, an
  // arrival against the start.
  const otherEnd = useAppSelector(isStart ? selectArrivalAirport : selectDepartureAirport);
  const { typed, marked, type, found } = useTypedSearch({
    search: (term, signal) => AirportAPI.searchAirports(term, signal),
    fewestLetters: 2,
    pauseMs: 300,
    empties: true,
    // The next letter searches again, so a failure isn't shown.
    onFailure: () => {},
  });

  // Hotel packages skip the comparison with the other end. For a flight, an equal code leaves both
  // airports as they are and raises an alert; with no other end chosen, otherEnd?.code is
  // undefined and the choice passes.
  function choose(airport: AirportRecord) {
    if (searchType === 'dynamicPack') store.dispatch(setHotelAirport(airport));
    else if (airport.code === otherEnd?.code) {
      store.dispatch(showAlert({ type: 'error', msg: 'Kalkış ve Varış Havalimanı aynı olamaz!' }));
    } else store.dispatch((isStart ? setDepartureAirport : setArrivalAirport)(airport));
  }

  // Nothing is listed until found holds an answer. Rows are keyed by code, so codes must be unique
  // within an answer.
  return (
    <SearchPage
      bar={<CloseButton onPress={() => closeByPress()} />}
      field={{
        testID: 'airport-search-input',
        autoFocus: true,
        placeholder: isStart ? 'Kalkış Havalimanı' : 'Varış Havalimanı',
        icon: <Drawing name="PinIcon" width={18} height={18} />,
        value: typed,
        onChangeText: type,
      }}
    >
      {found?.map((airport, index) => (
        <HighlightedListItem
          key={airport.code}
          testID={`airport-item-${index}`}
          name={airportTitle(airport)}
          categoryLabel={airportPlace(airport)}
          searchText={marked}
          matchStyle={matchStyle}
          onPress={() => closeByPress(() => choose(airport))}
        />
      ))}
    </SearchPage>
  );
}

const matchStyle = { color: colors.accent, fontFamily: fonts.bold };
