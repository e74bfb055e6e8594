/*
 * Lists a hotel's photos under its video and lets the user narrow them to one group. The groups
 * are derived from the images, the chosen one selects what the list shows, and a pressed photo
 * opens the fullscreen screen with the complete set of images.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Header } from '@/components/bars/header';
import { colors } from '@/components/colors';
import { DropdownInner } from '@/components/pickers/dropdown-inner';
import { Picture } from '@/components/picture';
import { Screen } from '@/components/screen';
import { fonts, Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getURI } from '@/core/helpers/photos';
import { getResponsiveHeight } from '@/core/helpers/size';
import type { HotelStackRoutes, ScreenProps } from '@/core/navigation/routes';

import { addressOf, ALL, badgeOf, galleryGroups, photosIn } from '../logic/gallery';
import { VideoTile } from '../parts/photos/video-tile';

/** All photos of a hotel, below its video. */
export function HotelGalleryScreen({ route }: ScreenProps<HotelStackRoutes, 'HotelGalleryScreen'>) {
  // A missing or empty hotel name puts "Galeri" in the header.
  const { images, hotelName, videoUrl, videoImage } = route.params;
  const navigation = useNavigation<NavigationProp<HotelStackRoutes>>();
  const insets = useSafeAreaInsets();
  // Only the value of the group is stored, not the entry, because the entries are built anew on
  // each render.
  const [group, setGroup] = useState<unknown>(ALL);
  // Must hold at least one entry, since its first one is read below without a check, for the
  // fallback and for the placeholder.
  const groups = galleryGroups(images);
  // Falls back to the first group when the stored value is no longer among them, for instance
  // after new images arrive. Values are compared by identity, so they have to stay the same from
  // one render to the next.
  const chosen = groups.find(({ value }) => value === group) ?? groups[0]!;

  return (
    <Screen scrolls={false} header={<Header testID="hotel-gallery" text={hotelName || 'Galeri'} />}>
      <View style={styles.filter}>
        <DropdownInner
          testID="hotel-gallery-filter"
          mode="modal"
          items={groups}
          value={chosen.value}
          // The picker reports nothing when the chosen entry is pressed again.
          onChange={(value) => value !== null && setGroup(value)}
          placeholder={groups[0]!.label}
          styleOverrides={{ triggerText: styles.words, itemText: styles.words, selectedItemText: styles.words }}
        />
      </View>
      <FlatList
        data={photosIn(images, chosen.value)}
        keyExtractor={({ imageIndex }) => String(imageIndex)}
        ListHeaderComponent={<VideoTile address={videoUrl} cover={videoImage} height={HEIGHT} />}
        contentContainerStyle={{ paddingHorizontal: 12, paddingBottom: 24 + insets.bottom }}
        renderItem={({ item: { photo, imageIndex }, index }) => {
          // Two numbers are at work here. index is the place in the filtered list and only names
          // the test id; imageIndex is the place among all images and serves as key and as start
          // of the fullscreen view. If a group holds images 4 and 7, the second tile has index 1
          // but opens at 7. The badge, where there is one, also replaces the usual accessibility
          // hint.
          const badge = badgeOf(photo);
          return (
            <Touchable
              testID={`hotel-gallery-photo-${index}`}
              accessibilityHint={badge ?? 'Fotoğrafı büyüt'}
              onPress={() => navigation.navigate('HotelGalleryFullscreenScreen', { images, initialIndex: imageIndex })}
              style={styles.photo}
            >
              <Picture source={getURI(addressOf(photo))} contentFit="cover" style={styles.fill} />
              {badge && (
                <View style={styles.badge}>
                  <Text fontSize={11} color={colors.white}>
                    {badge}
                  </Text>
                </View>
              )}
            </Touchable>
          );
        }}
      />
    </Screen>
  );
}

/**
 * Gives the video and the photos the same height. It may stand below the component, which reads it
 * only when rendering, but must precede the styles, which read it at once.
 */
const HEIGHT = getResponsiveHeight(201, 390);

/**
 * The picture fills the fixed height of its tile, whose hidden overflow rounds the corners. The
 * badge is absolute and lies over the picture without taking space from it.
 */
const styles = StyleSheet.create({
  filter: { paddingHorizontal: 12, paddingBottom: 12 },
  words: { fontFamily: fonts.medium, fontSize: 14, color: colors.ink },
  photo: { height: HEIGHT, marginBottom: 12, borderRadius: 8, backgroundColor: colors.pale, overflow: 'hidden' },
  fill: { flex: 1 },
  badge: {
    position: 'absolute',
    bottom: 8,
    left: 8,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: colors.photoShade,
  },
});
