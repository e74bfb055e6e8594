import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type ViewProps } from 'react-native';

const brandColors = ['#004daa', '#86287e', '#e01f4a', '#f38421', '#ebbb1f'] as const;

/** The brand's stripe of five colours, as large as its parent. */
export function LinearBackground() {
  return (
    <LinearGradient
      colors={brandColors}
      locations={[0, 0.25, 0.5, 0.75, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.fill}
      pointerEvents="none"
    />
  );
}

export function LinearGradientBackground({ fromColor, toColor }: { fromColor: string; toColor: string }) {
  return <LinearGradient colors={[fromColor, toColor]} style={styles.fill} pointerEvents="none" />;
}

// eslint-disable-next-line no-restricted-syntax -- darker than other shades, for white words on any photo
const shade = ['transparent', 'rgba(0, 0, 0, 0.8)'] as const;

/** Darkens a photo towards its foot, where white words stand on it. */
export function PictureShade({ style, ...rest }: ViewProps) {
  return <LinearGradient {...rest} colors={shade} style={[styles.fill, style]} />;
}

const styles = StyleSheet.create({ fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } });
