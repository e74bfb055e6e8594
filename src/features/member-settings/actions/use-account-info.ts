import { useEffect, useEffectEvent, useState } from 'react';

import { useCloseScreen } from '@/components/use-close-screen';
import type { AccountInfo } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { useLoad } from '@/core/services/use-request';
import { store } from '@/core/store';
import { selectIsSignedIn, selectUser } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

/**
 * Loads the member's data once. If `read` throws, they can't be used and there is no `data`. The screen closes when the
 * member signs out or another one signs in, be it in another tab of the browser.
 */
export function useAccountInfo<Data>(read: (info: AccountInfo) => Data) {
  const [{ memberId: loaded }] = useState(() => selectUser(store.getState()));
  const isTheirs = useAppSelector((state) => selectIsSignedIn(state, loaded));
  const { close } = useCloseScreen();
  const leave = useEffectEvent(close);
  useEffect(() => {
    if (!isTheirs) leave();
  }, [isTheirs]);

  return useLoad(
    (signal) => {
      const { memberId, memberLoginId } = selectUser(store.getState());
      return accountAPI.getDataForAccountInfo({ memberId, memberLoginId }, signal);
    },
    (info) => read(info ?? {}),
  );
}
