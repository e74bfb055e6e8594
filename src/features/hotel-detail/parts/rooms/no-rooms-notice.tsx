/*
 * Tells the guest that no room matches the search and offers the call centre's number from the
 * settings. It takes no props, so the parent decides when it appears.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { settings } from '@/core/settings';
import { FeaturesSvg } from '@/icons/features-svg';

/**
 * The explicit space after the number is needed because JSX drops whitespace that contains a line
 * break.
 */
export function NoRoomsNotice() {
  return (
    <View testID="hotel-detail-no-rooms" style={styles.box}>
      <FeaturesSvg icon="info" width={18} height={18} color={colors.errorFrame} />
      <Text look="caption" color={colors.errorFrame} style={styles.text}>
        Aradığınız kriterlere uygun oda bulunamadı. Lütfen yeni bir arama yapınız veya {settings.CALL_CENTRE_NUMBER}{' '}
        numaralı çağrı merkezimiz ile iletişime geçiniz.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    margin: 16,
    padding: 18,
    borderRadius: 4,
    backgroundColor: colors.errorTint,
  },
  text: { flexShrink: 1 },
});
