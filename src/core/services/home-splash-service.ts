import type { SplashData } from '@/core/records/start-up';

import { appApiClient } from './app-api-client';

export const HomeSplashService = {
  getSplashData: () => appApiClient.get<SplashData>('/home/splash?platform=android'),
};
