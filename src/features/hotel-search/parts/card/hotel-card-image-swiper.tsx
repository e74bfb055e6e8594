import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { ListFavoriteAndShare } from '@/components/lists/list-favorite-and-share';
import { useRowRested } from '@/components/lists/list-rest';
import { Swiper } from '@/components/lists/swiper';
import type { SwiperHandle } from '@/components/lists/use-swiper';
import { Picture } from '@/components/picture';
import { Touchable } from '@/components/touchable';
import { getURIHotelCard } from '@/core/helpers/photos';
import { getResponsiveHeight, getResponsiveSpacing } from '@/core/helpers/size';
import type { HotelListItem } from '@/core/records/hotel-search';

import { photoSources } from '../../logic/card-labels';

interface HotelCardImageSwiperProps {
  hotel: HotelListItem;
  onPress: () => void;
  testID: string;
}

/** Width of the list's margins and the card's borders. */
const BESIDE_PHOTOS = 17;

/**
 * Draws the shown photo and, once the list rests, its neighbours. Every hotel starts with its first photo, also in a
 * recycled row.
 */
export function HotelCardImageSwiper({ hotel, onPress, testID }: HotelCardImageSwiperProps) {
  const { isPremium } = useHotelTheme();
  const width = useWindowDimensions().width - 2 * BESIDE_PHOTOS;
  const swiper = useRef<SwiperHandle>(null);
  const { cover, photos } = photoSources(hotel);
  const hasGallery = !!hotel.galleryList?.length;
  const isSwiper = useRowRested(hotel.id) && hasGallery;
  const prefix = isPremium ? `${testID}-premium` : testID;

  const navigation = useNavigation();
  useEffect(() => navigation.addListener('focus', () => swiper.current?.show(0)), [navigation]);

  const drawPhoto = (photo: number) => (
    <Touchable
      testID={hasGallery ? `${prefix}-hotel-image-${photo}` : `${prefix}-hotel-image`}
      accessibilityLabel="Otel detayını göster"
      dim={1}
      onPress={onPress}
    >
      <Picture
        source={getURIHotelCard(photos[photo])}
        recyclingKey={photos[photo]}
        contentFit="cover"
        style={[styles.photo, { width }]}
      />
    </Touchable>
  );
  return (
    <View style={styles.area}>
      <Swiper
        ref={swiper}
        pageCount={photos.length}
        width={width}
        drawPage={drawPhoto}
        reach={1}
        owner={hotel.id}
        isPostponed={!isSwiper}
        arrows={{ inset: width * 0.05, style: styles.arrow }}
        style={styles.photo}
        testID={`${prefix}-hotel-image-swiper`}
      />
      <View style={[styles.bar, isPremium && styles.shade]}>
        <ListFavoriteAndShare
          id={hotel.id}
          name={hotel.hotelName}
          b2cUrl={hotel.b2cUrl}
          testID={testID}
          photoUrl={getURIHotelCard(cover)}
          productName={hotel.hotelName}
        />
      </View>
    </View>
  );
}

const height = getResponsiveHeight(245, 300);
const edge = getResponsiveSpacing(12, 16);

const styles = StyleSheet.create({
  area: { height, overflow: 'hidden', backgroundColor: colors.picture },
  photo: { height },
  arrow: { width: 32, height: 32, backgroundColor: colors.onPicture },
  bar: { position: 'absolute', top: edge, right: edge },
  // eslint-disable-next-line no-restricted-syntax -- only here white signs would be lost on a bright sky
  shade: { margin: -3, padding: 3, borderRadius: 20, backgroundColor: 'rgba(0, 37, 66, 0.45)' },
});
