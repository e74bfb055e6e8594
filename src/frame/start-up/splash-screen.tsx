/*
 * Draws the splash picture and ties the start-up flow to the life of this screen. The flow hands a
 * picture address in through `setPicture`, while the screen reports to it whether an alert is
 * showing.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { Screen } from '@/components/screen';
import { selectAlert } from '@/core/store/alert';
import { useAppSelector } from '@/core/store/hooks';

import { startUp } from './start-up-flow';

export function SplashScreen() {
  const [picture, setPicture] = useState('');
  const alertShows = useAppSelector(selectAlert).show;

  // `show` returns the function that ends the start, and React runs it on unmount.
  useEffect(() => startUp.show(setPicture), []);
  // Reports both the opening and the closing, as the flow retries only after it has seen a
  // failure's alert appear first.
  useEffect(() => startUp.alertChanged(alertShows), [alertShows]);

  return (
    <Screen scrolls={false} edges="none" testID="splash-screen">
      <Image
        source={picture ? { uri: picture } : require('@/assets/png/splash2.png')}
        style={[styles.picture, !picture && styles.builtIn]}
        resizeMode="contain"
        accessibilityLabel="Zentravoya"
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  picture: {
    flex: 1,
    width: '100%',
  },
  builtIn: {
    width: 'auto',
    marginHorizontal: 8,
  },
});
