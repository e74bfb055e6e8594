/*
 * Shows a notice that the entered credit card doesn't allow instalments, and that the customer can
 * pay in one go or phone the call centre, whose number comes from the settings.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { settings } from '@/core/settings';

/** Explains that the card can't pay by instalments. */
export function InstallmentWarning({ visible }: { visible: boolean }) {
  // Nothing is rendered while hidden, so the row leaves no empty view behind in the parent's
  // layout.
  if (!visible) return null;
  return (
    <View style={styles.row}>
      <View style={styles.dot} />
      <Text look="caption" color={colors.warning} style={styles.text}>
        Girmiş olduğunuz kredi kartınız, taksitli işleme onay vermemektedir. İşleminize tek çekim ile devam edebilir
        veya {settings.CALL_CENTRE_NUMBER} çağrı merkezimizi arayabilirsiniz.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  dot: { width: 8, height: 8, marginTop: 5, borderRadius: 4, backgroundColor: colors.warning },
  text: { flex: 1 },
});
