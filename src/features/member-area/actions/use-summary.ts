/*
 * Keeps the member's summary in the store up to date while the account home is used. The effect
 * decides when to ask, and the effect event holds what is done then. After a sign-in the global
 * loader covers the request, and the answer clears the route's mark.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';

import type { AccountStackRoutes } from '@/core/navigation/routes';
import { accountAPI } from '@/core/services/account-api';
import { useRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { selectIsLogin, selectIsSignedIn, selectUser, setUserDetail } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';
import { hideLoader, showLoader } from '@/core/store/loader';

import { readSummary } from '../logic/summary';

/**
 * Asks for the member's counters and last entries each time the account home comes to the front. Right after a sign-in
 * there is nothing to show before the answer: `isWaiting` tells so.
 */
export function useSummary(fromLoginProcess: boolean) {
  const navigation = useNavigation<NativeStackNavigationProp<AccountStackRoutes, 'AccountMain'>>();
  const isFocused = useIsFocused();
  const isLogin = useAppSelector(selectIsLogin);
  const { memberId, memberLoginId } = useAppSelector(selectUser);
  const { isBusy, send, cancel } = useRequest();

  // Sees the values of the latest render without being a dependency, so a new `memberLoginId`
  // alone starts no request.
  const load = useEffectEvent(() => {
    if (!isLogin) return cancel();
    if (fromLoginProcess) store.dispatch(showLoader());
    // The loader is hidden in `finally`, since a failed call would otherwise leave it on the
    // screen.
    send(
      (signal) =>
        accountAPI
          .account({ memberId: String(memberId), memberLoginId }, signal)
          .finally(() => fromLoginProcess && store.dispatch(hideLoader())),
      (welcome) => {
        if (!selectIsSignedIn(store.getState(), memberId)) return;
        store.dispatch(setUserDetail(readSummary(welcome)));
        // Only an answer clears the mark. After a failure it stays, and the next visit shows the
        // loader again.
        if (fromLoginProcess) navigation.setParams({ fromLoginProcess: false });
      },
    );
  });
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, isLogin, memberId, fromLoginProcess]);

  return { isWaiting: fromLoginProcess && isBusy };
}
