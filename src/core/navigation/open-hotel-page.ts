import type { PickedTransport } from '@/core/records/hotel-page';
import { store } from '@/core/store';
import { removeHotelDetail, setHotelListSearchType } from '@/core/store/hotel';

import { navigate } from './reference';

interface HotelToOpen {
  id: string | number;
  name?: string;
  isPremium?: boolean;
}

interface Opener {
  /** Whether the page was opened from the results: it then begins with their kind of search, rooms or packages. */
  fromList?: boolean;
  /** Whether the page opens over the results' map. */
  isOverMap?: boolean;
  /** Opens a package with what was picked for it before. */
  transport?: PickedTransport;
}

/** Opens a hotel's page, after clearing the data of the previous one. Every link to a hotel uses it. */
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

/** Opens a hotel of the home page or the member's lists with its rooms, whatever kind was searched for before. */
export function openHotelOutsideResults(hotel: HotelToOpen) {
  store.dispatch(setHotelListSearchType('hotel'));
  openHotelPage(hotel);
}
