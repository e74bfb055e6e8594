import { useNetworkState } from 'expo-network';

import type { UseIsConnected } from './types';

export const useIsConnected: UseIsConnected = () => useNetworkState().isConnected;
