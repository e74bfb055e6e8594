/*
 * Wraps PhotoSlider for the top of the tour page: a few photos that turn by themselves, a loyalty
 * banner and a button for the full set. Pressing a photo or the button calls the same onAllPhotos.
 * The banner and the button go in as the overlay, while the caller's own buttons are handed on as
 * children.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { PhotoSlider } from '@/components/product-page/photo-slider';
import { getSmallScreenSize } from '@/components/size-classes';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

interface TourImageSliderProps {
  /** Addresses of the photos. */
  photos: readonly string[];
  onAllPhotos: () => void;
  /** Favourite and share buttons. */
  children: ReactNode;
}

/**
 * Limit of the preview: of eight photos the first three are passed on, and a shorter list is
 * passed whole.
 */
const PHOTOS = 3;
const PHOTO_STAYS_MS = 3000;

export function TourImageSlider({ photos, onAllPhotos, children }: TourImageSliderProps) {
  // Slicing makes a new array, so the list of the caller stays untouched.
  return (
    <PhotoSlider
      testID="tour-detail"
      photos={photos.slice(0, PHOTOS)}
      turnsEvery={PHOTO_STAYS_MS}
      hasDots
      onPress={onAllPhotos}
      overlay={
        <>
          <ClubBanner />
          <Touchable testID="tour-detail-all-photos" hitSlop={8} onPress={onAllPhotos} style={styles.all}>
            <Text look="label">Tüm Fotoğraflar</Text>
          </Touchable>
        </>
      }
    >
      {children}
    </PhotoSlider>
  );
}

/**
 * The picture comes first and fills the banner, so that the logo, the divider and the words are
 * drawn over it.
 */
const ClubBanner = () => (
  <View style={styles.banner}>
    <Picture source={require('@/assets/png/loyalty/loyalty2.png')} contentFit="fill" style={StyleSheet.absoluteFill} />
    <Drawing name="logo" width={getSmallScreenSize(50, 40)} height={16} color={colors.white} />
    <View style={styles.divider} />
    <Text testID="tour-detail-loyalty" look="label" fontSize={getSmallScreenSize(12, 10)} color={colors.white}>
      Puan Kazandıran Rota
    </Text>
  </View>
);

/**
 * The banner lets touches through, so it doesn't block the slider beneath it. Hidden overflow cuts
 * its picture to the rounded right corners.
 */
const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 12,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 32,
    paddingHorizontal: 12,
    borderTopRightRadius: 16,
    borderBottomRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.clubGround,
    pointerEvents: 'none',
  },
  divider: { width: 1, height: 16, backgroundColor: colors.white },
  all: {
    position: 'absolute',
    right: 12,
    bottom: 12,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
});
