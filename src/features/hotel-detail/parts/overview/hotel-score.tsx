/*
 * Shows the hotel's score as a badge and, beside it, the number of guest comments with a link to
 * them. Score and count are judged separately, so either can appear without the other, and the
 * count alone picks the heading. Both hints open the same explanation of who supplies the ratings.
 * The caller decides whether the block appears at all; nothing here reads showScore.
 */
import { StyleSheet, View } from 'react-native';

import { Hint } from '@/components/fields/hint';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { scoreValue } from '@/core/helpers/text';
import type { HotelPageRecord } from '@/core/records/hotel-page';
import { Drawing } from '@/icons/drawing';
import { FeaturesSvg } from '@/icons/features-svg';

interface HotelScoreProps {
  hotel: HotelPageRecord;
  /**
   * At 0 the heading speaks of the score only, and the count and the link are left out.
   */
  commentCount: number;
  /**
   * Without it the count still shows, but the link is dropped.
   */
  onAllComments?: () => void;
}

/** Score, number of comments and a link to them. */
export function HotelScore({ hotel, commentCount, onAllComments }: HotelScoreProps) {
  const { textColor, mapBgColor, roomDetailtButton, activeTabBorderColor } = useHotelTheme();
  const { score, scoreProvider } = hotel;
  // Only the exact string 'Google' selects the first name; a missing or different provider falls
  // to the second.
  const source = scoreProvider === 'Google' ? 'Google' : 'ZentraVoya';
  const explanation = `Değerlendirmeler ${source} tarafından sağlanmaktadır`;
  // scoreValue is used only for the decision, while the badge prints the score as it came: '9,2'
  // passes and reads "9,2/10", but 'yok' gives no badge. Comparing with 0 yields a boolean, so no
  // bare number ends up outside a Text.
  return (
    <View style={styles.block}>
      <Text testID="hotel-detail-user-comments-title" look="heading" color={textColor}>
        {commentCount > 0 ? 'Kullanıcı Yorumları' : 'Otel Puanı'}
      </Text>
      <View style={styles.row}>
        {scoreValue(score) > 0 && (
          <Hint
            testID="hotel-detail-score"
            explanation={explanation}
            style={[styles.badge, { backgroundColor: mapBgColor }]}
          >
            <Text testID="hotel-detail-score-value" fontFamily="bold" fontSize={18} color={roomDetailtButton}>
              {`${score}/10`}
            </Text>
          </Hint>
        )}
        {commentCount > 0 && (
          <View style={styles.comments}>
            <Hint testID="hotel-detail-comment-count" explanation={explanation} style={styles.count}>
              <>
                <Text look="detail" color={textColor}>
                  {`${commentCount} Onaylı Misafir Yorumu`}
                </Text>
                <Drawing name="InfoIcon" width={14} color={textColor} />
              </>
            </Hint>
            {onAllComments && (
              <Touchable testID="hotel-detail-all-comments" hitSlop={10} onPress={onAllComments} style={styles.count}>
                <Text look="detail" color={activeTabBorderColor} style={styles.link}>
                  Tüm Yorumlar
                </Text>
                <FeaturesSvg icon="show-more" width={10} height={3} color={textColor} />
              </Touchable>
            )}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The badge has a minimum width rather than a fixed one, so a longer score can widen it. The
 * comments column may shrink, which lets its text wrap beside the badge.
 */
const styles = StyleSheet.create({
  block: { gap: 8, marginTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    minWidth: 72,
    paddingHorizontal: 10,
    borderRadius: 8,
  },
  comments: { flexShrink: 1, gap: 4 },
  count: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
  link: { textDecorationLine: 'underline' },
});
