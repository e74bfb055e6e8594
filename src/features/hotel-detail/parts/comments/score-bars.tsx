/*
 * Draws one labelled bar for each entry that scoreBars makes from the hotel's comments. The
 * working out happens there: here an entry's name and rate become the words above a track, and its
 * share becomes the filled part. Nothing is kept between renders, so new comments simply give new
 * bars.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import type { HotelComments } from '@/core/records/hotel-page';

import { scoreBars } from '../../logic/guest-comments';

export function ScoreBars({ comments }: { comments: HotelComments }) {
  const { textColor } = useHotelTheme();
  // A share is a fraction of the track: 0.85 gives the width "85%". The name is also the React
  // key, so it has to differ between entries.
  const bars = scoreBars(comments);
  return (
    <View testID="customer-comments-progress-container">
      {bars.map(({ name, rate, share }, index) => (
        <View key={name} testID={`customer-comments-progress-item-${index}`} style={styles.item}>
          <View style={styles.words}>
            <Text testID={`customer-comments-progress-label-${index}`} look="detail" color={textColor}>
              {name}
            </Text>
            <Text testID={`customer-comments-progress-value-${index}`} look="row" color={textColor}>
              {rate}
            </Text>
          </View>
          <View testID={`customer-comments-progress-bar-${index}`} style={styles.track}>
            <View style={[styles.filled, { width: `${share * 100}%` }]} />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The track hides its overflow, so a share above 1 can't draw past the rounded end.
 */
const styles = StyleSheet.create({
  item: { gap: 4, marginTop: 12 },
  words: { flexDirection: 'row', justifyContent: 'space-between' },
  track: { height: 6, borderRadius: 3, backgroundColor: colors.track, overflow: 'hidden' },
  filled: { height: 6, borderRadius: 3, backgroundColor: colors.progress },
});
