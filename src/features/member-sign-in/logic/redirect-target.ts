import type { PickedTransport } from '@/core/records/hotel-page';
import type { RedirectTarget, UserFav } from '@/core/records/member';

type Id = UserFav['id'];

/** Hotel or tour that a target opens inside a stack, as their hearts write it. */
interface Product {
  screen?: string;
  params?: {
    id?: Id;
    hotelName?: string;
    fromList?: boolean;
    transport?: PickedTransport;
    favoriteId?: Id;
    favoriteType?: 'hotel' | 'tour';
  };
}

const productOf = (target: RedirectTarget | null): Product => (typeof target === 'object' && target?.params) || {};

export const isHotelList = (target: RedirectTarget) => productOf(target).screen === 'HotelListScreen';

/** Hotel or tour whose heart a guest pressed. */
export function findPendingFavourite(target: RedirectTarget | null) {
  const { screen, params: { id, favoriteId, favoriteType = 'hotel' } = {} } = productOf(target);
  if (id) return { id, productType: screen === 'TourDetail' ? ('tour' as const) : ('hotel' as const) };
  return favoriteId ? { id: favoriteId, productType: favoriteType } : undefined;
}

/** Hotel whose page is to be opened again, with its params. */
export function findHotel(target: RedirectTarget | null) {
  const { screen, params: { id, hotelName, fromList, transport } = {} } = productOf(target);
  const isPremium = screen === 'PremiumHotelDetailScreen';
  if (!id || !(isPremium || screen === 'HotelDetailScreen')) return undefined;
  return { hotel: { id, name: hotelName, isPremium }, opener: { fromList, transport } };
}
