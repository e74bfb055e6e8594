import { useEffect } from 'react';

import { navigationRef } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { links } from '@/platform/links';

import { onDeferredLink } from './adjust-start';
import { DeepLinkManager } from './deep-link-manager';
import { createLinkIntake } from './link-intake';

/** Takes every link that reaches the app, for as long as the root navigator shows. */
export function useLinkIntake() {
  useEffect(() => {
    const intake = createLinkIntake({
      canRoute: () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.name !== 'Splash',
      route: (link) => DeepLinkManager.handle(link, navigationRef, store.dispatch),
    });
    const stops = [
      links.onLink((link) => intake.handleDeepLinkSafely(link, 'URL_EVENT')),
      onDeferredLink((link) => intake.handleDeepLinkSafely(link, 'DEFERRED')),
      intake.stop,
    ];
    links.getLaunchLink().then(
      (link) => link && intake.handleDeepLinkSafely(link, 'COLD_START'),
      () => {},
    );
    return () => stops.forEach((stop) => stop());
  }, []);
}
