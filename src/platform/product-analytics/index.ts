import { joinedServices } from '../joined-services';

import type { ProductAnalytics } from './types';

type Sdk = typeof import('@react-native-firebase/analytics');

const sdk: Sdk | null = joinedServices.firebase ? require('@react-native-firebase/analytics') : null;

export const productAnalytics: ProductAnalytics = {
  async setCollectionEnabled(enabled) {
    await sdk?.setAnalyticsCollectionEnabled(sdk.getAnalytics(), enabled);
  },
  async logEvent(name, params) {
    // The SDK's types list known events; it accepts any name.
    await sdk?.logEvent(sdk.getAnalytics(), name as 'custom', params);
  },
  async setUserId(id) {
    await sdk?.setUserId(sdk.getAnalytics(), id);
  },
  async setUserProperty(name, value) {
    await sdk?.setUserProperty(sdk.getAnalytics(), name, value);
  },
  async setDefaultParameters(params) {
    await sdk?.setDefaultEventParameters(sdk.getAnalytics(), params);
  },
  async setConsent(flags) {
    // The SDK wants a word for this one flag, and refuses the whole call otherwise.
    const security_storage = flags.security_storage ? 'granted' : 'denied';
    await sdk?.setConsent(sdk.getAnalytics(), { ...flags, security_storage });
  },
};
