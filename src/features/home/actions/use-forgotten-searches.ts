import { useWhenInFront } from '@/components/use-when-in-front';
import { store } from '@/core/store';
import { removeHotelListData } from '@/core/store/hotel';
import { removeTourDetailData, removeTourListData } from '@/core/store/tour';

function forget() {
  store.dispatch(removeHotelListData());
  store.dispatch(removeTourListData());
  store.dispatch(removeTourDetailData());
}

/**
 * While the home screen is in front, no list or product page is open: what is stored of them, or was picked there,
 * belongs to no search. A hotel's page stays until the next one opens, for the report of a payment that is still under way.
 */
export const useForgottenSearches = () => useWhenInFront(forget);
