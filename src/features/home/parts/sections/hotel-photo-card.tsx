/*
 * Draws a hotel as a photo with its scores in the top right corner and a band with name and place
 * along the bottom. It is memoised, so it is drawn again only when a prop differs by identity, the
 * press handler included.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

import type { HotelCardData } from '../../logic/hotel-lists';

interface HotelPhotoCardProps extends HotelCardData {
  onPress: () => void;
  testID?: string;
}

/** Photo of a hotel with its name on it. */
export const HotelPhotoCard = memo(function HotelPhotoCard(props: HotelPhotoCardProps) {
  // The scores are compared with undefined further down, so a score of 0 is shown. A plain `score
  // &&` would put a bare 0 inside a `View`, which React Native rejects.
  const { name, location, picture, score, scoreText, onPress, testID = 'image-overlay-card' } = props;
  return (
    <Touchable testID={testID} accessibilityHint={`${name}, ${location}`} onPress={onPress} style={styles.card}>
      <Picture source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.scores}>
        {score !== undefined && (
          <Text fontFamily="bold" fontSize={12} color={colors.white} style={[styles.score, styles.figure]}>
            {score}
          </Text>
        )}
        {scoreText !== undefined && (
          <Text look="label" style={[styles.score, styles.word]}>
            {scoreText}
          </Text>
        )}
      </View>
      <View style={styles.band}>
        <Text look="strong" color={colors.white} numberOfLines={2}>
          {name}
        </Text>
        <Text fontFamily="semibold" fontSize={10} color={colors.white} numberOfLines={1}>
          {location}
        </Text>
      </View>
    </Touchable>
  );
});

/**
 * Exported because `HotelRow` works out its scroll offsets and its reserved height from it. Change
 * the size here, not in the card's style, or the two disagree.
 */
export const photoCardSize = { width: 260, height: 300 };

/**
 * `space-between` needs two children in the flow: the box of scores is drawn even when empty,
 * which keeps the band at the bottom.
 */
const styles = StyleSheet.create({
  card: {
    ...photoCardSize,
    justifyContent: 'space-between',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.picture,
  },
  scores: { flexDirection: 'row', alignSelf: 'flex-end', margin: 10, borderRadius: 6, overflow: 'hidden' },
  score: { paddingVertical: 4, paddingHorizontal: 8 },
  figure: { backgroundColor: colors.accent },
  word: { backgroundColor: colors.white },
  band: { justifyContent: 'center', gap: 2, minHeight: 70, padding: 12, backgroundColor: colors.pictureVeil },
});
