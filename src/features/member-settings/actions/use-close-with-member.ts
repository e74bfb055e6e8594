import { useEffect, useEffectEvent, useState } from 'react';

import { useCloseScreen } from '@/components/use-close-screen';
import { store } from '@/core/store';
import { selectIsSignedIn, selectUser } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

/** Closes a member's page when the member signs out or another one signs in, be it in another tab of the browser. */
export function useCloseWithMember() {
  const [{ memberId }] = useState(() => selectUser(store.getState()));
  const isTheirs = useAppSelector((state) => selectIsSignedIn(state, memberId));
  const { close } = useCloseScreen();
  const leave = useEffectEvent(close);
  useEffect(() => {
    if (!isTheirs) leave();
  }, [isTheirs]);
}
