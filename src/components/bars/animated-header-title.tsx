import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';

interface AnimatedHeaderTitleProps {
  /** The page's scroll offset. */
  scrollY: Animated.Value;
  /** Where the page's own title has scrolled out of sight; 0 while it isn't measured. */
  triggerY?: number;
  title: string;
}

const LINE_HEIGHT = 20;

/** Rises into the bar while the page's own title leaves the screen. */
export function AnimatedHeaderTitle({ scrollY, triggerY = 0, title }: AnimatedHeaderTitleProps) {
  const color = useHotelTheme().textColor;
  const [isLong, setIsLong] = useState(true);
  if (!triggerY) return null;

  const follow = (from: number, to: number, outputRange: number[]) =>
    scrollY.interpolate({ inputRange: [triggerY + from, triggerY + to], outputRange, extrapolate: 'clamp' });

  return (
    <View style={styles.space}>
      <Text
        fontSize={14}
        style={styles.measure}
        aria-hidden
        onLayout={(event) => setIsLong(event.nativeEvent.layout.height > 2.5 * LINE_HEIGHT)}
      >
        {title}
      </Text>
      <Animated.View
        testID="animated-header-title"
        style={{ opacity: follow(-15, 5, [0, 1]), transform: [{ translateY: follow(-20, 0, [20, 0]) }] }}
      >
        <Text numberOfLines={2} fontSize={15} color={color} style={{ textAlign: isLong ? 'left' : 'center' }}>
          {title}
        </Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1, justifyContent: 'center' },
  // Tells how many lines the whole title takes: only a short one is centred.
  measure: { position: 'absolute', width: '100%', lineHeight: LINE_HEIGHT, opacity: 0, pointerEvents: 'none' },
});
