import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform } from 'react-native';

import { logViewItem } from '@/core/analytics/room-events';
import type { HotelDetailData, TransportLegs } from '@/core/records/hotel-page';
import type { AccommodationDate, CustomerCounts, HotelSearchType } from '@/core/records/hotel-search';
import { showErrorMessage } from '@/core/services/messages';
import { useRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { selectUser, setVisitedHotels } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';
import {
  clearDirectNavigationInfo,
  openSearchTrigger,
  removeHomepageListInfo,
  removeSelectedTransport,
  selectHotelAccommodationDate,
  selectHotelCustomers,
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

/**
 * In a browser, an answer waits for the frame that shows the opened page: drawing its content takes several frames more.
 */
const nextFrame = () =>
  Platform.OS === 'web' && new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** A page with the stay and guests that its prices are for. */
interface LoadedPage {
  page: HotelDetailData;
  accommodationDate: AccommodationDate;
  customers: CustomerCounts;
  airport?: string;
}

/** Asks with the stay and guests that are stored now. */
async function request({ hotelId, hotelDetailType, isPremium }: HotelToLoad, signal: AbortSignal): Promise<LoadedPage> {
  const { accommodationDate, customers, searchTerm } = selectHotelState(store.getState());
  const { memberId } = selectUser(store.getState());
  const airport = searchTerm.departureAirport?.code;
  const ofStandardPage = { hotelDetailType, departureAirport: airport, memberId };
  const criteria = { hotelId, accommodationDate, customers, ...(!isPremium && ofStandardPage) };
  return { page: await new HotelDetailService(criteria).getHotelDetail(signal), accommodationDate, customers, airport };
}

function keep({ page, airport }: LoadedPage, { hotelName, hotelDetailType }: HotelToLoad, transport?: TransportLegs) {
  store.dispatch(setPricedAirport(airport));
  store.dispatch(setHotelDetailData(page));
  store.dispatch(setVisitedHotels(visitedHotel(page, hotelName)));
  const legs = transport ? keptTransport(page, transport) : proposedTransport(page);
  store.dispatch(hotelDetailType === 'package' ? setAllSelectedTransport(legs) : removeSelectedTransport());
  void logViewItem(firstRoom(page), page);
}

/**
 * Loads the data of a hotel's page. The store holds one page at a time, so a page that comes to the front loads again when
 * another hotel, stay or number of guests is stored there by then. Leaving the page cancels that.
 */
export function useHotelDetail(hotel: HotelToLoad) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { send, cancel } = useRequest();
  const [loaded, setLoaded] = useState<LoadedPage>();
  const earlierTransport = useRef(hotel.transport);
  const [isHidden, setLoading] = useState(false);
  const accommodationDate = useAppSelector(selectHotelAccommodationDate);
  const customers = useAppSelector(selectHotelCustomers);
  const isInStore = useAppSelector((state) => selectHotelDetail(state) === loaded?.page);
  const isHeld = isInStore && accommodationDate === loaded?.accommodationDate && customers === loaded.customers;

  const fetchHotelDetail = useEffectEvent(() => {
    reportLoad(hotel);
    const frame = nextFrame();
    send(
      async (signal) => {
        const answer = await request(hotel, signal);
        await frame;
        return answer;
      },
      (answer) => {
        keep(answer, hotel, earlierTransport.current);
        earlierTransport.current = undefined;
        setLoaded(answer);
      },
      (failure) => {
        showErrorMessage(failure);
        navigation.goBack();
      },
    );
  });
  const giveUp = useEffectEvent(cancel);
  useEffect(() => {
    if (!isFocused || isHeld) return;
    fetchHotelDetail();
    return () => giveUp();
  }, [isFocused, isHeld, accommodationDate, customers]);
  useEffect(() => endListContext, []);

  return {
    /** Undefined while loading. */
    hotelDetail: isHeld && !isHidden ? loaded?.page : undefined,
    /** Shows a spinner in place of the page. */
    setLoading,
    /** Loads the page with the stored criteria, and makes the list below search with them, too. */
    reload() {
      store.dispatch(openSearchTrigger());
      setLoaded(undefined);
    },
  };
}

/** Clears where this page was opened from, so that reports of the next page don't repeat it. */
function endListContext() {
  store.dispatch(removeHomepageListInfo());
  store.dispatch(setSearchNavigation(false));
  store.dispatch(clearDirectNavigationInfo());
}
