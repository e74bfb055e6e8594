import { globalClearAnalyticsOnLogout } from '@/core/analytics/identity';
import { devLog } from '@/core/helpers/dev-log';
import { navigationRef } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { setLogout } from '@/core/store/account';
import { selectSplashVisible } from '@/core/store/app-navigation';

import { endMessageOfClosedPage } from './messages';

/** Signs the member out, by default onto the account tab's first screen. Never fails. */
export async function performGlobalLogout(navigate = true) {
  try {
    store.dispatch(setLogout());
    // The splash goes on by itself: the tabs must not open before their start-up data are there.
    if (navigate && navigationRef.isReady() && !selectSplashVisible(store.getState())) {
      const params = { screen: 'AccountStack', params: { screen: 'AccountMain' } } as const;
      navigationRef.reset({ index: 0, routes: [{ name: 'TabNavigator', params }] });
      endMessageOfClosedPage();
    }
    await globalClearAnalyticsOnLogout();
  } catch (error) {
    devLog('Global Logout Error: ', error);
  }
}
