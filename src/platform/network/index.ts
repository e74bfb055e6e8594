import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

import type { WatchConnection } from './types';

export const watchConnection: WatchConnection = (listener) => {
  let last: boolean | undefined;
  function hear({ isConnected }: NetworkState) {
    if (isConnected === undefined || isConnected === last) return;
    last = isConnected;
    listener(isConnected);
  }
  const subscription = addNetworkStateListener(hear);
  getNetworkStateAsync().then(hear, () => {});
  return () => subscription.remove();
};
