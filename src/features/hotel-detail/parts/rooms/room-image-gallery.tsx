/*
 * Draws the photos of a room as a small endless swiper in which a press on any page calls the same
 * handler. The photo address and the photo list are first merged by normalizeImages, and the
 * swiper then asks for pages by their index in that result.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { Swiper } from '@/components/lists/swiper';
import { Picture } from '@/components/picture';
import { Touchable } from '@/components/touchable';
import { useNextPass } from '@/components/use-next-pass';
import { getURIHotelCard } from '@/core/helpers/photos';
import { getResponsiveDimension } from '@/core/helpers/size';

import { normalizeImages } from '../../logic/room-images';

interface RoomImageGalleryProps {
  photoUrl?: string;
  roomPhotos?: readonly string[];
  onPress: () => void;
  testID: string;
}

/**
 * Draws nothing for a room without photos, which leaves the full row to whatever stands beside it.
 */
export function RoomImageGallery({ photoUrl, roomPhotos, onPress, testID }: RoomImageGalleryProps) {
  const photos = normalizeImages(photoUrl, roomPhotos);
  // The hook has to stay above the early return, since React needs the same hooks on each render.
  // The swiper is postponed until useNextPass turns true.
  const isPostponed = !useNextPass();
  if (!photos.length) return null;
  // Changes only the test id: one photo gives "-image", several give "-image-0", "-image-1" and so
  // on.
  const isSingle = photos.length === 1;
  return (
    <Swiper
      testID={`${testID}-photos`}
      pageCount={photos.length}
      width={styles.photo.width}
      isEndless
      isPostponed={isPostponed}
      reach={1}
      arrows={{ inset: 16, style: styles.arrow, color: colors.white }}
      style={styles.photo}
      drawPage={(page) => (
        <Touchable
          testID={isSingle ? `${testID}-image` : `${testID}-image-${page}`}
          accessibilityHint="Oda özellikleri"
          dim={1}
          onPress={onPress}
        >
          <Picture source={getURIHotelCard(photos[page])} contentFit="cover" style={styles.photo} />
        </Touchable>
      )}
    />
  );
}

/**
 * Shared by the swiper and its pictures, so that a page is exactly as wide as the photo on it.
 */
const size = { width: getResponsiveDimension(157, 256), height: getResponsiveDimension(113, 156) };

const styles = StyleSheet.create({
  photo: { ...size, borderRadius: getResponsiveDimension(6, 8), overflow: 'hidden', backgroundColor: colors.picture },
  arrow: { width: 24, height: 24, backgroundColor: colors.inkSoft },
});
