import type { AccountInfo } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { useLoad } from '@/core/services/use-request';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';

/** Asks once for what the server holds of the member. `read` throws when it can't be used; there is no `data` then. */
export function useAccountInfo<Data>(read: (info: AccountInfo) => Data) {
  return useLoad(
    (signal) => {
      const { memberId, memberLoginId } = selectUser(store.getState());
      return accountAPI.getDataForAccountInfo({ memberId, memberLoginId }, signal);
    },
    (info) => read(info ?? {}),
  );
}
