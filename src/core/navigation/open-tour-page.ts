import { store } from '@/core/store';
import { removeTourDetailData } from '@/core/store/tour';

import { navigate } from './reference';

interface TourToOpen {
  id?: string | number;
  name?: string;
  /** Path of the tour on the web site. */
  url?: string;
}

/** Opens a tour's page without what is stored of the one before. */
export function openTourPage({ id, name = '', url }: TourToOpen) {
  store.dispatch(removeTourDetailData());
  navigate('HotelStack', { screen: 'TourDetail', params: { id, tourName: name, url } });
}
