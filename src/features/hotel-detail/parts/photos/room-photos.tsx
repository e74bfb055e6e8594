/*
 * Shows a room's photos in an endless swiper with arrows, once the width available to it has been
 * measured.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Swiper } from '@/components/lists/swiper';
import { Picture } from '@/components/picture';
import { getURI } from '@/core/helpers/photos';
import { getResponsiveHeight } from '@/core/helpers/size';

export function RoomPhotos({ photos }: { photos: string[] }) {
  // Zero until the first layout. The swiper needs a width in numbers, so it is mounted after that,
  // and a later change of layout hands it the new width.
  const [width, setWidth] = useState(0);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.area}>
      {width > 0 && (
        <Swiper
          testID="room-detail-photo-slider"
          pageCount={photos.length}
          width={width}
          isEndless
          arrows={{ inset: 12, style: styles.arrow, color: colors.ink }}
          drawPage={(page) => (
            <Picture
              testID={`room-detail-photo-${page}`}
              source={getURI(photos[page])}
              contentFit="cover"
              style={styles.photo}
            />
          )}
        />
      )}
    </View>
  );
}

/**
 * Shared by frame and photos. The frame has its full height before the swiper is mounted, so what
 * lies below doesn't jump.
 */
const height = getResponsiveHeight(245, 300);

const styles = StyleSheet.create({
  area: { height, borderRadius: 8, backgroundColor: colors.separator, overflow: 'hidden' },
  photo: { height },
  arrow: { width: 36, height: 36, backgroundColor: colors.onPicture },
});
