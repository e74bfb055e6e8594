import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';

export function InnerLoader({ color = 'grey' }: { color?: string }) {
  return (
    <View style={styles.inner}>
      <ActivityIndicator color={color} />
    </View>
  );
}

/** Lies over its siblings, as high as the window without its bars. */
export function InnerLoaderAbsolute({ color = 'grey' }: { color?: string }) {
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.over, { height: height - 160 }]}>
      <ActivityIndicator color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  inner: { flex: 1, alignItems: 'center', justifyContent: 'center', marginVertical: 8 },
  over: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 9999,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
