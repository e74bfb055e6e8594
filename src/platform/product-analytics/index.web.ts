import { recordCall } from '../recorder';

import type { ProductAnalytics } from './types';

const record = async (call: string, details: unknown) => recordCall('product-analytics', call, details);

export const productAnalytics: ProductAnalytics = {
  setCollectionEnabled: (enabled) => record('setCollectionEnabled', { enabled }),
  logEvent: (name, params) => record('logEvent', { name, params }),
  setUserId: (id) => record('setUserId', { id }),
  setUserProperty: (name, value) => record('setUserProperty', { name, value }),
  setDefaultParameters: (params) => record('setDefaultParameters', params),
  setConsent: (flags) => record('setConsent', flags),
};
