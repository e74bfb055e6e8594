import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

import type { WatchConnection } from './types';

export const watchConnection: WatchConnection = (tell) => {
  let told: boolean | undefined;
  function hear({ isConnected }: NetworkState) {
    if (isConnected === undefined || isConnected === told) return;
    told = isConnected;
    tell(isConnected);
  }
  const subscription = addNetworkStateListener(hear);
  getNetworkStateAsync().then(hear, () => {});
  return () => subscription.remove();
};
