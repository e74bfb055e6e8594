import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';

import { logViewItem } from '@/core/analytics/room-events';
import type { HotelDetailData } from '@/core/records/hotel-page';
import type { HotelSearchType } from '@/core/records/hotel-search';
import { showErrorMessage } from '@/core/services/messages';
import { useRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { selectUser, setVisitedHotels } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';
import {
  clearDirectNavigationInfo,
  openSearchTrigger,
  removeHomepageListInfo,
  selectHotelDetail,
  selectHotelState,
  setAllSelectedTransport,
  setHotelDetailData,
  setSearchNavigation,
} from '@/core/store/hotel';
import { crashReporter } from '@/platform/crash-reporter';

import { firstRoom, proposedTransport, visitedHotel } from '../logic/page-data';

import { HotelDetailService } from './hotel-detail-service';

interface HotelToLoad {
  hotelId: string | number;
  /** As the opener knows it. */
  hotelName: string;
  hotelDetailType: HotelSearchType;
  isPremium: boolean;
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
 * However quick the answer, a press is first seen to have opened the page. A phone shows it by itself; a browser would draw
 * the rest before that, for several frames.
 */
const nextFrame = () =>
  Platform.OS === 'web' && new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** Asks for the stay and the guests of this moment. */
function request({ hotelId, hotelDetailType, isPremium }: HotelToLoad, signal: AbortSignal) {
  const { accommodationDate, customers, searchTerm } = selectHotelState(store.getState());
  const { memberId } = selectUser(store.getState());
  const ofStandardPage = { hotelDetailType, departureAirport: searchTerm.departureAirport?.code, memberId };
  const criteria = { hotelId, accommodationDate, customers, ...(!isPremium && ofStandardPage) };
  return new HotelDetailService(criteria).getHotelDetail(signal);
}

function keep(page: HotelDetailData, { hotelName, hotelDetailType }: HotelToLoad) {
  store.dispatch(setHotelDetailData(page));
  store.dispatch(setVisitedHotels(visitedHotel(page, hotelName)));
  if (hotelDetailType === 'package') store.dispatch(setAllSelectedTransport(proposedTransport(page)));
  void logViewItem(firstRoom(page), page);
}

/**
 * The data of an open hotel page. The store holds one page at a time, for the screens that belong to it: a page that is in
 * front and isn't the one held there loads. One that is left meanwhile gives that up.
 */
export function useHotelDetail(hotel: HotelToLoad) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { send, cancel } = useRequest();
  const [hotelDetail, setHotelDetail] = useState<HotelDetailData>();
  const [isHidden, setLoading] = useState(false);
  const isHeld = useAppSelector((state) => selectHotelDetail(state) === hotelDetail);

  const fetchHotelDetail = useEffectEvent(() => {
    reportLoad(hotel);
    const frame = nextFrame();
    send(
      async (signal) => {
        const page = await request(hotel, signal);
        await frame;
        return page;
      },
      (page) => {
        keep(page, hotel);
        setHotelDetail(page);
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
  }, [isFocused, isHeld]);
  useEffect(() => endListContext, []);

  return {
    /** Undefined while it loads. */
    hotelDetail: isHeld && !isHidden ? hotelDetail : undefined,
    /** Hides the page, or shows it again. */
    setLoading,
    /** With what the store holds by now; a list that lies below has to search for it, too. */
    reload() {
      store.dispatch(openSearchTrigger());
      setHotelDetail(undefined);
    },
  };
}

/** Reports of the next page tell where that one was opened. */
function endListContext() {
  store.dispatch(removeHomepageListInfo());
  store.dispatch(setSearchNavigation(false));
  store.dispatch(clearDirectNavigationInfo());
}
