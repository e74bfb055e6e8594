import { useEffect, useEffectEvent } from 'react';

import { useCloseScreen } from '@/components/use-close-screen';
import type { AccountInfo } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { useLoad } from '@/core/services/use-request';
import { store } from '@/core/store';
import { selectIsLogin, selectUser } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

/**
 * Loads the member's data once. If `read` throws, they can't be used and there is no `data`. The screen closes when the
 * member is signed out, be it in another tab of the browser.
 */
export function useAccountInfo<Data>(read: (info: AccountInfo) => Data) {
  const isLogin = useAppSelector(selectIsLogin);
  const { close } = useCloseScreen();
  const leave = useEffectEvent(close);
  useEffect(() => {
    if (!isLogin) leave();
  }, [isLogin]);

  return useLoad(
    (signal) => {
      const { memberId, memberLoginId } = selectUser(store.getState());
      return accountAPI.getDataForAccountInfo({ memberId, memberLoginId }, signal);
    },
    (info) => read(info ?? {}),
  );
}
