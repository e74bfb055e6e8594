/*
 * Brings hotels and tours from the service into one shape, filters them by tab and shortens them
 * for the member's record. Records pass through readFavourite first, as the other functions rely
 * on the type, id and name it settles.
 */
import type { TabSwitcherTab } from '@/components/bars/tab-switcher';
import type { UserFav } from '@/core/records/member';
import type { FavouriteProduct, FavouriteRecord } from '@/core/records/member-calls';

export type FavouriteTab = 'all' | 'hotel' | 'tour';

export const favouriteTabs: TabSwitcherTab<FavouriteTab>[] = [
  { value: 'all', label: 'Tümü' },
  { value: 'hotel', label: 'Otel' },
  { value: 'tour', label: 'Tur' },
];

export interface Favourite extends FavouriteProduct {
  type: 'hotel' | 'tour';
  /** Id by which hearts and the member's service know it. */
  productId: string;
  name: string;
}

export function readFavourite({ productType = '', data = {} }: FavouriteRecord): Favourite {
  // "HOTEL" and "Hotel" both match. Anything else, even a missing type, counts as a tour.
  const type = productType.toLowerCase() === 'hotel' ? 'hotel' : 'tour';
  // A tour with `headerId` 7 and `id` 70 becomes "7". Without either the id is "", not
  // "undefined".
  const productId = String((type === 'tour' ? (data.headerId ?? data.id) : data.id) ?? '');
  // The spread comes first, so the settled values win over fields of the same name.
  return { ...data, type, productId, name: data.hotelName || data.title || '' };
}

export const favouritesOf = (tab: FavouriteTab, favourites: Favourite[]) =>
  favourites.filter(({ type }) => tab === 'all' || type === tab);

/** Favourite as the member's record keeps it. */
export const toUserFav = ({ productId: id, name: productName, photoUrl = '' }: Favourite): UserFav => ({
  id,
  productName,
  photoUrl,
});
