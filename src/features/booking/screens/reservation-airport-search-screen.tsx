import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { CustomTextInput } from '@/components/fields/custom-text-input';
import { InnerLoader } from '@/components/inner-loader';
import { HighlightedListItem } from '@/components/lists/highlighted-list-item';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import type { AirportRecord } from '@/core/records/flight';
import { ReservationAPI } from '@/core/services/reservation-api';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectReservationTransport, setReservationTransport } from '@/core/store/reservation';
import { useAirports } from '@/features/pickers/actions/use-airports';
import { airportPlace, airportTitle } from '@/features/pickers/logic/airports';
import { showDialog } from '@/platform/dialog';

/** Airports from which the agency brings guests to their hotel. */
const ofTheAgency = {
  search: async (term: string, signal: AbortSignal) =>
    (await ReservationAPI.searchAirports({ term }, signal))?.airports,
  pauseMs: 500,
  shortest: 3,
  onFailure: () => showDialog('Hata', 'Havaalanı arama işlemi sırasında bir hata oluştu.'),
};

export function ReservationAirportSearchScreen({ route }: ScreenProps<HotelModalRoutes, 'ReservationAirportSearch'>) {
  const isDeparture = route.params.tripType === 'departure';
  const dispatch = useAppDispatch();
  const { closeByPress } = useCloseScreen();
  const transport = useAppSelector(selectReservationTransport);
  const { typed, type, airports, isBusy } = useAirports(ofTheAgency);

  function choose(airport: AirportRecord) {
    const end = isDeparture ? 'departureAirport' : 'returnAirport';
    closeByPress(() => dispatch(setReservationTransport({ ...transport, [end]: airport })));
  }

  return (
    <Screen
      header={
        <View>
          <NavigationBar testID="reservation-airport-navigation-bar" title="Havalimanı Ara" />
          <View style={styles.search}>
            <Text look="prose">Lütfen havalimanını aşağıdaki listeden seçiniz.</Text>
            <CustomTextInput
              testID="reservation-airport-input"
              autoFocus
              placeholder={`${isDeparture ? 'Gidiş' : 'Dönüş'} Havalimanı Ara`}
              value={typed}
              onChangeText={type}
            />
          </View>
        </View>
      }
    >
      {isBusy && <InnerLoader />}
      {!isBusy &&
        airports.map((airport, index) => (
          <HighlightedListItem
            key={airport.ID ?? index}
            testID={`reservation-airport-item-${index}`}
            name={airportTitle(airport)}
            categoryLabel={airportPlace(airport)}
            searchText={typed}
            onPress={() => choose(airport)}
          />
        ))}
    </Screen>
  );
}

const styles = StyleSheet.create({ search: { paddingHorizontal: 20 } });
