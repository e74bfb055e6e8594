import { globalClearAnalyticsOnLogout } from '@/core/analytics/identity';
import { store } from '@/core/store';
import { selectIsLogin } from '@/core/store/account';
import { forgetDocuments } from '@/platform/pdf';

/** Resets analytics to a guest and deletes opened vouchers, whichever way a member signs out. */
export function clearTracesOnSignOut() {
  let wasSignedIn = selectIsLogin(store.getState());
  return store.subscribe(() => {
    const isSignedIn = selectIsLogin(store.getState());
    if (wasSignedIn && !isSignedIn) {
      globalClearAnalyticsOnLogout().catch(() => {});
      forgetDocuments().catch(() => {});
    }
    wasSignedIn = isSignedIn;
  });
}
