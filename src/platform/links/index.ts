import { Linking } from 'react-native';

import type { Links } from './types';

export const links: Links = {
  getLaunchLink: () => Linking.getInitialURL(),
  onLink(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  async openAddress(address) {
    await Linking.openURL(address);
  },
  openAppSettings: () => Linking.openSettings(),
};
