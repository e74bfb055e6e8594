import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { clearIdentityOnSignOut } from '@/core/analytics/clear-on-sign-out';
import { notificationManager } from '@/core/linking/notification-manager';
import { RootNavigator } from '@/core/navigation/root-navigator';
import { LoaderContent } from '@/core/overlays/loader-content';
import { VersionAlertModal } from '@/core/overlays/version-alert-modal';
import { persistor, store } from '@/core/store';
import { attribution } from '@/platform/attribution';
import { DialogHost } from '@/platform/dialog';
import { useAppFonts } from '@/platform/fonts';
import { productAnalytics } from '@/platform/product-analytics';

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
  const hasFonts = useAppFonts();

  useEffect(() => {
    void initializeApp();
    const stopWatching = clearIdentityOnSignOut();
    return () => {
      stopWatching();
      attribution.cleanUp();
    };
  }, []);

  return (
    <GestureHandlerRootView style={styles.fill}>
      <SafeAreaProvider>
        <Provider store={store}>{isRestored && hasFonts ? <AppContent /> : null}</Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

function AppContent() {
  return (
    <View style={styles.fill}>
      <RootNavigator />
      <VersionAlertModal />
      <LoaderContent />
      <DialogHost />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: {
    flex: 1,
  },
});
