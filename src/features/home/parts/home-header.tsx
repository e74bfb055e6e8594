/*
 * Draws the centred logo on white with a thin `LinearBackground` strip below it, without props or
 * state.
 */
import { Image, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { LinearBackground } from '@/components/linear-background';

export function HomeHeader() {
  return (
    <View style={styles.header}>
      <Image
        source={require('@/assets/png/home.png')}
        resizeMode="contain"
        testID="home-header-logo"
        accessibilityLabel="Zentravoya"
        style={styles.logo}
      />
      <View style={styles.strip}>
        <LinearBackground />
      </View>
    </View>
  );
}

/**
 * The logo takes 52 points with its margins (40 + 2 × 6) and the strip 3, so the header is 55
 * high.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: colors.white },
  logo: { alignSelf: 'center', width: 120, height: 40, marginVertical: 6 },
  strip: { height: 3 },
});
