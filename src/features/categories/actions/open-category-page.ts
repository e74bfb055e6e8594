import { navigationRef } from '@/core/navigation/reference';
import { HotelSearchService } from '@/core/services/hotel-search-service';
import { store } from '@/core/store';
import { setAnalyticsListId, setAnalyticsLocationId } from '@/core/store/hotel';

/** Tells analytics that whatever opens next was found in the menu. */
export function reportCategoryMenu() {
  store.dispatch(setAnalyticsListId('category_list'));
  store.dispatch(setAnalyticsLocationId('category'));
}

export function openCategoryPage(url = '') {
  reportCategoryMenu();
  void HotelSearchService.routing(url, navigationRef);
}
