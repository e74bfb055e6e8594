import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { selectAppWatcher } from '@/core/store/app-watcher';
import { useAppSelector } from '@/core/store/hooks';

import { DevToolsOverlay } from './dev-menu';

/** For developers' builds only: the app asks for this module where the build setting is on. */
export function DevTools() {
  return (
    <>
      <AppWatcher />
      <DevToolsOverlay />
    </>
  );
}

/** A strip below the navigator, while the app is linked to a watcher. */
function AppWatcher() {
  const { registeredApp } = useAppSelector(selectAppWatcher);
  return registeredApp ? <View style={styles.strip} testID="app-watcher-strip" /> : null;
}

const styles = StyleSheet.create({
  strip: { height: 20, backgroundColor: colors.success },
});
