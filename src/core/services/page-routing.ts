import { trimAddress } from '@/core/helpers/trim-address';
import { openHotelPage } from '@/core/navigation/open-hotel-page';
import { openTourPage } from '@/core/navigation/open-tour-page';
import { navigate, openInTabs } from '@/core/navigation/reference';
import type { HotelSearchTerm, PageRoute } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { refreshStayDates, removeHotelListData, setHotelListSearchType, setSearchTerm } from '@/core/store/hotel';
import { keepOverlay } from '@/core/store/keep-overlay';
import { hideLoader } from '@/core/store/loader';
import { removeTourListData, setTourSearchTerm } from '@/core/store/tour';
import { links } from '@/platform/links';

import { Failure } from './failures';
import { HotelAPI } from './hotel-api';
import { showAndThrow, showErrorMessage } from './messages';

function openOutside(address: string) {
  links.openAddress(address).catch(() => showErrorMessage(new Error(`URL açılamadı: ${address}`)));
}

const endsWith =
  (...endings: string[]) =>
  (address: string) =>
    endings.some((ending) => trimAddress(address).endsWith(ending));

/** Addresses with a screen of their own; the first row that fits counts. */
const fixedPages: [fits: (address: string) => boolean, open: (address: string) => void][] = [
  [endsWith('zv-club'), () => openInTabs('AccountStack', 'WhatIsZvClub')],
  [endsWith('resmi-tatil-gunleri'), () => openInTabs('Category', 'PublicHolidayScreen')],
  [endsWith('kayak-merkezleri'), () => openInTabs('Category', 'WinterHotels')],
  [endsWith('tatil-kampanyalari', 'kampanyalar'), () => navigate('HotelModal', { screen: 'CategoryCampaignScreen' })],
  [(address) => address.startsWith('http'), openOutside],
  [endsWith('otel-kategorileri'), () => navigate('HotelModal', { screen: 'HotelThemes' })],
];

function openTourCategory(route: PageRoute) {
  const name = route.name ?? '';
  store.dispatch(setTourSearchTerm({ caption: name, label: name, url: route.url ?? '', type: 'TourCategory' }));
  // Filters of the last category may not exist in this one.
  store.dispatch(removeTourListData());
  navigate('HotelStack', { screen: 'TourList' });
}

/** A search needs a name to show, whichever of its texts the route has. */
export const asSearchTerm = (route: HotelSearchTerm): HotelSearchTerm => ({
  ...route,
  name: route.name || route.label || route.title || '',
});

function openHotelCategory(route: PageRoute) {
  store.dispatch(setSearchTerm(asSearchTerm(route)));
  store.dispatch(setHotelListSearchType('hotel'));
  navigate('HotelStack', { screen: 'HotelListScreen', params: { url: route.url } });
}

function openSingleHotel(route: PageRoute) {
  // A list that lies beneath would take the hotel for its own search, and open it again on the way back.
  if (!store.getState().hotel.hotelListData?.data) {
    store.dispatch(setSearchTerm(asSearchTerm(route)));
    store.dispatch(setHotelListSearchType('hotel'));
  }
  openHotelPage({ id: route.webId ?? '', name: route.name });
}

const pagesByType: [fits: (type: string) => boolean, open: (route: PageRoute) => void][] = [
  [
    (type) => type.startsWith('DynamicPage'),
    ({ url, name }) =>
      navigate('HotelModal', { screen: 'TourCategories', params: { url: url ?? '', title: name ?? '' } }),
  ],
  [(type) => type === 'Tour', ({ url, name }) => openTourPage({ name, url })],
  [(type) => type === 'TourCategory', openTourCategory],
  [(type) => type === 'HotelCategory' || type === 'HotelRegion', openHotelCategory],
  [(type) => type === 'Hotel', openSingleHotel],
  [
    () => true,
    (route) => {
      store.dispatch(setSearchTerm(route));
      store.dispatch(removeHotelListData());
      navigate('HotelStack', { screen: 'HotelListScreen' });
    },
  ],
];

async function lookUp(address: string) {
  try {
    const endOverlay = keepOverlay();
    const answer = await HotelAPI.getRoute({ url: address }).finally(endOverlay);
    const { type } = answer;
    if (!type) throw new Failure('api', 'Yönlendirme işlemi yapılamadı.');
    store.dispatch(hideLoader());
    // A link may be older than the stay that it names, and an app that was left open older than today.
    store.dispatch(refreshStayDates());
    const route: PageRoute = { ...answer, hasDynamicPack: address.includes('kibris-otelleri') };
    pagesByType.find(([fits]) => fits(type))?.[1](route);
    return route;
  } catch (error) {
    return showAndThrow(error as object);
  }
}

async function route(link: string | null | undefined, navigation: object | null | undefined) {
  const address = link?.trim();
  if (!navigation || !address) {
    showErrorMessage(new Failure('api', navigation ? 'Yönlendirme işlemi yapılamadı.' : 'Yönlendirme yapılamadı.'));
    return undefined;
  }
  const fixedPage = fixedPages.find(([fits]) => fits(address));
  if (!fixedPage) return lookUp(address);
  fixedPage[1](address);
  return undefined;
}

/**
 * Opens the screen of a web-site address or slug. Answers the route that the server knew for it, if it was asked.
 *
 * `navigation` only has to exist: pages open through the app's container, so that a press still leads somewhere when
 * its screen has closed during the lookup.
 */
export function routePage(...request: Parameters<typeof route>) {
  const routed = route(...request);
  // The failure has been shown: callers needn't handle it.
  routed.catch(() => {});
  return routed;
}
