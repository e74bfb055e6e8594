import { devLog } from '@/core/helpers/dev-log';
import { getAgreementByPath } from '@/core/helpers/legal-pages';
import { pause } from '@/core/helpers/pause';
import { trimAddress } from '@/core/helpers/trim-address';
import { openHotelPage } from '@/core/navigation/open-hotel-page';
import { navigate } from '@/core/navigation/reference';
import { HotelSearchService } from '@/core/services/hotel-search-service';
import { endMessageOfClosedPage } from '@/core/services/messages';
import { settings } from '@/core/settings';
import type { AppDispatch } from '@/core/store';
import { removeWebViewLink, setWebViewLink } from '@/core/store/app-navigation';
import { refreshStayDates } from '@/core/store/hotel';

import { HotelDeepLinkHandler, isWebAddress, SEARCH_PREFIX } from './hotel-deep-link-handler';

/** Pages of the web site that open in the sheet, wherever in the link their path begins. */
const accountPageMarkers = ['/user/reset', '/reservation/activate', '/payment'];

const linkMarkers = [settings.SITE_DOMAIN, settings.SHORT_LINK_DOMAIN, 'zentravoya://'];

const tabRoots = ['Home', 'Search', 'Reservation', 'AccountStack', 'Splash'];

const TABS_SETTLE_MS = 100;

const HOTEL_PREFIX = 'hotel/detailid/';

/** Navigation of the container or of a screen; only the container knows the route in focus. */
interface LinkNavigation {
  navigate: unknown;
  getCurrentRoute?(): { name: string } | undefined;
}

/** Address of the account page that a link opens. */
export function accountPage(link: string) {
  const marker = accountPageMarkers.find((text) => link.includes(text));
  return marker && settings.RUVUR_BACKREF + link.slice(link.indexOf(marker));
}

/** What follows one of our domains or the app's scheme, else the whole link. */
function extractPath(link: string) {
  const marker = linkMarkers.find((text) => link.includes(text));
  if (!marker) return link;
  const path = link.slice(link.indexOf(marker) + marker.length).replace(/^\//, '');
  // A foreign address behind ours must not open as if the app had sent the traveller there.
  return isWebAddress(path) ? '' : path;
}

/** Closes what lies above the tabs, so that the link's page opens over them. */
async function returnToTabs(navigation: LinkNavigation) {
  const route = navigation.getCurrentRoute?.();
  if (!route || tabRoots.includes(route.name)) return;
  try {
    navigate('TabNavigator');
    endMessageOfClosedPage();
    await pause(TABS_SETTLE_MS);
  } catch (error) {
    // The page then opens above the others.
    devLog('DeepLinkManager: Error resetting navigation:', error);
  }
}

async function openPath(path: string, navigation: LinkNavigation, dispatch: AppDispatch) {
  const agreement = getAgreementByPath(path);
  if (agreement) {
    dispatch(setWebViewLink({ url: agreement.URI, title: agreement.TITLE }));
    return;
  }
  // Removes the page of an earlier link, which would cover the new one.
  dispatch(removeWebViewLink());
  if (path.startsWith(SEARCH_PREFIX)) {
    await HotelDeepLinkHandler.handle(path, dispatch, navigation);
    return;
  }
  const page = (path.split('?')[0] ?? '').trim();
  const hotelPage = page.replace(/^\//, '');
  if (hotelPage.startsWith(HOTEL_PREFIX)) {
    const id = trimAddress(hotelPage.slice(HOTEL_PREFIX.length));
    if (!id) return;
    // The stored stay may have begun since the app was last used.
    dispatch(refreshStayDates());
    openHotelPage({ id });
    return;
  }
  if (page && page !== '/') await HotelSearchService.routing(page, navigation);
}

export const DeepLinkManager = {
  /** Completes once the link is routed; never fails. */
  async handle(url: string, navigation: LinkNavigation | null | undefined, dispatch: AppDispatch) {
    try {
      // The marketing service's SDK handles its own links.
      if (!url || url.includes('insiderzentravoya')) return;
      const address = accountPage(url);
      const path = extractPath(url);
      if (!address && !path.trim()) return;
      if (address) {
        dispatch(setWebViewLink({ url: address }));
        return;
      }
      if (!navigation) {
        devLog('DeepLinkManager: Navigation is null');
        return;
      }
      await returnToTabs(navigation);
      await openPath(path, navigation, dispatch);
    } catch (error) {
      devLog('DeepLinkManager: Error handling deep link:', error);
    }
  },
};
