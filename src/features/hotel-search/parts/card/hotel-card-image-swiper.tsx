import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type ScrollView } from 'react-native';

import { ListFavoriteAndShare } from '@/components/lists/list-favorite-and-share';
import { useRowRested } from '@/components/lists/list-rest';
import { SidewaysScroll } from '@/components/lists/sideways-scroll';
import { useRowState } from '@/components/lists/use-row-state';
import { Touchable } from '@/components/touchable';
import { getURIHotelCard } from '@/core/helpers/photos';
import { getResponsiveHeight, getResponsiveSpacing } from '@/core/helpers/size';
import type { HotelListItem } from '@/core/records/hotel-search';
import { FeaturesSvg } from '@/icons/features-svg';

import { photoSources } from '../../logic/card-labels';

interface HotelCardImageSwiperProps {
  hotel: HotelListItem;
  isPremium?: boolean;
  isFocused: boolean;
  onPress: () => void;
  testID: string;
}

const SCROLL_RESTS_MS = 100;

/** The shown photo; while an arrow's press scrolls, the one it leads to. */
const start = { from: 0, to: 0 };

/**
 * Holds the shown photo and, once its row rests, the neighbours. A hotel starts with its first photo, also when its list
 * comes back.
 */
export function HotelCardImageSwiper({ hotel, isPremium, isFocused, onPress, testID }: HotelCardImageSwiperProps) {
  const { width } = useWindowDimensions();
  const scroller = useRef<ScrollView>(null);
  const isAway = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [{ from, to }, setShown] = useRowState(hotel.id, start);
  const { cover, photos } = photoSources(hotel);
  const hasGallery = !!hotel.galleryList?.length;
  const isSwiper = useRowRested(hotel.id) && hasGallery;
  const prefix = isPremium ? `${testID}-premium` : testID;

  const backToStart = useEffectEvent(() => {
    if (!isFocused || !isAway.current) return;
    isAway.current = false;
    scroller.current?.scrollTo({ x: 0, animated: false });
    setShown(start);
  });
  useLayoutEffect(() => backToStart(), [hotel.id, isFocused]);
  useEffect(() => {
    if (to !== from) scroller.current?.scrollTo({ x: to * width, animated: true });
  }, [from, to, width, isSwiper]);
  useEffect(() => () => clearTimeout(rest.current), []);

  // Photos come and go only while the row rests: a browser would break off its scrolling.
  const follow = (offset: number) => {
    isAway.current = offset > 0;
    clearTimeout(rest.current);
    rest.current = setTimeout(() => {
      const photo = Math.round(offset / width);
      setShown({ from: photo, to: photo });
    }, SCROLL_RESTS_MS);
  };
  const turn = (step: number) => setShown({ from, to: (to + step + photos.length) % photos.length });

  const first = Math.max(0, Math.min(from, to) - 1);
  const pages = photos.slice(first, Math.max(from, to) + 2).map((address, place) => {
    const photo = first + place;
    return (
      <Touchable
        key={photo}
        testID={hasGallery ? `${prefix}-hotel-image-${photo}` : `${prefix}-hotel-image`}
        accessibilityLabel="Otel detayını göster"
        dim={1}
        onPress={onPress}
      >
        <Image
          source={getURIHotelCard(address)}
          recyclingKey={address}
          contentFit="cover"
          style={[styles.photo, { width }]}
        />
      </Touchable>
    );
  });
  return (
    <View style={styles.area}>
      {isSwiper ? (
        <SidewaysScroll
          ref={scroller}
          testID={`${prefix}-hotel-image-swiper`}
          pagingEnabled
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
          style={{ width }}
          contentContainerStyle={{ width: photos.length * width, paddingLeft: first * width }}
        >
          {pages}
        </SidewaysScroll>
      ) : (
        pages[0]
      )}
      {photos.length > 1 && (
        <>
          <Arrow testID={`${prefix}-previous-photo`} onPress={() => turn(-1)} place={{ left: width * 0.05 }} isLeft />
          <Arrow testID={`${prefix}-next-photo`} onPress={() => turn(1)} place={{ right: width * 0.05 }} />
        </>
      )}
      <View style={[styles.bar, isPremium && styles.shade]}>
        <ListFavoriteAndShare
          id={hotel.id}
          name={hotel.hotelName}
          b2cUrl={hotel.b2cUrl}
          isPremium={isPremium}
          testID={testID}
          photoUrl={getURIHotelCard(cover)}
          productName={hotel.hotelName}
        />
      </View>
    </View>
  );
}

interface ArrowProps {
  place: { left: number } | { right: number };
  isLeft?: boolean;
  onPress: () => void;
  testID: string;
}

function Arrow({ place, isLeft, onPress, testID }: ArrowProps) {
  return (
    <Touchable testID={testID} hitSlop={8} onPress={onPress} style={[styles.arrow, isLeft && styles.turned, place]}>
      <FeaturesSvg icon="vector-right" />
    </Touchable>
  );
}

const height = getResponsiveHeight(245, 300);
const edge = getResponsiveSpacing(12, 16);

const styles = StyleSheet.create({
  area: { height, overflow: 'hidden', backgroundColor: '#e6ebf1' },
  photo: { height },
  arrow: {
    position: 'absolute',
    top: height / 2 - 16,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: 'rgba(236, 239, 242, 0.9)',
  },
  turned: { transform: [{ rotate: '180deg' }] },
  bar: { position: 'absolute', top: edge, right: edge },
  // Its white signs would be lost on a bright sky.
  shade: { margin: -3, padding: 3, borderRadius: 20, backgroundColor: 'rgba(0, 37, 66, 0.45)' },
});
