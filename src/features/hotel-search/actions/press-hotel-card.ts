import { logHotelSelectItem } from '@/core/analytics/list-events';
import { openHotelPage } from '@/core/navigation/open-hotel-page';
import type { HotelListItem } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { selectHotelListData, setHotelIndex } from '@/core/store/hotel';

/** Reporting takes several frames on a slow phone, so it waits until the page has opened. */
const PAGE_OPENS_MS = 300;

export function pressHotelCard(hotel: HotelListItem) {
  const { id, hotelName, isPremium } = hotel;
  if (!id) return;
  openHotelPage({ id, name: hotelName, isPremium }, { fromList: true });
  // The index without banners: reports find the hotel by it.
  const index = Math.max(0, selectHotelListData(store.getState())?.data?.indexOf(hotel) ?? 0);
  store.dispatch(setHotelIndex(index));
  setTimeout(() => void logHotelSelectItem(index), PAGE_OPENS_MS);
}
