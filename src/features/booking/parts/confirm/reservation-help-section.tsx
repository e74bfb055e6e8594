/*
 * Offers two ways to get help with a booking: a phone number to read and a button that asks to be
 * called back. The number comes from the settings and is plain text; only the button reacts to a
 * press, and what follows is up to `onCallBack`.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { settings } from '@/core/settings';
import { Drawing } from '@/icons/drawing';
import { FeaturesSvg } from '@/icons/features-svg';

/** Ways to reach the agency about the booking. */
export function ReservationHelpSection({ onCallBack }: { onCallBack: () => void }) {
  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        <Text look="prose">Rezervasyon ile ilgili soru, iptal ve değişiklik için</Text>
        <Text look="strong">Bizi Arayın {settings.CALL_CENTRE_NUMBER}</Text>
        <Text look="caption" color={colors.hint}>
          VEYA
        </Text>
        <Touchable testID="reservation-confirm-call-back-button" onPress={onCallBack} style={styles.row}>
          <Text look="strong" color={colors.accent}>
            Biz sizi arayalım
          </Text>
          <Drawing name="chevron-right" width={12} color={colors.accent} />
        </Touchable>
      </View>
      <View style={styles.picture}>
        <FeaturesSvg icon="call-center" width={40} height={40} />
      </View>
    </View>
  );
}

/**
 * The picture is 40 wide with 14 of padding on either side, 68 in all, so a radius of 36 is more
 * than half and makes its white ground a circle. Enlarging the picture calls for a larger radius.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.pale,
  },
  texts: { flex: 1, gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  picture: { padding: 14, borderRadius: 36, backgroundColor: colors.white },
});
