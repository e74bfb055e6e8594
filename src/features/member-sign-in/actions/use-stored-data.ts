import { useEffect, useEffectEvent } from 'react';

import type { RegisterProcess } from '@/core/records/member';
import type { MemberStoredData } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { useRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { hideLoader, showLoader } from '@/core/store/loader';

/** Loads once the stored data of a member who never finished the sign-up. */
export function useStoredData(signUp: RegisterProcess, onAnswer: (stored: MemberStoredData) => void) {
  const { send } = useRequest();
  const ask = useEffectEvent(() => {
    const { processType, memberId, memberLoginId = '', form } = signUp;
    // Data typed before the form was left take precedence.
    if (processType !== 'login' || form) return;
    store.dispatch(showLoader());
    send(
      (signal) =>
        accountAPI
          .getByMemberId({ memberId: Number(memberId), memberLoginId }, signal)
          // Also after the form has been left.
          .finally(() => store.dispatch(hideLoader())),
      (stored) => onAnswer(stored ?? {}),
    );
  });
  useEffect(() => ask(), []);
}
