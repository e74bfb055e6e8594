import { openHotelPage } from '@/core/navigation/open-hotel-page';
import { navigate } from '@/core/navigation/reference';
import type { RootRoutes } from '@/core/navigation/routes';
import type { RedirectTarget } from '@/core/records/member';
import { store } from '@/core/store';
import { selectRedirectTo, setRedirectTo } from '@/core/store/account';

import { findHotel } from '../logic/redirect-target';

/** Takes the page that sent the guest to sign in out of the store. The caller has to open it: so it opens once. */
export function takeRedirectTarget() {
  const target = selectRedirectTo(store.getState());
  if (target) store.dispatch(setRedirectTo(null));
  return target;
}

export function openRedirectTarget(target: RedirectTarget) {
  const page = findHotel(target);
  if (page) return openHotelPage(page.hotel, page.opener);
  const { screen, params } = typeof target === 'string' ? { screen: target } : target;
  if (screen) navigate(screen as keyof RootRoutes, params as RootRoutes[keyof RootRoutes]);
}
