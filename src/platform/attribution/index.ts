import { joinedServices } from '../joined-services';

import type { Attribution } from './types';

type Sdk = typeof import('react-native-adjust');

const sdk: Sdk | null = joinedServices.attribution ? require('react-native-adjust') : null;

/** How long a short link waits for its target: the service answers only once it has reached its server. */
const PATIENCE_MS = 5000;

let reportStart = () => {};
const started = new Promise<void>((resolve) => (reportStart = resolve));

export const attribution: Attribution = {
  start({ appToken, pushToken, facebookAppId, onDeferredLink }) {
    if (!sdk) return;
    const config = new sdk.AdjustConfig(appToken, sdk.AdjustConfig.EnvironmentProduction);
    config.setFbAppId(facebookAppId);
    // The app routes the link itself; left on, the SDK would have the system open it as well.
    config.disableDeferredDeeplinkOpening();
    config.setDeferredDeeplinkCallback(({ deeplink }) => onDeferredLink(deeplink));
    if (pushToken) sdk.Adjust.setPushToken(pushToken);
    sdk.Adjust.initSdk(config);
    reportStart();
  },
  setPushToken: (token) => sdk?.Adjust.setPushToken(token),
  reportLink(address) {
    if (sdk) sdk.Adjust.processDeeplink(new sdk.AdjustDeeplink(address));
  },
  resolveLink: (address) =>
    new Promise((resolve) => {
      if (!sdk) return resolve(null);
      sdk.Adjust.processAndResolveDeeplink(new sdk.AdjustDeeplink(address), (resolved) => resolve(resolved || null));
      void started.then(() => setTimeout(() => resolve(null), PATIENCE_MS));
    }),
  trackEvent({ token, revenue, currency, transactionId, callbackParams, partnerParams }) {
    if (!sdk) return;
    const event = new sdk.AdjustEvent(token);
    if (revenue !== undefined && currency) event.setRevenue(revenue, currency);
    if (transactionId) event.setTransactionId(transactionId);
    Object.entries(callbackParams).forEach(([key, value]) => event.addCallbackParameter(key, value));
    Object.entries(partnerParams).forEach(([key, value]) => event.addPartnerParameter(key, value));
    sdk.Adjust.trackEvent(event);
  },
  setExternalDeviceId: (id) => sdk?.Adjust.setExternalDeviceIdInDelay(id),
  cleanUp: () => sdk?.Adjust.componentWillUnmount(),
};
