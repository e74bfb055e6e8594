import { createResultSearch, type ResultScreen } from '@/components/results/result-search';
import { sendAdjustEvent } from '@/core/analytics/adjust-events';
import { sendHardalEvent } from '@/core/analytics/hardal';
import { openHotelPage } from '@/core/navigation/open-hotel-page';
import type { HotelSearchResult, HotelSearchTerm, MapRegion } from '@/core/records/hotel-search';
import { HotelSearchService } from '@/core/services/hotel-search-service';
import { showErrorMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import {
  closeSearchTrigger,
  openSearchTrigger,
  removeHotelListData,
  removeSearchTermTemp,
  selectHotelListData,
  selectHotelState,
  setHotelListCurrentPage,
  setHotelListData,
  setSearchValuesFromTemp,
} from '@/core/store/hotel';
import { crashReporter } from '@/platform/crash-reporter';

import { toListData, withoutRows } from '../logic/list-data';
import { filterReport, searchAttribute, searchEvent, type SearchCriteria } from '../logic/search-reports';

function report(criteria: SearchCriteria, answer: HotelSearchResult) {
  crashReporter.setAttribute('hotel-list', searchAttribute(criteria));
  if (criteria.analyticsListId !== 'category_list') sendAdjustEvent('search', searchEvent(criteria));
  const filters = filterReport(criteria, answer);
  if (!filters) return;
  sendAdjustEvent('otel_filtreleme', filters.adjust);
  void sendHardalEvent('filter_apply', filters.hardal, filters.page);
}

interface HotelCriteria {
  hotel: SearchCriteria;
  mapRegion?: MapRegion;
}

export const hotelResults = createResultSearch<HotelCriteria, HotelSearchResult>({
  ask: ({ hotel, mapRegion }, signal) => new HotelSearchService(hotel, mapRegion).search(signal),
  store(answer, { hotel }) {
    report(hotel, answer);
    store.dispatch(setHotelListData(toListData(hotel.hotelListData, answer)));
  },
  failed(error, { hotel }, leadsToList) {
    // A list that comes to the front without its record searches at once, and would only fail once more.
    const next = leadsToList ? setHotelListData(withoutRows(hotel.hotelListData ?? {})) : removeHotelListData();
    store.dispatch(next);
    showErrorMessage(error);
  },
  givenUp: () => store.dispatch(openSearchTrigger()),
});

/** It may lie elsewhere than the list's hotels: its page doesn't take over their kind of search. */
const openNamedHotel = ({ webId = '', name, isPremium }: HotelSearchTerm) =>
  openHotelPage({ id: webId, name, isPremium });

/** Answers a raised search trigger, which is lowered as soon as it is served: a later change raises it anew. */
export async function searchHotels(screen: ResultScreen, mapRegion?: MapRegion) {
  const hotel = selectHotelState(store.getState());
  store.dispatch(closeSearchTrigger());
  if (hotel.searchTerm.type === 'Hotel') {
    screen.setLoading(false);
    return openNamedHotel(hotel.searchTerm);
  }
  await hotelResults.search(screen, { hotel, mapRegion });
}

/**
 * For screens with hotel results, which search by themselves when the list asks for it. `searchHotel` starts another
 * search.
 */
export function useHotelSearch() {
  const isAskedFor = useAppSelector((state) => selectHotelListData(state)?.searchTrigger) ?? false;
  const { screen, loading, setLoading } = hotelResults.useResultScreen(isAskedFor, searchHotels);
  return { loading, setLoading, searchHotel: (mapRegion?: MapRegion) => searchHotels(screen, mapRegion) };
}

/** Applies the changes above the list and searches. A single hotel's page opens, and the list keeps its destination. */
export function commitHotelSearch() {
  const { searchTermTemp: newTerm } = selectHotelState(store.getState());
  const isHotel = newTerm?.type === 'Hotel';
  store.dispatch(setSearchValuesFromTemp({ forList: !isHotel }));
  if (!isHotel) return store.dispatch(setHotelListCurrentPage(1));
  store.dispatch(removeSearchTermTemp());
  openNamedHotel(newTerm);
}
