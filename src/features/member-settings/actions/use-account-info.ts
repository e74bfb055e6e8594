import type { AccountInfo } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { useLoad } from '@/core/services/use-request';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';

import { useCloseWithMember } from './use-close-with-member';

/**
 * Loads the member's data once, and closes the screen with their session. If `read` throws, they can't be used and there
 * is no `data`.
 */
export function useAccountInfo<Data>(read: (info: AccountInfo) => Data) {
  useCloseWithMember();
  return useLoad(
    (signal) => {
      const { memberId, memberLoginId } = selectUser(store.getState());
      return accountAPI.getDataForAccountInfo({ memberId, memberLoginId }, signal);
    },
    (info) => read(info ?? {}),
  );
}
