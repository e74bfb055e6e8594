import { store } from '@/core/store';
import { selectIsLogin } from '@/core/store/account';

import { globalClearAnalyticsOnLogout } from './identity';

/** Whichever way a member leaves, the events after it are a guest's. */
export function clearIdentityOnSignOut() {
  let wasSignedIn = selectIsLogin(store.getState());
  return store.subscribe(() => {
    const isSignedIn = selectIsLogin(store.getState());
    if (wasSignedIn && !isSignedIn) globalClearAnalyticsOnLogout().catch(() => {});
    wasSignedIn = isSignedIn;
  });
}
