import { logHotelSelectItem } from '@/core/analytics/list-events';
import { openHotelPage } from '@/core/navigation/open-hotel-page';
import type { HotelListItem } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { selectHotelListData, setHotelIndex } from '@/core/store/hotel';

/** The page comes first: on a slow phone, telling of the press takes several frames. */
const PAGE_OPENS_MS = 300;

export function pressHotelCard(hotel: HotelListItem) {
  const { id, hotelName, isPremium } = hotel;
  if (!id) return;
  openHotelPage({ id, name: hotelName, isPremium }, { fromList: true });
  // Reports find the hotel again by its index on this page of the list, banners left out.
  const index = Math.max(0, selectHotelListData(store.getState())?.data?.indexOf(hotel) ?? 0);
  store.dispatch(setHotelIndex(index));
  setTimeout(() => void logHotelSelectItem(index), PAGE_OPENS_MS);
}
