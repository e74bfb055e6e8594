/*
 * Greets the member with name, email and an initial in the avatar, and shows counters below. The
 * upper part needs only the user. The counters come from a detail record that may be incomplete,
 * so each appears once its field has a value, and without any the whole row is left out.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { getSmallScreenSize } from '@/components/size-classes';
import { Text } from '@/components/text';
import type { AccountUser, UserDetail } from '@/core/records/member';
import { FeaturesSvg } from '@/icons/features-svg';

import { Avatar } from './avatar';

/**
 * The order here is the order on screen. Each field name both reads the value from detail and
 * forms the testID, as in account-commentCount.
 */
const counters = [
  { field: 'reservationCount', icon: 'map-trip', label: 'Seyahat' },
  { field: 'commentCount', icon: 'comment', label: 'Değerlendirme' },
  { field: 'sinceYear', icon: 'badge', label: 'Yıldır ZV Üyesi' },
] as const;

/** Size at which the longest word fits. */
const labelSize = getSmallScreenSize(12, 10);

interface ProfileSectionProps {
  user: AccountUser;
  detail: Partial<UserDetail>;
}

export function ProfileSection({ user, detail }: ProfileSectionProps) {
  // Compares with undefined so that a count of 0 is still shown: { commentCount: 0, sinceYear: 4 }
  // leaves two counters. The dividers go by the index in this filtered list, so the first visible
  // counter has none.
  const known = counters.filter(({ field }) => detail[field] !== undefined);
  // Array.from splits the name by code points, so a first character outside the basic plane, such
  // as an emoji, stays whole where user.name[0] would cut it in half. An empty name gives
  // undefined, and the circle stays blank.
  return (
    <Card testID="account-profile-section" style={styles.card}>
      <View style={styles.person}>
        <Avatar>
          <Text fontFamily="semibold" fontSize={24} color={colors.accent}>
            {Array.from(user.name)[0]}
          </Text>
        </Avatar>
        <View style={styles.names}>
          <Text role="heading" look="heading">{`Hoşgeldin, ${user.name}`}</Text>
          <Text look="prose" color={colors.hint}>
            {user.email}
          </Text>
        </View>
      </View>
      {known.length > 0 && (
        <View style={styles.counters}>
          {known.map(({ field, icon, label }, index) => (
            <View key={field} accessible style={[styles.counter, index > 0 && styles.after]}>
              <View style={styles.amount}>
                <FeaturesSvg icon={icon} color={colors.accent} />
                <Text testID={`account-${field}`} look="heading">
                  {detail[field]}
                </Text>
              </View>
              <Text fontSize={labelSize} color={colors.hint} style={styles.label}>
                {label}
              </Text>
            </View>
          ))}
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 20 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 2 },
  counters: { flexDirection: 'row' },
  counter: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  after: { borderLeftWidth: 1, borderLeftColor: colors.divider },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 24 },
  label: { textAlign: 'center' },
});
