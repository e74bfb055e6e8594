import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

import type { WatchConnection } from './types';

export const watchConnection: WatchConnection = (listener) => {
  let last: boolean | undefined;
  function handle({ isConnected }: NetworkState) {
    if (isConnected === undefined || isConnected === last) return;
    last = isConnected;
    listener(isConnected);
  }
  const subscription = addNetworkStateListener(handle);
  getNetworkStateAsync().then(handle, () => {});
  return () => subscription.remove();
};
