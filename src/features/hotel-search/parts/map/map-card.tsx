import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/components/colors';
import { MealTypeBadge } from '@/components/hotel/meal-type-badge';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getURI } from '@/core/helpers/photos';
import { formatPrice } from '@/core/helpers/price';
import { scoreValue } from '@/core/helpers/text';
import type { HotelListItem } from '@/core/records/hotel-search';

import { cardWords } from '../../logic/price-block';

interface MapCardProps<Hotel> {
  hotel: Hotel;
  /** Guests and nights that the price is for. */
  stayText: string;
  onPress: (hotel: Hotel) => void;
  testID: string;
}

export function MapCard<Hotel extends HotelListItem>({ hotel, stayText, onPress, testID }: MapCardProps<Hotel>) {
  const { width, height } = useWindowDimensions();
  const { hotelName, mealTypeDesc, photoUrl, score, scoreDesc, showScore, showPrice, showBookButton } = hotel;
  return (
    <Touchable
      testID={testID}
      accessibilityHint={cardWords(hotel)}
      onPress={() => onPress(hotel)}
      style={[styles.card, { width: width - 80 }]}
    >
      <View style={[styles.photo, { height: photoHeight(height) }]}>
        <Picture source={getURI(photoUrl)} contentFit="cover" style={StyleSheet.absoluteFill} />
        {showScore && scoreValue(score) >= 6 && (
          <View testID={`${testID}-score`} style={styles.score}>
            <Text fontFamily="bold" fontSize={12} color={colors.white}>
              {`${score}/10`}
            </Text>
            {!!scoreDesc && (
              <Text look="caption" color={colors.white}>
                {scoreDesc}
              </Text>
            )}
          </View>
        )}
      </View>
      <View style={styles.details}>
        <Text numberOfLines={1} look="heading">
          {hotelName}
        </Text>
        {!!mealTypeDesc && <MealTypeBadge mealType={mealTypeDesc} testID={`${testID}-meal-badge`} />}
        <View style={styles.line} />
        <View style={styles.offer}>
          <Text fontSize={10} color={colors.hint} style={styles.total}>
            {`${stayText} Toplam Fiyat`}
          </Text>
          {showPrice && <Price hotel={hotel} />}
          {/* Not pressable by itself: the card opens the hotel. */}
          {!showBookButton && (
            <View testID={`${testID}-call-me-button`} style={styles.callMe}>
              <Text look="label" color={colors.accent}>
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
          <Text look="label" color={colors.white}>{`%${discountRatio}`}</Text>
        </View>
      )}
      {posterPrice > price && (
        <Text look="body" color={colors.hint} style={styles.old}>
          {formatPrice(posterPrice)}
        </Text>
      )}
      <Text fontFamily="bold" fontSize={20}>
        {formatPrice(price)}
      </Text>
    </View>
  );
}

/** The hotel's marker stands in the middle of the screen, so the card stays below it. */
const photoHeight = (windowHeight: number) => Math.min(Math.max(windowHeight / 2 - 232, 56), 200);

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: colors.cardLine,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  photo: { backgroundColor: colors.picture },
  score: {
    position: 'absolute',
    top: 8,
    right: 8,
    flexDirection: 'row',
    gap: 6,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: colors.accent,
  },
  details: { alignItems: 'flex-start', gap: 6, padding: 12 },
  line: { alignSelf: 'stretch', height: 1, backgroundColor: colors.separator },
  offer: { alignSelf: 'stretch', alignItems: 'flex-end' },
  total: { textAlign: 'right' },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', columnGap: 8 },
  discount: { paddingVertical: 1, paddingHorizontal: 6, borderRadius: 4, backgroundColor: colors.errorFrame },
  old: { textDecorationLine: 'line-through' },
  callMe: {
    marginTop: 4,
    paddingVertical: 5,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: colors.accent,
    borderRadius: 16,
  },
});
