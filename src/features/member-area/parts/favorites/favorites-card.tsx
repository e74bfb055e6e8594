/*
 * Draws a saved favourite as a card, with a heart on top that removes it. The two touch areas are
 * siblings, so a press on the heart doesn't open the card as well. Both actions belong to the
 * parent, and this component keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { MealTypeBadge } from '@/components/hotel/meal-type-badge';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getPhotoURI } from '@/core/helpers/photos';
import { FeaturesSvg } from '@/icons/features-svg';

import type { Favourite } from '../../logic/favourites';
import { placeText } from '../../logic/place-text';

interface FavoritesCardProps {
  favorite: Favourite;
  /** Only hotels have a page to open. */
  onPress?: () => void;
  /**
   * Only reports the press. The card stays until the parent stops rendering it.
   */
  onRemove: () => void;
  testID: string;
}

export function FavoritesCard({ favorite, onPress, onRemove, testID }: FavoritesCardProps) {
  const { type, name, photoUrl, cityName, areaName, mealTypeDesc } = favorite;
  // An empty result leaves the line out instead of drawing a blank one.
  const place = placeText(cityName, areaName);
  return (
    <View>
      <Touchable
        testID={testID}
        accessibilityHint={name}
        accessibilityRole={onPress ? 'button' : 'none'}
        disabled={!onPress}
        onPress={onPress}
      >
        <Card style={styles.card}>
          {!!photoUrl && <Picture source={getPhotoURI(photoUrl)} contentFit="cover" style={styles.photo} />}
          <Text look="strong" style={!photoUrl && styles.besideHeart}>
            {name}
          </Text>
          {!!place && (
            <Text look="caption" color={colors.hint}>
              {place}
            </Text>
          )}
          {type === 'hotel' && !!mealTypeDesc && <MealTypeBadge mealType={mealTypeDesc} />}
        </Card>
      </Touchable>
      <Touchable
        testID={`${testID}-favorite-button`}
        accessibilityHint={`${name}: Favorilerden kaldır`}
        onPress={onRemove}
        style={styles.heart}
      >
        <FeaturesSvg icon="heart-filled" width={21} height={20} color={colors.errorFrame} />
      </Touchable>
    </View>
  );
}

/**
 * Without a photo the name moves up to the height of the heart. The icon reaches 6 + 12 + 21 = 39
 * points in from the right edge, which the padding of 40 keeps free. With a photo the name starts
 * below the heart and can use the full width.
 */
const styles = StyleSheet.create({
  card: { gap: 6 },
  photo: { width: '60%', height: 94, marginBottom: 4, borderRadius: 8, backgroundColor: colors.picture },
  besideHeart: { paddingRight: 40 },
  // A button of its own: it lies over the card, not in it.
  heart: { position: 'absolute', top: 6, right: 6, padding: 12 },
});
