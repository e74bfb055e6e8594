import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { CmsComment, GuestComment, HotelComments } from '@/core/records/hotel-page';
import { Drawing } from '@/icons/drawing';

import { guestComments, listedComments } from '../../logic/guest-comments';

import { CommentItem } from './comment-item';
import { ScoreBars } from './score-bars';

interface CustomerCommentsProps {
  comments?: HotelComments;
  cmsComments?: CmsComment[];
  onShowAll: (comments: GuestComment[]) => void;
}

/** Scores and comments of guests. */
export function CustomerComments({ comments = {}, cmsComments, onShowAll }: CustomerCommentsProps) {
  const theme = useHotelTheme();
  const { commentCount = 0, otelAvgScore = '-', ratingDesc } = comments;
  const all = guestComments(comments);
  return (
    <View>
      <Text testID="customer-comments-title" role="heading" look="title" color={theme.textColor} style={styles.title}>
        Kullanıcı Yorumları
      </Text>
      <View style={[styles.tabs, { backgroundColor: theme.backgroundColor, borderBottomColor: theme.cardLineColor }]}>
        <View
          testID="customer-comments-tab-all"
          style={[styles.tab, { borderBottomColor: theme.tabTheme.selectedBorderColor }]}
        >
          <Text look="strong" color={theme.textColor}>
            Tüm Yorumlar
          </Text>
          <View testID="customer-comments-tab-badge" style={styles.badge}>
            <Text fontFamily="semibold" fontSize={11}>
              {commentCount}
            </Text>
          </View>
        </View>
      </View>
      <View style={styles.content}>
        <View testID="customer-comments-rating-container" style={styles.rating}>
          <View style={[styles.score, { backgroundColor: theme.primaryColor }]}>
            <Text testID="customer-comments-rating-score" look="price" color={colors.white}>
              {otelAvgScore} /10
            </Text>
          </View>
          <Text
            testID="customer-comments-rating-description"
            fontFamily="bold"
            fontSize={20}
            color={theme.textColor}
            style={styles.words}
          >
            {ratingDesc}
          </Text>
        </View>
        <Text testID="customer-comments-confirmed-count" look="detail" color={theme.textColor}>
          {commentCount} Onaylı Misafir Yorumu
        </Text>
        <ScoreBars comments={comments} />
        {listedComments(comments, cmsComments).map((comment, index) => (
          <CommentItem key={index} testID={`customer-comment-item-${index}`} comment={comment} />
        ))}
        {all.length > 0 && (
          <Touchable
            testID="customer-comments-more-button"
            hitSlop={8}
            onPress={() => onShowAll(all)}
            style={styles.more}
          >
            <Text look="strong" color={theme.textColor} style={styles.link}>
              Daha fazla göster
            </Text>
            <Drawing name="chevron-down" width={12} color={theme.textColor} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: 20, paddingHorizontal: 16 },
  tabs: { flexDirection: 'row', paddingHorizontal: 16, borderBottomWidth: 1 },
  tab: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12, borderBottomWidth: 2 },
  badge: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: colors.track },
  content: { paddingHorizontal: 16 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 16, marginBottom: 8 },
  score: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: 8 },
  words: { flexShrink: 1 },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 8, marginVertical: 16, minHeight: 32 },
  link: { textDecorationLine: 'underline' },
});
