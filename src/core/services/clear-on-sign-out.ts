import { globalClearAnalyticsOnLogout } from '@/core/analytics/identity';
import { store } from '@/core/store';
import { selectIsLogin } from '@/core/store/account';
import { forgetDocuments } from '@/platform/pdf';

/** Whichever way a member leaves, the events after it are a guest's, and the phone keeps no voucher that was read. */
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
