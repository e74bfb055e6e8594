import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { defaultRoomCardImageUrl } from '@/core/helpers/photos';
import { scoreValue } from '@/core/helpers/text';

import { LocationInfo } from './location-info';
import { MealTypeBadge } from './meal-type-badge';

export const lastViewedCardSize = { width: 267, height: 310 };

const LOWEST_SCORE = 6;

interface LastViewedHotelCardProps {
  title?: string;
  image?: string;
  city?: string;
  area?: string;
  /** Out of 10. */
  score?: number | string;
  mealType?: string;
}

export function LastViewedHotelCard({ title, image, city, area, score, mealType }: LastViewedHotelCardProps) {
  return (
    <View style={styles.card}>
      <Picture source={image || defaultRoomCardImageUrl} contentFit="cover" style={styles.photo} />
      <View style={styles.facts}>
        <Text look="strong" numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        {!!mealType && <MealTypeBadge mealType={mealType} />}
        <View style={styles.foot}>
          <View style={styles.place}>
            <LocationInfo cityName={city} areaName={area} fontSize={12} textColor={colors.hint} />
          </View>
          {scoreValue(score) >= LOWEST_SCORE && (
            <View style={styles.score}>
              <Text fontFamily="bold" fontSize={10} color={colors.white}>{`${score}/10`}</Text>
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...lastViewedCardSize, borderTopLeftRadius: 12, borderTopRightRadius: 12, overflow: 'hidden' },
  photo: { height: lastViewedCardSize.height / 2, backgroundColor: colors.picture },
  facts: {
    flex: 1,
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: colors.cardLine,
    backgroundColor: colors.white,
  },
  title: { width: 188 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, marginTop: 'auto' },
  place: { flex: 1 },
  score: { paddingVertical: 3, paddingHorizontal: 6, borderRadius: 6, backgroundColor: colors.accent },
});
