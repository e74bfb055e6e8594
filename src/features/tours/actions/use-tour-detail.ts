import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { wantRecord } from '@/core/helpers/as-sent';
import type { CustomerCounts } from '@/core/records/hotel-search';
import type { TourDateTime, TourDetail } from '@/core/records/tour';
import { Failure } from '@/core/services/failures';
import { showErrorMessage } from '@/core/services/messages';
import { useRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectTour,
  selectTourCustomers,
  selectTourDateTime,
  selectTourDetail,
  setSelectedHotels,
  setSelectedPrices,
  setTourDetail,
} from '@/core/store/tour';

import { onePhotoEach } from '../logic/detail-request';
import { defaultChoice } from '../logic/tour-choice';

import { TourDetailService } from './tour-detail-service';

/** A tour with the period and the guests that its prices are for. */
interface LoadedTour {
  tour: TourDetail;
  dateTime: TourDateTime;
  customers: CustomerCounts;
}

export const noTourText = 'Tur bilgilerine ulaşılamadı. Lütfen daha sonra tekrar deneyiniz.';

interface TourToLoad {
  id?: string | number;
  /** Path on the web site. */
  url?: string;
}

/** The tour in the store, if it is this one: whoever signs in comes back to the page as it was. */
function heldTour({ id }: TourToLoad): LoadedTour | undefined {
  const { tourDetail: tour, dateTime, customers } = selectTour(store.getState());
  const isThis = tour.headerId !== undefined && String(tour.headerId) === String(id);
  return isThis ? { tour, dateTime, customers } : undefined;
}

/** Asks with the period and the guests that are stored now. */
async function request({ id, url }: TourToLoad, signal: AbortSignal): Promise<LoadedTour> {
  const { dateTime, customers } = selectTour(store.getState());
  const answer = wantRecord(await new TourDetailService(id, url, dateTime, customers).getTourDetail(signal));
  return { tour: { ...answer, images: onePhotoEach(answer.images) }, dateTime, customers };
}

/** Hotels that were chosen on the page stay when it is loaded for a price of its tables. */
function keep({ tour, dateTime }: LoadedTour) {
  const { tourDetailTrigger, selectedHotels } = selectTour(store.getState());
  const { hotels, prices } = defaultChoice(tour, dateTime, tourDetailTrigger ? selectedHotels : []);
  store.dispatch(setTourDetail(tour));
  store.dispatch(setSelectedHotels(hotels));
  store.dispatch(setSelectedPrices(prices));
}

/**
 * Loads the data of a tour's page. The store holds one tour at a time, so a page that comes to the front loads again when
 * another tour, period or number of guests is stored there by then. Leaving the page cancels that.
 */
export function useTourDetail(tourToLoad: TourToLoad) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { send, cancel } = useRequest();
  const [loaded, setLoaded] = useState(() => heldTour(tourToLoad));
  const [isHidden, setLoading] = useState(false);
  const dateTime = useAppSelector(selectTourDateTime);
  const customers = useAppSelector(selectTourCustomers);
  const isInStore = useAppSelector((state) => selectTourDetail(state) === loaded?.tour);
  const isHeld = isInStore && dateTime === loaded?.dateTime && customers === loaded.customers;

  const load = useEffectEvent(() =>
    send(
      (signal) => request(tourToLoad, signal),
      (answer) => {
        keep(answer);
        setLoaded(answer);
      },
      () => {
        showErrorMessage(new Failure('app', noTourText));
        navigation.goBack();
      },
    ),
  );
  const giveUp = useEffectEvent(cancel);
  useEffect(() => {
    if (!isFocused || isHeld) return;
    load();
    return () => giveUp();
  }, [isFocused, isHeld, dateTime, customers]);

  return {
    /** Undefined while loading. */
    tour: isHeld && !isHidden ? loaded?.tour : undefined,
    /** Shows a spinner in place of the page. */
    setLoading,
    /** Loads the page with the stored criteria. */
    reload: () => setLoaded(undefined),
  };
}
