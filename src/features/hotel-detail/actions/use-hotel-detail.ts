import { useEffect, useRef } from 'react';
import { shallowEqual } from 'react-redux';

import { usePageLoad } from '@/components/product-page/use-page-load';
import { logViewItem } from '@/core/analytics/room-events';
import type { TransportLegs } from '@/core/records/hotel-page';
import type { HotelSearchType } from '@/core/records/hotel-search';
import { type RootState, store } from '@/core/store';
import { selectUser, setVisitedHotels } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';
import {
  clearDirectNavigationInfo,
  openSearchTrigger,
  removeHomepageListInfo,
  removeSelectedTransport,
  selectHotelDetail,
  selectHotelState,
  setAllSelectedTransport,
  setHotelDetailData,
  setPricedAirport,
  setSearchNavigation,
} from '@/core/store/hotel';
import { crashReporter } from '@/platform/crash-reporter';

import { firstRoom, keptTransport, proposedTransport, visitedHotel } from '../logic/page-data';

import { HotelDetailService } from './hotel-detail-service';

interface HotelToLoad {
  hotelId: string | number;
  /** The name known where the page was opened; may be empty. */
  hotelName: string;
  hotelDetailType: HotelSearchType;
  isPremium: boolean;
  /** Flights and transfers chosen before the page opened. */
  transport?: TransportLegs;
}

function reportLoad({ hotelId, hotelName, hotelDetailType }: HotelToLoad) {
  const { accommodationDate, customers } = selectHotelState(store.getState());
  const details = {
    hotelId,
    hotelName,
    hotelDetailType: hotelDetailType === 'package' ? hotelDetailType : 'N/A',
    accommodationDate: accommodationDate.dateText,
    customers: `${customers.customersText} ${customers.childAges.join(',')}`,
  };
  crashReporter.setAttribute('hotel-detail', JSON.stringify(details));
}

const selectCriteria = (state: RootState) => {
  const { accommodationDate, customers } = selectHotelState(state);
  return { accommodationDate, customers };
};

/** Loads the data of a hotel's page, with the criteria that are stored now. */
export function useHotelDetail(hotel: HotelToLoad) {
  const { hotelId, hotelName, hotelDetailType, isPremium, transport } = hotel;
  const earlierTransport = useRef(transport);
  /** What the last request named. */
  const airport = useRef<string>(undefined);

  const {
    page: hotelDetail,
    setLoading,
    reload,
  } = usePageLoad({
    criteria: useAppSelector(selectCriteria, shallowEqual),
    stored: useAppSelector(selectHotelDetail),
    ask(stay, signal) {
      reportLoad(hotel);
      const { memberId } = selectUser(store.getState());
      airport.current = selectHotelState(store.getState()).searchTerm.departureAirport?.code;
      const ofStandardPage = { hotelDetailType, departureAirport: airport.current, memberId };
      const criteria = { hotelId, ...stay, ...(!isPremium && ofStandardPage) };
      return new HotelDetailService(criteria).getHotelDetail(signal);
    },
    keep(page) {
      store.dispatch(setPricedAirport(airport.current));
      store.dispatch(setHotelDetailData(page));
      store.dispatch(setVisitedHotels(visitedHotel(page, hotelName)));
      const earlier = earlierTransport.current;
      const legs = earlier ? keptTransport(page, earlier) : proposedTransport(page);
      store.dispatch(hotelDetailType === 'package' ? setAllSelectedTransport(legs) : removeSelectedTransport());
      void logViewItem(firstRoom(page), page);
      earlierTransport.current = undefined;
    },
  });
  useEffect(() => endListContext, []);

  return {
    hotelDetail,
    setLoading,
    /** Loads the page again, and makes the list below search with the stored criteria, too. */
    reload() {
      store.dispatch(openSearchTrigger());
      reload();
    },
  };
}

/** Clears where this page was opened from, so that reports of the next page don't repeat it. */
function endListContext() {
  store.dispatch(removeHomepageListInfo());
  store.dispatch(setSearchNavigation(false));
  store.dispatch(clearDirectNavigationInfo());
}
