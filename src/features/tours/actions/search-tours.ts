import { StackActions } from '@react-navigation/native';

import { createResultSearch, type ResultScreen } from '@/components/results/result-search';
import { openTourPage } from '@/core/navigation/open-tour-page';
import { navigationRef } from '@/core/navigation/reference';
import type { TourListData } from '@/core/records/tour';
import { Failure } from '@/core/services/failures';
import { showErrorMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import {
  closeTourSearchTrigger,
  openTourSearchTrigger,
  removeTourDetailData,
  removeTourListData,
  selectTour,
  selectTourListData,
  setTourListCurrentPage,
  setTourListData,
  setTourSearchValuesFromTemp,
} from '@/core/store/tour';

import { withPeriod } from '../logic/filter-choice';
import { newTourList } from '../logic/search-query';

import { TourSearchService } from './tour-search-service';

export const tourResults = createResultSearch<TourSearchService, TourListData>({
  ask: (search, signal) => search.search(signal),
  store: (list) => store.dispatch(setTourListData(list)),
  failed() {
    store.dispatch(removeTourListData());
    showErrorMessage(new Failure('app', 'Tur arama işlemi sırasında bir hata oluştu.'));
  },
  givenUp: () => store.dispatch(openTourSearchTrigger()),
});

/** Answers a raised search trigger. A search for a single tour has no list: the tour's page replaces the screen. */
async function searchTours(screen: ResultScreen) {
  const { searchTerm, dateTime, customers, tourListData } = selectTour(store.getState());
  store.dispatch(closeTourSearchTrigger());
  if (searchTerm.type === 'Tour') {
    const { id, label, url } = searchTerm;
    store.dispatch(removeTourDetailData());
    return navigationRef.dispatch(StackActions.replace('TourDetail', { id, tourName: label, url }));
  }
  await tourResults.search(
    screen,
    new TourSearchService(searchTerm, dateTime, customers, withPeriod(tourListData, dateTime)),
  );
}

export function useTourSearch() {
  const isAskedFor = useAppSelector((state) => selectTourListData(state)?.searchTrigger) ?? false;
  return tourResults.useResultScreen(isAskedFor, searchTours);
}

/**
 * Applies the changes above the list and searches. For a single tour its page opens, and the list keeps its own search.
 * The stored page of a tour has the old search's prices.
 */
export function commitTourSearch() {
  const { searchTermTemp: newTerm, dateTimeTemp, customersTemp } = selectTour(store.getState());
  const isTour = newTerm?.type === 'Tour';
  store.dispatch(setTourSearchValuesFromTemp({ forList: !isTour }));
  store.dispatch(removeTourDetailData());
  if (!isTour) return store.dispatch(setTourListData(newTourList));
  // The rows belong to the old period or guests: back in front, the list searches again.
  if (dateTimeTemp || customersTemp) store.dispatch(setTourListCurrentPage(1));
  openTourPage({ id: newTerm.id, name: newTerm.label, url: newTerm.url });
}
