/*
 * Lays a ring with a play symbol over the middle of its container and lets touches through to what
 * lies beneath.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Drawing } from '@/icons/drawing';

/** Play symbol over the picture of a film. */
export function PlayMark({ size = 56 }: { size?: number }) {
  // Ring and symbol scale with `size`: 80 gives a ring 80 wide with a radius of 40 and a symbol 32
  // high.
  return (
    <View style={[StyleSheet.absoluteFill, styles.area]}>
      <View style={[styles.ring, { width: size, height: size, borderRadius: size / 2 }]}>
        <Drawing name="PlayIcon" height={size * 0.4} color={colors.white} />
      </View>
    </View>
  );
}

const ringColors = { line: 'rgba(255, 255, 255, 0.7)', ground: 'rgba(0, 0, 0, 0.5)' };

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: ringColors.line,
    backgroundColor: ringColors.ground,
  },
});
