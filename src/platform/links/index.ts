import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';

import type { Links } from './types';

function isOfSite(address: string) {
  const [scheme, , host] = address.toLowerCase().split(/[/?#]/);
  return scheme === 'https:' && host === process.env.EXPO_PUBLIC_SITE_DOMAIN;
}

export const links: Links = {
  getLaunchLink: () => Linking.getInitialURL(),
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  async openAddress(address) {
    // Android hands pages of the web site back to this app, which opens their links, unless it is told the browser.
    if (Platform.OS === 'android' && isOfSite(address)) {
      const { preferredBrowserPackage: browserPackage } = await getCustomTabsSupportingBrowsersAsync();
      if (browserPackage) return void (await openBrowserAsync(address, { browserPackage }));
    }
    await Linking.openURL(address);
  },
  openAppSettings: () => Linking.openSettings(),
};
