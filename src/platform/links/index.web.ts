import { onBrowserEvent } from '../browser-events';
import { recordCall } from '../recorder';

import type { Links } from './types';

// Addresses come from banners and messages too: one that runs a script must never open.
const opensInTab = /^https?:/i;
const opensInPlace = /^(tel|sms|mailto):/i;

export const links: Links = {
  /** The page's own address is no link; `?link=` stands for the link that opens the app on a phone. */
  async getLaunchLink() {
    return new URLSearchParams(globalThis.location?.search).get('link');
  },
  onLink: (listener) => onBrowserEvent('app-link', listener),
  async openAddress(address) {
    recordCall('links', 'openAddress', { address });
    if (!globalThis.location) return; // unit tests have no tabs
    if (opensInPlace.test(address)) {
      // Browsers open one tab for each press and report an error at the second.
      if (navigator.userActivation?.isActive !== false) window.location.assign(address);
      return;
    }
    const tab = opensInTab.test(address) ? window.open(address, '_blank') : null;
    if (!tab) throw new Error(`Nothing opens ${address}`);
    tab.opener = null;
  },
  async openAppSettings() {
    recordCall('links', 'openAppSettings');
  },
};
