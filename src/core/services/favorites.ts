import { logAddToWishlist } from '@/core/analytics/list-events';
import { isSameId } from '@/core/helpers/ids';
import { pause } from '@/core/helpers/pause';
import type { RedirectTarget, UserFav } from '@/core/records/member';
import { store } from '@/core/store';
import { selectIsLogin, selectIsSignedIn, selectUser, selectUserFavs, setUserFavs } from '@/core/store/account';
import { selectHotelDetail } from '@/core/store/hotel';

import { accountAPI } from './account-api';
import { showErrorMessage, showSuccessMessage } from './messages';

export interface Product {
  id?: string | number;
  name?: string;
  tour?: boolean;
  photoUrl?: string;
  productName?: string;
}

export const isFavorite = (favorites: UserFav[], id: Product['id']) => favorites.some((each) => isSameId(each.id, id));

export function withoutFavorite(favorites: UserFav[], id: Product['id']) {
  return favorites.filter((each) => !isSameId(each.id, id));
}

/** Favourites with a product added: newest first, each product once. */
export function withFavorite(favorites: UserFav[], { id = '', photoUrl = '', productName = '' }: Product): UserFav[] {
  return [{ photoUrl, productName, id }, ...withoutFavorite(favorites, id)];
}

/** Server's refusal of what is a favourite already. */
export const ALREADY_ADDED = 'tekrar favorilerinize ekleyemezsiniz';

/** Products whose change is being sent: a recycled row may show another one meanwhile. */
const changing = new Set<string>();

/** Adds a product to the member's favourites, or removes it. Until that has been answered, a further press does nothing. */
export async function toggleFavorite(product: Product, setLoading?: (isLoading: boolean) => void) {
  const key = `${product.tour ? 'tour' : 'hotel'} ${product.id}`;
  if (changing.has(key)) return;
  changing.add(key);
  const { memberId, memberLoginId } = selectUser(store.getState());
  const isRemoval = isFavorite(selectUserFavs(store.getState()), product.id);
  await pause(200);
  setLoading?.(true);
  try {
    await accountAPI.editFavorite({
      methodType: isRemoval ? 'Remove' : 'Add',
      memberId,
      productId: String(product.id),
      productType: product.tour ? 'tour' : 'hotel',
      memberLoginId,
    });
    const state = store.getState();
    if (!selectIsLogin(state) || selectUser(state).memberId !== memberId) return;
    // Another heart may have been pressed meanwhile, so the list is read only now.
    const favorites = selectUserFavs(state);
    const page = selectHotelDetail(state);
    void logAddToWishlist(isSameId(page.hotel?.id, product.id) ? page : {});
    store.dispatch(setUserFavs(isRemoval ? withoutFavorite(favorites, product.id) : withFavorite(favorites, product)));
    showSuccessMessage(
      isRemoval ? 'Favori listenizden başarıyla kaldırıldı.' : 'Favori listenize başarıyla eklendi.',
      setLoading,
    );
  } catch (error) {
    const state = store.getState();
    if (String(error).includes(ALREADY_ADDED) && selectIsSignedIn(state, memberId)) {
      store.dispatch(setUserFavs(withFavorite(selectUserFavs(state), product)));
    }
    showErrorMessage(error, setLoading);
  } finally {
    changing.delete(key);
    setLoading?.(false);
  }
}

/** Page to return to after signing in; null where there is none. `further` are the other params of a product's page. */
export function getRedirectTarget(route: string, { id, name, tour }: Product, further?: object): RedirectTarget | null {
  const params: Record<string, object> = {
    HotelDetailScreen: { id, hotelName: name, ...further },
    PremiumHotelDetailScreen: { id, hotelName: name },
    TourDetail: { id, tourName: name, ...further },
    HotelListScreen: { type: 'hotel', favoriteId: id, favoriteType: tour ? 'tour' : 'hotel' },
  };
  return params[route] ? { screen: 'HotelStack', params: { screen: route, params: params[route] } } : null;
}
