import { useEffect, useRef, useState } from 'react';
import { shallowEqual } from 'react-redux';

import { usePageLoad } from '@/components/product-page/use-page-load';
import { logViewItem } from '@/core/analytics/room-events';
import type { HotelDetailData, PickedTransport, TransportLeg } from '@/core/records/hotel-page';
import type { HotelSearchType } from '@/core/records/hotel-search';
import type { PackageFlight, PackageTransfer } from '@/core/records/package-transport';
import { showWarning, whenPageIsFree } from '@/core/services/messages';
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
  setSelectedTransport,
} from '@/core/store/hotel';
import { crashReporter } from '@/platform/crash-reporter';

import { firstRoom, visitedHotel } from '../logic/page-data';
import { chosenTransport, keptTransport, lostText, transportChoice } from '../logic/transport';

import { HotelDetailService } from './hotel-detail-service';

interface HotelToLoad {
  hotelId: string | number;
  /** The name known where the page was opened; may be empty. */
  hotelName: string;
  hotelDetailType: HotelSearchType;
  isPremium: boolean;
  /** Flights and transfers picked before the page opened. */
  transport?: PickedTransport;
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

/** Shows a warning once no other message is up, such as the one that sent the traveller back to this page. */
function useWarning() {
  const [text, setText] = useState<string>();
  useEffect(() => {
    if (!text) return;
    return whenPageIsFree(() => {
      setText(undefined);
      showWarning(text);
    });
  }, [text]);
  return setText;
}

/** Loads the data of a hotel's page, with the criteria that are stored now. */
export function useHotelDetail(hotel: HotelToLoad) {
  const { hotelId, hotelName, hotelDetailType, isPremium, transport = {} } = hotel;
  const [picked, setPicked] = useState(transport);
  const warn = useWarning();
  /** What the last request named. */
  const airport = useRef<string>(undefined);

  function keepTransport(page: HotelDetailData) {
    const kept = keptTransport(page, picked);
    warn(lostText(picked, kept));
    setPicked(kept);
    store.dispatch(setAllSelectedTransport(chosenTransport(page, kept)));
  }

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
      if (hotelDetailType === 'package') keepTransport(page);
      else store.dispatch(removeSelectedTransport());
      void logViewItem(firstRoom(page), page);
    },
  });
  useEffect(() => endListContext, []);

  return {
    hotelDetail,
    picked,
    pickTransport(leg: TransportLeg, offer: PackageFlight | PackageTransfer) {
      setPicked((others) => ({ ...others, [leg]: offer }));
      store.dispatch(setSelectedTransport({ type: leg, transport: transportChoice(offer) }));
    },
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
