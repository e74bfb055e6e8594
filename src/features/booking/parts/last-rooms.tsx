/*
 * Warns that few rooms are left, or draws nothing.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

/**
 * The highest quota that still brings up the warning.
 */
const MOST = 4;

/** Shown only when few rooms are left at this price. */
export function LastRooms({ quota = 0 }: { quota?: number }) {
  // Quotas from 1 to 4 show the strip; 0 and 5 do not. A missing quota defaults to 0, so an
  // unknown number never raises the alarm.
  if (quota < 1 || quota > MOST) return null;
  return (
    <View style={styles.strip}>
      <FeaturesSvg icon="fill-timer" width={16} height={20} />
      <Text look="label" color={colors.errorFrame} style={styles.text}>
        {`Fırsatı kaçırmayın! Bu fiyata Zentravoya ile sadece ${quota} oda kaldı`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginBottom: 16,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.errorTint,
  },
  text: { flex: 1 },
});
