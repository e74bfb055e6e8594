/*
 * Finds the product in the target, has the server add it and then puts it into the stored
 * favourites. The member must be in the store before the call, since the ids are read from there.
 */
import type { RedirectTarget } from '@/core/records/member';
import { accountAPI } from '@/core/services/account-api';
import { ALREADY_ADDED, isFavorite } from '@/core/services/favorites';
import { store } from '@/core/store';
import { selectIsSignedIn, selectUser, selectUserFavs, setUserFavs } from '@/core/store/account';

import { findPendingFavourite } from '../logic/redirect-target';

/**
 * Adds the hotel or tour whose heart a guest pressed before signing in. Resolves to whether it has become a favourite.
 */
export async function addPendingFavourite(target: RedirectTarget | null): Promise<boolean> {
  const favourite = findPendingFavourite(target);
  const { memberId, memberLoginId } = selectUser(store.getState());
  if (!favourite || isFavorite(selectUserFavs(store.getState()), favourite.id)) return false;

  const { id, productType } = favourite;
  try {
    await accountAPI.editFavorite({ methodType: 'Add', memberId, memberLoginId, productId: String(id), productType });
  } catch (error) {
    // An answer that the product is there already counts as success, so the store still gets it.
    if (!String(error).includes(ALREADY_ADDED)) return false;
  }
  const state = store.getState();
  // Read afresh after the wait: the list of another member must not get this entry.
  if (!selectIsSignedIn(state, memberId)) return false;
  store.dispatch(setUserFavs([...selectUserFavs(state), { photoUrl: '', productName: '', id }]));
  return true;
}
