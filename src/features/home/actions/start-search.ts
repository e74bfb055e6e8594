import { openHotelPage } from '@/core/navigation/open-hotel-page';
import { openTourPage } from '@/core/navigation/open-tour-page';
import { navigate } from '@/core/navigation/reference';
import { Failure } from '@/core/services/failures';
import { HotelSearchService } from '@/core/services/hotel-search-service';
import { showErrorMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { selectHotelMenu } from '@/core/store/config';
import {
  selectHotelState,
  selectSearchTerm,
  setAnalyticsListId,
  setAnalyticsLocationId,
  setSearchNavigation,
  setSearchTerm,
} from '@/core/store/hotel';
import { selectTour } from '@/core/store/tour';
import { TourSearchService } from '@/features/tours/actions/tour-search-service';
import { showDialog } from '@/platform/dialog';

/** Searches with the hotel form, or opens the page of the one hotel that it names. */
export function startHotelSearch() {
  const { dispatch, getState } = store;
  const menu = selectHotelMenu(getState()) ?? [];
  if (!selectSearchTerm(getState()).name) dispatch(setSearchTerm(menu.find(({ isDefault }) => isDefault) ?? {}));

  const criteria = selectHotelState(getState());
  const missing = new HotelSearchService(criteria).getValidationSearchText(menu);
  if (missing) return showErrorMessage(new Failure('app', missing));

  if (criteria.searchTerm.type === 'Hotel') {
    dispatch(setSearchNavigation(true));
    const { webId = '', name, isPremium } = criteria.searchTerm;
    openHotelPage({ id: webId, name, isPremium });
  } else {
    dispatch(setAnalyticsListId('search_list'));
    dispatch(setAnalyticsLocationId('search'));
    navigate('HotelStack', { screen: 'HotelListScreen' });
  }
}

export function startTourSearch() {
  const { searchTerm, dateTime, customers } = selectTour(store.getState());
  const missing = new TourSearchService(searchTerm, dateTime, customers).validate();
  if (missing) return showDialog('', missing);

  const { id, label, type, url } = searchTerm;
  if (type === 'TourCategory') {
    navigate('HotelStack', { screen: 'TourList' });
  } else if (type === 'Tour') {
    openTourPage({ id, name: label, url });
  }
}
