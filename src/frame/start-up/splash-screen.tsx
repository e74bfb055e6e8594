import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { selectAlert } from '@/core/store/alert';
import { useAppSelector } from '@/core/store/hooks';
import { useIsConnected } from '@/platform/network';

import { createStartUp } from './start-up-flow';

export function SplashScreen() {
  const [picture, setPicture] = useState('');
  const [startUp] = useState(() => createStartUp(setPicture));
  const isConnected = useIsConnected();
  const alertShows = useAppSelector(selectAlert).show;

  useEffect(() => startUp.connectionChanged(isConnected), [startUp, isConnected]);
  useEffect(() => startUp.alertChanged(alertShows), [startUp, alertShows]);
  useEffect(() => startUp.end, [startUp]);

  return (
    <View style={styles.screen} testID="splash-screen">
      <Image
        source={picture ? { uri: picture } : require('@/assets/png/splash2.png')}
        style={[styles.picture, !picture && styles.builtIn]}
        resizeMode="contain"
        accessibilityLabel="Zentravoya"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    backgroundColor: colors.white,
  },
  picture: {
    flex: 1,
    width: '100%',
  },
  builtIn: {
    width: 'auto',
    marginHorizontal: 8,
  },
});
