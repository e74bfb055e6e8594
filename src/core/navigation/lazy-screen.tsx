import { lazy, Suspense, type ComponentType } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

export type ScreenComponent = ComponentType<object> & { preload?: () => void };

/** A screen whose code is fetched when it is first opened, or ahead of that by `preload`. */
export function lazyScreen(load: () => Promise<ComponentType<never>>): ScreenComponent {
  let loading: Promise<{ default: ComponentType<object> }> | undefined;
  const fetchOnce = () =>
    (loading ??= load().then(
      (screen) => ({ default: screen as ComponentType<object> }),
      (error: unknown) => {
        // A lost connection must not spoil the screen for good.
        loading = undefined;
        throw error;
      },
    ));
  const Screen = lazy(fetchOnce);

  function LazyScreen(props: object) {
    return (
      <Suspense fallback={<Waiting />}>
        <Screen {...props} />
      </Suspense>
    );
  }
  LazyScreen.preload = () => void fetchOnce().catch(() => {});
  return LazyScreen;
}

function Waiting() {
  return (
    <View style={styles.waiting}>
      <ActivityIndicator color="rgb(54,89,173)" />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
});
