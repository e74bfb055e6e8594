import { StyleSheet, View } from 'react-native';

import { twoDigits } from '@/core/helpers/text';
import { FeaturesSvg } from '@/icons/features-svg';

import { colors } from './colors';
import { Text } from './text';

/** Tells how long a price is still held, or without `seconds` only that it is. */
export function HoldStrip({ seconds }: { seconds?: number }) {
  return (
    <View style={styles.strip}>
      <FeaturesSvg icon="timer" width={14} height={14} color={colors.countdown} />
      <Text testID="countdown-timer-title" fontFamily="bold" fontSize={12} color={colors.countdown} style={styles.text}>
        Acele Edin, Size Özel Fiyat Bekletiliyor!
      </Text>
      <Text testID="countdown-timer-time" look="emphasis" color={colors.countdown} style={styles.time}>
        {seconds === undefined ? '' : `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.countdownTint,
  },
  text: { flex: 1 },
  time: { minWidth: 44, textAlign: 'right', fontVariant: ['tabular-nums'] },
});
