import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';

import {
  atRest,
  between,
  DOUBLE_TAP,
  isEnlarged,
  isPulledAway,
  keepInWindow,
  LARGEST,
  pageAtRest,
  zoomAround,
} from './photo-gestures';

export interface Photo {
  uri: string;
  /** Short text in the photo's corner. */
  badge?: string;
}

interface PhotoReelProps {
  photos: readonly Photo[];
  page: number;
  onTurn: (page: number) => void;
  onPulledAway: () => void;
  onTap?: () => void;
  /** Height kept free under the photo. */
  footHeight: number;
  /** Drawn over the photos, and pulled down with them. */
  children: ReactNode;
}

const spring = { damping: 20, stiffness: 300, overshootClamping: true };

/**
 * Photos side by side: swiped or turned from outside, enlarged by two fingers or a double tap, pulled down to close.
 * Only those around the present one exist.
 */
export function PhotoReel({ photos, page, onTurn, onPulledAway, onTap, footHeight, children }: PhotoReelProps) {
  const [area, setArea] = useState<{ width: number; height: number }>(useWindowDimensions());
  const [isZoomed, setIsZoomed] = useState(false);
  /** Counted in pages, so that it holds when the phone is turned. */
  const position = useSharedValue(page);
  const zoom = useSharedValue(atRest);
  const before = useSharedValue(atRest);
  /** Point at which the finger, or the middle between two, came down. */
  const touched = useSharedValue({ x: 0, y: 0 });
  const isPulling = useSharedValue(false);
  const pulled = useSharedValue(0);

  useEffect(() => {
    position.set(withTiming(page, { duration: 250 }));
    zoom.set(atRest);
  }, [page, position, zoom]);

  useAnimatedReaction(
    () => isEnlarged(zoom.get()),
    (isLarge, wasLarge) => {
      if (wasLarge !== null && isLarge !== wasLarge) scheduleOnRN(setIsZoomed, isLarge);
    },
  );

  // Values used in a gesture are copied to the drawing thread: the number alone, not the photos.
  const count = photos.length;
  const { width, height } = area;
  const space = { width, height: height - footHeight };
  const photoWidth = Math.min(width, Math.max(360, width - 24));
  const photo = { width: photoWidth, height: Math.min(space.height, Math.max(196, photoWidth * 0.495)) };

  const pan = Gesture.Pan()
    .maxPointers(1)
    .activeOffsetX([-10, 10])
    .activeOffsetY([-20, 20])
    .onBegin(({ absoluteX, absoluteY }) => touched.set({ x: absoluteX, y: absoluteY }))
    .onStart(({ absoluteX, absoluteY }) => {
      before.set(zoom.get());
      const { x, y } = touched.get();
      isPulling.set(!isEnlarged(zoom.get()) && Math.abs(absoluteY - y) > Math.abs(absoluteX - x));
    })
    .onUpdate(({ translationX, translationY }) => {
      if (isPulling.get()) return pulled.set(Math.max(0, translationY));
      const { scale, x, y } = before.get();
      const moved = { scale, x: x + translationX, y: y + translationY };
      const kept = keepInWindow(moved, photo, space);
      zoom.set(kept);
      // Movement beyond the photo's edge turns the page.
      position.set(between(0, page + (kept.x - moved.x) / width, count - 1));
    })
    .onEnd(({ velocityX, velocityY }) => {
      if (isPulling.get()) {
        if (isPulledAway(pulled.get(), velocityY)) scheduleOnRN(onPulledAway);
        else pulled.set(withSpring(0, spring));
        return;
      }
      const next = pageAtRest(page, position.get(), velocityX, count);
      if (next === page) position.set(withTiming(page, { duration: 250 }));
      else scheduleOnRN(onTurn, next);
    });

  const fromMiddle = (x: number, y: number) => {
    'worklet';
    return { x: x - space.width / 2, y: y - space.height / 2 };
  };

  const pinch = Gesture.Pinch()
    .onStart(({ focalX, focalY }) => {
      before.set(zoom.get());
      touched.set(fromMiddle(focalX, focalY));
    })
    .onUpdate(({ scale, focalX, focalY, numberOfPointers }) => {
      // Two fingers hardly ever leave at once: the photo would jump to the last one.
      if (numberOfPointers === 1) return;
      const to = between(1, before.get().scale * scale, LARGEST);
      zoom.set(keepInWindow(zoomAround(before.get(), to, touched.get(), fromMiddle(focalX, focalY)), photo, space));
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(({ x, y }) => {
      const finger = fromMiddle(x, y);
      const larger = keepInWindow(zoomAround(atRest, DOUBLE_TAP, finger, finger), photo, space);
      zoom.set(withSpring(isEnlarged(zoom.get()) ? atRest : larger, spring));
    });
  const tap = Gesture.Tap().onEnd(() => {
    if (onTap) scheduleOnRN(onTap);
  });

  const pullStyle = useAnimatedStyle(() => ({
    opacity: 1 - Math.min(pulled.get() / 400, 0.5),
    transform: [{ translateY: pulled.get() }],
  }));
  const reelStyle = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * width }] }));
  const zoomStyle = useAnimatedStyle(() => {
    const { scale, x, y } = zoom.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] };
  });

  const first = Math.max(0, page - 2);
  return (
    <GestureHandlerRootView onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)} style={styles.window}>
      <Animated.View style={[styles.page, pullStyle]}>
        <GestureDetector gesture={Gesture.Race(pan, pinch, Gesture.Exclusive(doubleTap, tap))}>
          <View testID="photo-reel" style={styles.page}>
            <Animated.View style={[styles.page, reelStyle]}>
              {photos.slice(first, page + 3).map(({ uri, badge }, index) => {
                const itsPage = first + index;
                return (
                  <View key={itsPage} style={[styles.space, space, { left: itsPage * width }]}>
                    <Animated.View style={[styles.frame, photo, itsPage === page && zoomStyle]}>
                      <Picture
                        testID={`photo-reel-${itsPage}`}
                        source={uri}
                        contentFit="cover"
                        // Browsers would start to drag the picture.
                        draggable={false}
                        style={styles.page}
                      />
                      {!!badge && !isZoomed && (
                        <View style={styles.badge}>
                          <Text look="label" color={colors.white}>
                            {badge}
                          </Text>
                        </View>
                      )}
                    </Animated.View>
                  </View>
                );
              })}
            </Animated.View>
          </View>
        </GestureDetector>
        {children}
      </Animated.View>
    </GestureHandlerRootView>
  );
}

const photoColors = { ground: '#4a4a4a', badge: 'rgba(0, 0, 0, 0.65)' };

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  page: { flex: 1 },
  space: { position: 'absolute', top: 0, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  frame: { borderRadius: 12, backgroundColor: photoColors.ground, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    bottom: 12,
    left: 12,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: photoColors.badge,
  },
});
