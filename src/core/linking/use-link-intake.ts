import { useEffect } from 'react';

import { navigationRef } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { removeNotificationLink, selectNotificationLink } from '@/core/store/app-navigation';
import { links } from '@/platform/links';

import { onDeferredLink } from './adjust-start';
import { DeepLinkManager } from './deep-link-manager';
import { createLinkIntake } from './link-intake';
import { notificationManager } from './notification-manager';

/** Takes every link that reaches the app, for as long as the root navigator shows. */
export function useLinkIntake() {
  useEffect(() => {
    const intake = createLinkIntake({
      canRoute: () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.name !== 'Splash',
      route: (link) => DeepLinkManager.handle(link, navigationRef, store.dispatch),
    });
    // A push message may have been opened before the navigator was there.
    const takePushed = () => {
      const link = selectNotificationLink(store.getState());
      if (!link) return;
      store.dispatch(removeNotificationLink());
      intake.openPushed(link);
    };
    takePushed();
    const stops = [
      notificationManager.onInsiderLink(takePushed),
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
