import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { sendAdjustEvent } from '@/core/analytics/adjust-events';
import { sendHardalEvent } from '@/core/analytics/hardal';
import { createLatest } from '@/core/helpers/latest';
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
  setHotelListData,
} from '@/core/store/hotel';
import { crashReporter } from '@/platform/crash-reporter';

import { toListData, withoutRows } from '../logic/list-data';
import { filterReport, searchAttribute, searchEvent, type SearchCriteria } from '../logic/search-reports';

/** A screen that shows the results of the one hotel list. */
export interface ResultScreen {
  /** False from the moment at which the screen is being left. */
  isFocused(): boolean;
  goBack(): void;
  setLoading(isLoading: boolean): void;
}

/** All result screens fill the same list, so the newest search of any of them wins. */
const newest = createLatest();
let searching: ResultScreen | undefined;
/** The map lies over the list. */
const openScreens = new Set<ResultScreen>();

function setSearching(screen: ResultScreen | undefined) {
  if (searching !== screen) searching?.setLoading(false);
  searching = screen;
  screen?.setLoading(true);
}

function report(criteria: SearchCriteria, answer: HotelSearchResult) {
  crashReporter.setAttribute('hotel-list', searchAttribute(criteria));
  if (criteria.analyticsListId !== 'category_list') sendAdjustEvent('search', searchEvent(criteria));
  const filters = filterReport(criteria, answer);
  if (!filters) return;
  sendAdjustEvent('otel_filtreleme', filters.adjust);
  void sendHardalEvent('filter_apply', filters.hardal, filters.page);
}

const openNamedHotel = ({ webId = '', name, isPremium }: HotelSearchTerm) =>
  openHotelPage({ id: webId, name, isPremium }, { fromList: true });

/** Answers a raised search trigger, which is lowered as soon as it is served: a later change raises it anew. */
export async function searchHotels(screen: ResultScreen, mapRegion?: MapRegion) {
  const criteria = selectHotelState(store.getState());
  const { searchTerm, searchTermTemp, hotelListData } = criteria;
  if (searchTermTemp?.type === 'Hotel') {
    // The trigger stays up: back from that hotel, the list searches for its own destination.
    store.dispatch(removeSearchTermTemp());
    screen.setLoading(false);
    return openNamedHotel(searchTermTemp);
  }
  store.dispatch(closeSearchTrigger());
  if (searchTerm.type === 'Hotel') {
    screen.setLoading(false);
    return openNamedHotel(searchTerm);
  }

  const ticket = newest.start();
  setSearching(screen);
  try {
    const answer = await new HotelSearchService(criteria, mapRegion).search(ticket.signal);
    if (!ticket.isLatest()) return;
    report(criteria, answer);
    store.dispatch(setHotelListData(toListData(hotelListData, answer)));
  } catch (error) {
    if (!ticket.isLatest()) return;
    const isInFront = screen.isFocused();
    // A list that comes to the front without its record searches at once, and would only fail once more.
    const leadsToList = isInFront && openScreens.size > 1;
    store.dispatch(leadsToList ? setHotelListData(withoutRows(hotelListData ?? {})) : removeHotelListData());
    showErrorMessage(error);
    if (isInFront) screen.goBack();
  }
  setSearching(undefined);
}

/** The search of a screen that has closed is given up, and left to the next screen if there still is a list. */
export function leaveResults(screen: ResultScreen) {
  openScreens.delete(screen);
  if (searching !== screen) return;
  newest.cancel();
  searching = undefined;
  store.dispatch(openSearchTrigger());
}

/**
 * For the screens that show the list: whichever is in front searches when the list asks for it. There is nothing to
 * call for that; `searchHotel` is for a search besides.
 */
export function useHotelSearch() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isAskedFor = useAppSelector((state) => selectHotelListData(state)?.searchTrigger) ?? false;
  const [isLoading, setLoading] = useState(false);
  const [screen] = useState<ResultScreen>(() => ({
    isFocused: () => navigation.isFocused(),
    goBack: () => navigation.goBack(),
    setLoading,
  }));

  useEffect(() => {
    if (isFocused && isAskedFor) void searchHotels(screen);
  }, [isFocused, isAskedFor, screen]);
  useEffect(() => {
    openScreens.add(screen);
    return () => leaveResults(screen);
  }, [screen]);

  return {
    /** Already true while the search is about to start, so that no old row flashes up. */
    loading: isLoading || (isFocused && isAskedFor),
    searchHotel: (mapRegion?: MapRegion) => searchHotels(screen, mapRegion),
    setLoading,
  };
}
