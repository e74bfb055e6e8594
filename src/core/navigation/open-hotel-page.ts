import type { TransportLegs } from '@/core/records/hotel-page';
import { store } from '@/core/store';
import { removeHotelDetail } from '@/core/store/hotel';

import { navigate } from './reference';

interface HotelToOpen {
  id: string | number;
  name?: string;
  isPremium?: boolean;
}

interface Opener {
  /** The page belongs to the results: it begins with their kind of search, be it rooms or packages. */
  fromList?: boolean;
  /** Lies over the results' map, which the page then covers. */
  isOverMap?: boolean;
  /** Opens a package with what was chosen for it before. */
  transport?: TransportLegs;
}

/** The one way to a hotel's page. What is left of the page before is cleared first. */
export function openHotelPage({ id, name = '', isPremium = false }: HotelToOpen, opener: Opener = {}) {
  const { fromList, isOverMap = false, transport } = opener;
  const params = { id, hotelName: name };
  store.dispatch(removeHotelDetail());
  if (isOverMap) navigate('HotelModal', { screen: 'HotelDetailScreen', params: { ...params, fromList } });
  else if (isPremium) navigate('HotelStack', { screen: 'PremiumHotelDetailScreen', params });
  else {
    const further = { ...(fromList && { fromList }), ...(transport && { transport }) };
    navigate('HotelStack', { screen: 'HotelDetailScreen', params: { ...params, ...further } });
  }
}
