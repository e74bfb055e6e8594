/*
 * Loads the member's favourites for a tab and removes single ones. An answer goes to local state
 * in full and to the store in short form. A removal changes both copies itself once the service
 * has agreed, without loading the list again.
 */
import { useState } from 'react';

import { pause } from '@/core/helpers/pause';
import { accountAPI } from '@/core/services/account-api';
import { withoutFavorite } from '@/core/services/favorites';
import { changeMember } from '@/core/services/member-change';
import { usePressRequest } from '@/core/services/use-request';
import { useVisitLoad } from '@/core/services/use-visit-load';
import { store } from '@/core/store';
import { selectIsSignedIn, selectUser, selectUserFavs, setUserFavs } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

import { readFavourite, toUserFav, type Favourite, type FavouriteTab } from '../logic/favourites';

const SHORTEST_WAIT_MS = 2000;

/** Favourites of the member, loaded again with each tab. The hearts of all lists are updated from the answer. */
export function useFavourites(tab: FavouriteTab) {
  const { memberId, memberLoginId } = useAppSelector(selectUser);
  const [favourites, setFavourites] = useState<Favourite[]>();
  const removing = usePressRequest();
  const { isLoading, settle } = useVisitLoad({
    // Request and pause run side by side: an answer after 300 ms is held until 2000, one after
    // 3000 is not delayed further. A failed request doesn't wait for the pause.
    ask: (signal) =>
      Promise.all([accountAPI.getFavorites({ memberId, memberLoginId }, signal), pause(SHORTEST_WAIT_MS)]),
    onAnswer([answer = []]) {
      // The member may have signed out during the wait, and the favourites must not reach the
      // store then.
      if (!selectIsSignedIn(store.getState(), memberId)) return;
      const next = answer.map(readFavourite);
      setFavourites(next);
      store.dispatch(setUserFavs(next.map(toUserFav)));
    },
    subject: tab,
  });

  return {
    /** Undefined until they have been loaded. */
    favourites,
    isLoading,
    remove: ({ productId, type: productType }: Favourite) =>
      removing.send(() =>
        changeMember({
          ask: () => accountAPI.editFavorite({ methodType: 'Remove', memberId, memberLoginId, productId, productType }),
          onDone() {
            // A list that is being loaded may still hold it.
            settle();
            // Id and type must both match, so a tour with the same id as a removed hotel stays.
            setFavourites((all) => all?.filter((each) => each.productId !== productId || each.type !== productType));
            // Reads the store now rather than at the press, so changes made during the request are
            // kept.
            store.dispatch(setUserFavs(withoutFavorite(selectUserFavs(store.getState()), productId)));
          },
          success: 'Favorilerden kaldırıldı',
        }),
      ),
  };
}
