/*
 * Searches for airports while the traveller types and stores the one that is pressed. The route's
 * params decide where it goes: the direction picks the departure or the arrival of a flight, and
 * the searchType dynamicPack sends it to the hotel search instead. The typed text feeds
 * useAirports, whose results become the list.
 */
import { StyleSheet, View } from 'react-native';

import { CloseButton } from '@/components/close-button';
import { CustomTextInput } from '@/components/fields/custom-text-input';
import { HighlightedListItem } from '@/components/lists/highlighted-list-item';
import { Screen } from '@/components/screen';
import { useCloseScreen } from '@/components/use-close-screen';
import type { FlightModalRoutes, ScreenProps } from '@/core/navigation/routes';
import type { AirportRecord } from '@/core/records/flight';
import {
  selectArrivalAirport,
  selectDepartureAirport,
  setArrivalAirport,
  setDepartureAirport,
} from '@/core/store/airport';
import { showAlert } from '@/core/store/alert';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setHotelAirport } from '@/core/store/hotel';
import { Drawing } from '@/icons/drawing';

import { useAirports } from '../actions/use-airports';
import { airportPlace, airportTitle, isDeparture } from '../logic/airports';

/** From where, or where to: for a flight, or for a hotel with its flights. */
export function AirportSearchScreen({ route }: ScreenProps<FlightModalRoutes, 'AirportSearch'>) {
  // Renamed because useAirports returns a function called type as well.
  const { type: direction, searchType } = route.params;
  const isStart = isDeparture(direction);
  const dispatch = useAppDispatch();
  const { closeByPress } = useCloseScreen();
  // The end that is not being chosen, needed only for the comparison in choose. While it is unset,
  // its code is undefined and equals no airport's code.
  const otherEnd = useAppSelector(isStart ? selectArrivalAirport : selectDepartureAirport);
  // With the default search, fewer than 2 letters empty the list, and longer texts are searched
  // for once the typing has paused for 300 ms.
  const { typed, type, airports } = useAirports();

  // The order of the cases matters: a hotel's airport is stored without being compared with the
  // flight's ends. For a flight, picking the airport of the other end shows an error and leaves
  // both ends as they were.
  function choose(airport: AirportRecord) {
    if (searchType === 'dynamicPack') dispatch(setHotelAirport(airport));
    else if (airport.code === otherEnd?.code) {
      dispatch(showAlert({ type: 'error', msg: 'Kalkış ve Varış Havalimanı aynı olamaz!' }));
    } else dispatch((isStart ? setDepartureAirport : setArrivalAirport)(airport));
  }

  return (
    <Screen
      header={
        <View>
          <CloseButton onPress={() => closeByPress()} />
          <View style={styles.field}>
            <CustomTextInput
              testID="airport-search-input"
              autoFocus
              placeholder={isStart ? 'Kalkış Havalimanı' : 'Varış Havalimanı'}
              icon={<Drawing name="PinIcon" width={18} height={18} />}
              value={typed}
              onChangeText={type}
            />
          </View>
        </View>
      }
    >
      {airports.map((airport, index) => (
        <HighlightedListItem
          key={airport.code}
          testID={`airport-item-${index}`}
          name={airportTitle(airport)}
          categoryLabel={airportPlace(airport)}
          searchText={typed}
          onPress={() => closeByPress(() => choose(airport))}
        />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({ field: { paddingHorizontal: 20 } });
