import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/components/colors';
import { MealTypeBadge } from '@/components/hotel/meal-type-badge';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getURI } from '@/core/helpers/photos';
import { formatPrice } from '@/core/helpers/price';
import { nightsBetween } from '@/core/helpers/stay';
import type { HotelListItem } from '@/core/records/hotel-search';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelAccommodationDate, selectHotelCustomers } from '@/core/store/hotel';

interface MapCardProps<Hotel> {
  hotel: Hotel;
  onPress: (hotel: Hotel) => void;
  testID: string;
}

export function MapCard<Hotel extends HotelListItem>({ hotel, onPress, testID }: MapCardProps<Hotel>) {
  const { width, height } = useWindowDimensions();
  const { adults, children } = useAppSelector(selectHotelCustomers);
  const { firstDay, endDay } = useAppSelector(selectHotelAccommodationDate);
  const { hotelName, mealTypeDesc, photoUrl, score = 0, scoreDesc, showScore, showPrice, showBookButton } = hotel;
  return (
    <Touchable testID={testID} onPress={() => onPress(hotel)} style={[styles.card, { width: width - 80 }]}>
      <View style={[styles.photo, { height: photoHeight(height) }]}>
        <Image source={getURI(photoUrl)} contentFit="cover" style={StyleSheet.absoluteFill} />
        {showScore && score >= 6 && (
          <View testID={`${testID}-score`} style={styles.score}>
            <Text fontFamily="bold" fontSize={12} color={colors.white}>
              {`${score}/10`}
            </Text>
            {!!scoreDesc && (
              <Text fontSize={12} color={colors.white}>
                {scoreDesc}
              </Text>
            )}
          </View>
        )}
      </View>
      <View style={styles.details}>
        <Text numberOfLines={1} fontFamily="semibold" fontSize={16}>
          {hotelName}
        </Text>
        {!!mealTypeDesc && <MealTypeBadge mealType={mealTypeDesc} testID={`${testID}-meal-badge`} />}
        <View style={styles.line} />
        <View style={styles.offer}>
          <Text fontSize={10} color={colors.hint} style={styles.total}>
            {`${adults} Yetişkin ${children} Çocuk ${nightsBetween(firstDay, endDay)} Gece Toplam Fiyat`}
          </Text>
          {showPrice && <Price hotel={hotel} />}
          {/* No press of its own: it does what the card does. */}
          {!showBookButton && (
            <View testID={`${testID}-call-me-button`} style={styles.callMe}>
              <Text fontFamily="semibold" fontSize={12} color={blue}>
                Sizi Arayalım
              </Text>
            </View>
          )}
        </View>
      </View>
    </Touchable>
  );
}

function Price({ hotel: { price = 0, posterPrice = 0, discountRatio = 0 } }: { hotel: HotelListItem }) {
  return (
    <View style={styles.price}>
      {discountRatio > 0 && (
        <View style={styles.discount}>
          <Text fontFamily="semibold" fontSize={12} color={colors.white}>{`%${discountRatio}`}</Text>
        </View>
      )}
      {posterPrice > price && (
        <Text fontFamily="regular" color={colors.hint} style={styles.old}>
          {formatPrice(posterPrice)}
        </Text>
      )}
      <Text fontFamily="bold" fontSize={20}>
        {formatPrice(price)}
      </Text>
    </View>
  );
}

/** The card stays below the middle of the screen, where the hotel's marker stands. */
const photoHeight = (windowHeight: number) => Math.min(Math.max(windowHeight / 2 - 232, 56), 200);

const blue = colors.blue;

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: 'rgba(63,83,108,0.2)',
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  photo: { backgroundColor: '#e6ebf1' },
  score: {
    position: 'absolute',
    top: 8,
    right: 8,
    flexDirection: 'row',
    gap: 6,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: blue,
  },
  details: { alignItems: 'flex-start', gap: 6, padding: 12 },
  line: { alignSelf: 'stretch', height: 1, backgroundColor: 'rgb(236,238,244)' },
  offer: { alignSelf: 'stretch', alignItems: 'flex-end' },
  total: { textAlign: 'right' },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', columnGap: 8 },
  discount: { paddingVertical: 1, paddingHorizontal: 6, borderRadius: 4, backgroundColor: 'rgb(216,9,57)' },
  old: { textDecorationLine: 'line-through' },
  callMe: {
    marginTop: 4,
    paddingVertical: 5,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: blue,
    borderRadius: 16,
  },
});
