import { isSameId } from '@/core/helpers/ids';
import { openHotelPage } from '@/core/navigation/open-hotel-page';
import { navigate } from '@/core/navigation/reference';
import type { RootRoutes } from '@/core/navigation/routes';
import type { RedirectTarget } from '@/core/records/member';
import { store } from '@/core/store';
import { selectRedirectTo, setRedirectTo } from '@/core/store/account';
import { selectSearchTerm } from '@/core/store/hotel';
import { removeTourDetailData, selectTourDetail } from '@/core/store/tour';

import { findHotel, findPendingFavourite, isHotelList } from '../logic/redirect-target';

/** Takes the page that sent the guest to sign in out of the store. The caller has to open it: so it opens once. */
export function takeRedirectTarget() {
  const target = selectRedirectTo(store.getState());
  if (target) store.dispatch(setRedirectTo(null));
  return target;
}

/** False for a hotel list whose destination has been removed since, or has given way to a single hotel. */
export function isStillWanted(target: RedirectTarget) {
  const { name, url, type } = selectSearchTerm(store.getState());
  return !isHotelList(target) || (!!(name || url) && type !== 'Hotel');
}

export function openRedirectTarget(target: RedirectTarget) {
  const page = findHotel(target);
  if (page) return openHotelPage(page.hotel, page.opener);
  // A tour's page opens as it was left, but not with the departure of another one that was looked at since.
  const isSameTour = isSameId(findPendingFavourite(target)?.id, selectTourDetail(store.getState()).headerId);
  if (!isSameTour) store.dispatch(removeTourDetailData());
  const { screen, params } = typeof target === 'string' ? { screen: target } : target;
  if (screen) navigate(screen as keyof RootRoutes, params as RootRoutes[keyof RootRoutes]);
}
