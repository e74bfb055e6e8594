/*
 * Shows the points a club member can spend, and below them a bar with a mark for each milestone.
 * The amount comes in as a prop: fillWidth turns it into the width of the bar, and the thresholds
 * in milestones decide which marks are filled. Both come from the same logic module and have to be
 * changed together, or the bar and its marks would disagree. The component keeps no state and
 * leaves the way to the history to its caller.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';
import { FeaturesSvg } from '@/icons/features-svg';

import { fillWidth, milestones } from '../../logic/points-bar';

interface ZvClubSectionProps {
  /** Points that the member may spend. */
  point: number;
  onHistoryPress: () => void;
}

/** Points of a club member, with a bar towards the next thousands. */
export function ZvClubSection({ point, onHistoryPress }: ZvClubSectionProps) {
  // The box with the amount is one accessible element, so a screen reader reads the label and the
  // number together. The width of the bar is a share of its track, so a result of 40 from
  // fillWidth becomes 40%.
  return (
    <Card testID="account-zv-club-section" style={styles.card}>
      <View style={styles.header}>
        <Drawing name="club-logo" width={81} />
        <Touchable testID="account-points-history-link" accessibilityRole="link" hitSlop={12} onPress={onHistoryPress}>
          <Text color={colors.accent} look="detail" style={styles.link}>
            {'Hesap Geçmişim >'}
          </Text>
        </Touchable>
      </View>
      <View accessible style={styles.points}>
        <Text>Harcamaya Hazır ZV Puanım:</Text>
        <View style={styles.amount}>
          <Text testID="account-points" fontFamily="bold" fontSize={22} color={colors.accent}>
            {point}
          </Text>
          <Drawing name="club-mark" width={20} />
        </View>
      </View>
      <View>
        <View style={styles.track}>
          <View testID="account-points-bar" style={[styles.fill, { width: `${fillWidth(point)}%` }]} />
        </View>
        <View style={styles.milestones}>
          {milestones.map(({ label, threshold }) => {
            // A milestone counts as reached at its exact value: with a threshold of 2000, 2000
            // points give the filled icon and 1999 the empty one. The icon's name is also part of
            // the testID, so several marks can share one.
            const icon = point >= threshold ? 'plus-filled' : 'plus-empty';
            return (
              <View key={label} style={styles.milestone}>
                <View style={styles.dot} />
                <View testID={`account-points-${icon}`}>
                  <FeaturesSvg icon={icon} color={colors.accent} />
                </View>
                <Text look="caption">{label}</Text>
              </View>
            );
          })}
        </View>
      </View>
    </Card>
  );
}

/**
 * The dot is pulled up by 6 points onto the track. Being 8 high, it stands out 2 points above and
 * 2 below the 4-point track, so its margin depends on both heights.
 */
const styles = StyleSheet.create({
  card: { gap: 16 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  link: { textDecorationLine: 'underline' },
  points: {
    alignItems: 'center',
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.pointsTrack,
    borderRadius: 8,
    backgroundColor: colors.tint,
  },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { height: 4, borderRadius: 2, backgroundColor: colors.pointsTrack },
  fill: { height: 4, borderRadius: 2, backgroundColor: colors.accent },
  milestones: { flexDirection: 'row' },
  milestone: { flex: 1, alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, marginTop: -6, borderRadius: 4, backgroundColor: colors.accent },
});
