/*
 * Shows a search field over a menu while nothing is typed, and over grouped suggestions once there
 * is text. Picks from both lists go through one function, which either opens the themes or closes
 * the screen and stores the term. A position found by the phone ends in the same closing step. The
 * route's `fromList` decides which of two store actions receives the term.
 */
import { StyleSheet } from 'react-native';

import { Header } from '@/components/bars/header';
import { SearchPage } from '@/components/lists/search-page';
import { fontSizes } from '@/components/size-classes';
import { useCloseScreen } from '@/components/use-close-screen';
import { navigate } from '@/core/navigation/reference';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import type { HotelSearchTerm } from '@/core/records/hotel-search';
import { HotelAPI } from '@/core/services/hotel-api';
import { useTypedSearch } from '@/core/services/use-typed-search';
import { store } from '@/core/store';
import { selectHotelMenu } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';
import { setSearchTerm, setSearchTermTemp } from '@/core/store/hotel';
import { Drawing } from '@/icons/drawing';

import { useNearby } from '../actions/use-nearby';
import { nearbyTerm } from '../logic/nearby';
import { leadsToThemes, pickTerm } from '../logic/suggestions';
import { HotelMenu } from '../parts/search/hotel-menu';
import { SuggestionGroups } from '../parts/search/suggestion-groups';

/** Chooses the destination. Opened from the result list, the choice waits for the next search. */
export function HotelSearchScreen({ route }: ScreenProps<HotelModalRoutes, 'HotelSearchScreen'>) {
  const { fromList } = route.params;
  const { closeByPress } = useCloseScreen();
  const menu = useAppSelector(selectHotelMenu) ?? [];
  const { typed, marked, type, found, isBusy } = useTypedSearch({
    search: (term, signal) => HotelAPI.hotelSearchTerm({ term }, signal),
  });

  function choose(term: HotelSearchTerm) {
    // The dispatch is handed to closeByPress instead of run here, so the store changes as part of
    // closing.
    closeByPress(() => store.dispatch(fromList ? setSearchTermTemp(term) : setSearchTerm(term)));
  }

  // A position skips the check for themes, as it is already turned into a term.
  const nearby = useNearby((position) => choose(nearbyTerm(position)));

  function pick(entry: HotelSearchTerm) {
    // An entry that leads to themes is not stored here. `fromList` travels on, so that the next
    // screen still knows where the search was opened from.
    if (!leadsToThemes(entry)) return choose(pickTerm(entry));
    navigate('HotelModal', { screen: 'HotelThemes', params: { fromSearch: true, fromList } });
  }

  return (
    <SearchPage
      bar={<Header />}
      field={{
        testID: 'hotel-search-modal-input',
        placeholder: 'Otel, Şehir, Bölge veya Tema Adı',
        icon: <Drawing name="PinIcon" width={18} height={18} />,
        value: typed,
        onChangeText(text) {
          // Typing calls off a location request. Its late answer would otherwise choose a term and
          // close the screen in the middle of a word.
          nearby.cancel();
          type(text);
        },
        inputStyle: styles.text,
      }}
      isBusy={isBusy}
    >
      {typed ? (
        <SuggestionGroups suggestions={found ?? {}} typed={marked} onPick={pick} />
      ) : (
        <HotelMenu menu={menu} isLocating={nearby.isLocating} onNearby={nearby.locate} onPick={pick} />
      )}
    </SearchPage>
  );
}

const styles = StyleSheet.create({ text: { fontSize: fontSizes.md } });
