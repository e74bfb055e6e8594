import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { devLog } from '@/core/helpers/dev-log';
import { showErrorMessage } from '@/core/services/messages';

/** Screen of a route table; `Params` is what its route is opened with. */
export type ScreenComponent<Params> = ((props: { route: { params: Params } }) => ReactNode) & {
  preload?: () => Promise<void>;
};

/** Screen whose code is fetched when it is first opened, or earlier by `preload`. */
export function lazyScreen<Name extends string, Params>(
  load: () => Promise<Record<NoInfer<Name>, ScreenComponent<Params>>>,
  name: Name,
): ScreenComponent<Params> {
  let loaded: ScreenComponent<Params> | undefined;
  let loading: Promise<void> | undefined;
  const fetchOnce = () =>
    (loading ??= load().then(
      (module) => void (loaded = module[name]),
      (error: unknown) => {
        // Allows another try after a lost connection.
        loading = undefined;
        throw error;
      },
    ));

  function LazyScreen(props: { route: { params: Params } }) {
    const navigation = useNavigation();
    const [Screen, setScreen] = useState(() => loaded);
    useEffect(() => {
      if (Screen) return;
      fetchOnce().then(
        () => setScreen(() => loaded),
        (error: unknown) => {
          devLog('A screen could not be loaded:', error);
          if (!navigation.isFocused()) return;
          showErrorMessage(new Error('Network request failed'));
          navigation.goBack();
        },
      );
    }, [Screen, navigation]);
    return Screen ? <Screen {...props} /> : <Waiting />;
  }
  LazyScreen.preload = () => fetchOnce().catch(() => {});
  return LazyScreen;
}

function Waiting() {
  return (
    <View style={styles.waiting}>
      <ActivityIndicator color={colors.action} />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
