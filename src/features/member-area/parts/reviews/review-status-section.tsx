/*
 * Turns a list of reviews into a row of counts, one column for each entry of statusCounts, by
 * filtering the whole list once per column on every render.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import type { MemberComment } from '@/core/records/member-calls';

import { statusCounts } from '../../logic/reviews';

/** How many of the member's reviews are approved, waiting and rejected. */
export function ReviewStatusSection({ comments }: { comments: MemberComment[] }) {
  // A status without reviews still gets its column, with 0, while a review whose status is not in
  // statusCounts is counted nowhere. Marking the column accessible makes a screen reader take
  // number and label as one element.
  return (
    <View testID="review-status-section" style={styles.box}>
      {statusCounts.map(({ status, label }) => (
        <View key={status} accessible style={styles.column}>
          <Text testID={`review-status-count-${status}`} fontFamily="bold" fontSize={18}>
            {comments.filter((row) => row.status === status).length}
          </Text>
          <Text fontSize={11} numberOfLines={2} style={styles.label}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', paddingVertical: 14, borderRadius: 12, backgroundColor: colors.tint },
  column: { flex: 1, alignItems: 'center', gap: 2, paddingHorizontal: 4 },
  label: { textAlign: 'center' },
});
