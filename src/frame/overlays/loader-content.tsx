/*
 * Turns the loader slice into an overlay in two stages: an invisible layer that appears at once,
 * then a shade with a spinner that fades in if the wait lasts. The outer component decides whether
 * the overlay exists and ends a wait that runs too long; the overlay and the spinner each own one
 * timer or animation. Everything below the outer component is unmounted when loading ends, so each
 * wait starts afresh.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, Keyboard, Platform, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { hideLoader, selectLoader, selectLoaderText, selectTimeless } from '@/core/store/loader';

const longestWaitMs = 60_000;

/** Dims the app and blocks touches while something is loading, for a minute at most. */
export function LoaderContent() {
  const show = useAppSelector(selectLoader);
  const text = useAppSelector(selectLoaderText);
  const timeless = useAppSelector(selectTimeless);

  useEffect(() => {
    // A timeless wait gets no limit and lasts until something else hides the loader.
    if (!show || timeless) return;
    const timer = setTimeout(() => store.dispatch(hideLoader()), longestWaitMs);
    // Runs when loading ends or the component goes, so an old timer can't cut a later wait short.
    // A new text alone doesn't restart the minute, as it is no dependency.
    return () => clearTimeout(timer);
  }, [show, timeless]);

  return show && <Overlay text={text} />;
}

/** Blocks touches and keyboard at once, but dims the app only after a moment: most waits are over before. */
function Overlay({ text }: { text: string | null }) {
  // A wait of 150 ms ends before this turns true and never dims; one of 500 ms starts to dim at
  // 200 and is fully dimmed at about 400.
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    Keyboard.dismiss();
    const timer = setTimeout(() => setIsLong(true), 200);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View
      style={StyleSheet.absoluteFill}
      accessibilityRole="progressbar"
      accessibilityLabel={text || 'Yükleniyor'}
      accessibilityLiveRegion="polite"
      testID="loader-overlay"
    >
      {isLong && <Spinner text={text} />}
    </View>
  );
}

function Spinner({ text }: { text: string | null }) {
  // Made by an initializer, so that renders share one value and a changed text doesn't restart the
  // fade.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const dimming = Animated.timing(opacity, { toValue: 1, duration: 200, useNativeDriver: Platform.OS !== 'web' });
    dimming.start();
    return () => dimming.stop();
  }, [opacity]);

  return (
    <Animated.View style={[styles.shade, { opacity }]}>
      <View style={styles.box}>
        <ActivityIndicator color={colors.white} size="small" />
      </View>
      {text ? (
        <Text look="emphasis" color={colors.white} style={styles.text}>
          {text}
        </Text>
      ) : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.shade,
  },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    height: 80,
  },
  text: {
    paddingHorizontal: 24,
    textAlign: 'center',
  },
});
