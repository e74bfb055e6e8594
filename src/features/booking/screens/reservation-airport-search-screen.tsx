/*
 * Lets the user look up an airport by typing and keeps the picked one as one end of the transport
 * stored with the reservation. The route's trip type decides which end is meant. Typed text goes
 * through the search hook to the reservation service, and the airports found come back as rows
 * with the marked text highlighted. Pressing a row closes the screen and writes the airport to the
 * store.
 */
import { NavigationBar } from '@/components/bars/navigation-bar';
import { HighlightedListItem } from '@/components/lists/highlighted-list-item';
import { SearchPage } from '@/components/lists/search-page';
import { fonts } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import type { AirportRecord } from '@/core/records/flight';
import { ReservationAPI } from '@/core/services/reservation-api';
import { useTypedSearch } from '@/core/services/use-typed-search';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { selectReservationTransport, setReservationTransport } from '@/core/store/reservation';
import { airportPlace, airportTitle } from '@/features/search-pages/logic/airports';
import { showDialog } from '@/platform/dialog';

/** The agency's own airport search. */
export function ReservationAirportSearchScreen({ route }: ScreenProps<HotelModalRoutes, 'ReservationAirportSearch'>) {
  // Each trip type other than 'departure' counts as the return, both in the placeholder and in the
  // field that `choose` fills.
  const isDeparture = route.params.tripType === 'departure';
  const { closeByPress } = useCloseScreen();
  const transport = useAppSelector(selectReservationTransport);
  const { typed, marked, type, found, isBusy } = useTypedSearch({
    search: (term, signal) => ReservationAPI.searchAirports({ term }, signal),
    empties: true,
    onFailure: () => showDialog('Hata', 'Havaalanı arama işlemi sırasında bir hata oluştu.'),
  });

  // Merges the pick into the transport read at render. The spread keeps the opposite end: with `{
  // returnAirport: X }` stored and a departure picked, the result is `{ returnAirport: X,
  // departureAirport: airport }`. Without it, picking one end would drop the other.
  function choose(airport: AirportRecord) {
    const end = isDeparture ? 'departureAirport' : 'returnAirport';
    // The dispatch is handed over as a callback, so `closeByPress` decides when it runs.
    closeByPress(() => store.dispatch(setReservationTransport({ ...transport, [end]: airport })));
  }

  return (
    <SearchPage
      bar={<NavigationBar testID="reservation-airport-navigation-bar" title="Havalimanı Ara" />}
      intro="Lütfen havalimanını aşağıdaki listeden seçiniz."
      field={{
        testID: 'reservation-airport-input',
        autoFocus: true,
        placeholder: `${isDeparture ? 'Gidiş' : 'Dönüş'} Havalimanı Ara`,
        value: typed,
        onChangeText: type,
      }}
      isBusy={isBusy}
    >
      {found?.airports?.map((airport, index) => (
        <HighlightedListItem
          key={airport.ID ?? index}
          testID={`reservation-airport-item-${index}`}
          name={airportTitle(airport)}
          categoryLabel={airportPlace(airport)}
          searchText={marked}
          matchStyle={matchStyle}
          onPress={() => choose(airport)}
        />
      ))}
    </SearchPage>
  );
}

// eslint-disable-next-line no-restricted-syntax -- this page alone marks what was typed in orange
const matchStyle = { color: '#ea5a0e', fontFamily: fonts.bold };
