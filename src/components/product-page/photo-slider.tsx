/*
 * Shows a product's photos as endless, swipeable pages, with whatever the caller wants drawn on
 * top. The pages are as wide as the window, and the photo's height is shared by the picture, the
 * slider and the layer above, which keeps them aligned. Pressing a photo calls the same `onPress`
 * whichever page is in front.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/components/colors';
import { Swiper } from '@/components/lists/swiper';
import { Picture } from '@/components/picture';
import { responsive } from '@/components/size-classes';
import { Touchable } from '@/components/touchable';

interface PhotoSliderProps {
  /** Addresses of the photos. */
  photos: readonly string[];
  /** Milliseconds until the next photo. Without it, photos only change by swipes. */
  turnsEvery?: number;
  /**
   * Also makes the slider 22 taller, which leaves the photo's own height unchanged.
   */
  hasDots?: boolean;
  onPress: () => void;
  testID: string;
  /** Drawn over the upper right corner. */
  children?: ReactNode;
  /** Drawn over the photo, positioned by its own styles. */
  overlay?: ReactNode;
}

export function PhotoSlider({ photos, turnsEvery, hasDots, onPress, testID, overlay, children }: PhotoSliderProps) {
  // Read on each render, so the pages follow a resized or rotated window. The padding of 16 on
  // both sides leaves a photo of 358 in a window of 390.
  const { width } = useWindowDimensions();
  // The layer over the photos comes after the slider so that it is drawn on top. The corner's view
  // exists only when there are children to put in it.
  return (
    <View style={styles.slider}>
      <Swiper
        testID={`${testID}-photo-slider`}
        pageCount={photos.length}
        width={width}
        isEndless
        turnsEvery={turnsEvery}
        reach={1}
        hasDots={hasDots}
        style={hasDots ? styles.photosWithDots : styles.photos}
        arrows={{ inset: 24, style: styles.arrow, color: colors.ink }}
        drawPage={(page) => (
          <Touchable
            testID={`${testID}-photo-${page}`}
            accessibilityHint="Bütün fotoğraflar"
            dim={1}
            onPress={onPress}
            style={styles.page}
          >
            <Picture source={photos[page]} contentFit="cover" style={styles.photo} />
          </Touchable>
        )}
      />
      <View style={styles.over}>
        {overlay}
        {children && <View style={styles.corner}>{children}</View>}
      </View>
    </View>
  );
}

/**
 * Computed once, when the module loads, because the style sheet below needs it; unlike the width,
 * it doesn't follow a later change of the window.
 */
const height = responsive.when.small(180, responsive.size.md(245, 320));

/**
 * `over` repeats the photo's side margins of 16 and its height without the dots, so a corner or
 * overlay is placed against the photo's edges. Its `box-none` lets presses on empty spots reach
 * the photo beneath, while the things drawn in it can still be pressed.
 */
const styles = StyleSheet.create({
  slider: { marginBottom: responsive.spacing.md(15, 30) },
  photos: { height },
  photosWithDots: { height: height + 22 },
  page: { paddingHorizontal: 16 },
  photo: { height, borderRadius: 12, backgroundColor: colors.picture },
  arrow: { width: 32, height: 32, backgroundColor: colors.onPicture },
  over: { position: 'absolute', top: 0, right: 16, left: 16, height, pointerEvents: 'box-none' },
  corner: { position: 'absolute', top: 12, right: 12 },
});
