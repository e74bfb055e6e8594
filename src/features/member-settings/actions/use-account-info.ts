import { useEffect, useEffectEvent, useState } from 'react';

import type { AccountInfo } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { useRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';

/** Asks once for what the server holds of the member. `read` throws when it can't be used; there is no `data` then. */
export function useAccountInfo<Data>(read: (info: AccountInfo) => Data) {
  const [data, setData] = useState<Data>();
  const { isBusy, send } = useRequest({ busyAtFirst: true });
  const ask = useEffectEvent(() => {
    const { memberId, memberLoginId } = selectUser(store.getState());
    send(
      (signal) => accountAPI.getDataForAccountInfo({ memberId, memberLoginId }, signal),
      (info) => setData(read(info ?? {})),
    );
  });
  useEffect(() => ask(), []);
  return { data, isBusy };
}
