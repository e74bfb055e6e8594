import { useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { SecondTapCatcher, swipeWatch } from '@/components/dialogs/second-tap';
import { notificationManager } from '@/core/linking/notification-manager';
import { clearTracesOnSignOut } from '@/core/services/clear-on-sign-out';
import { persistor, store } from '@/core/store';
import { RootNavigator } from '@/frame/navigation/root-navigator';
import { LoaderContent } from '@/frame/overlays/loader-content';
import { VersionAlertModal } from '@/frame/overlays/version-alert-modal';
import { startUp } from '@/frame/start-up/start-up-flow';
import { attribution } from '@/platform/attribution';
import { DialogHost } from '@/platform/dialog';
import { productAnalytics } from '@/platform/product-analytics';

// The setting's name is written out so that a release build drops the developer tools while bundling.
const DevTools =
  process.env.EXPO_PUBLIC_DEV_TOOLS_ENABLED === 'true'
    ? // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import could not depend on the setting
      (require('./devtools') as typeof import('./devtools')).DevTools
    : undefined;

async function initializeApp() {
  try {
    await productAnalytics.setCollectionEnabled(true);
    await notificationManager.initialize();
  } catch (error) {
    console.warn('App initialization failed', error);
  }
}

export function App() {
  const isRestored = useSyncExternalStore(persistor.subscribe, persistor.isRestored);

  // A layout effect, since other effects wait until everything below is drawn.
  useLayoutEffect(() => void persistor.restored.then(startUp.begin), []);
  useEffect(() => {
    void initializeApp();
    const stopWatching = clearTracesOnSignOut();
    return () => {
      stopWatching();
      attribution.cleanUp();
    };
  }, []);

  return (
    <SafeAreaProvider>
      <Provider store={store}>{isRestored ? <AppContent /> : null}</Provider>
    </SafeAreaProvider>
  );
}

function AppContent() {
  return (
    <View style={styles.fill} {...swipeWatch}>
      {/* Dark pages set their own style. */}
      <StatusBar barStyle="dark-content" />
      <RootNavigator />
      <VersionAlertModal />
      <LoaderContent />
      <SecondTapCatcher />
      <DialogHost />
      {DevTools && <DevTools />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: {
    flex: 1,
  },
});
