import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CheckMark } from '@/components/fields/custom-check-box';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { CancellationInsuranceInfo } from '@/core/records/reservation';

interface CancellationInsuranceProps {
  offer: CancellationInsuranceInfo;
  isInsured: boolean;
  onChange: (isInsured: boolean) => void;
}

export function CancellationInsurance({ offer, isInsured, onChange }: CancellationInsuranceProps) {
  const color = isInsured ? colors.selected : undefined;
  return (
    <Touchable
      testID="customers-info-cancellation-insurance"
      accessibilityRole="checkbox"
      aria-checked={isInsured}
      onPress={() => onChange(!isInsured)}
      style={[styles.box, isInsured && styles.insured]}
    >
      <View style={styles.row}>
        <CheckMark shape="square" isChecked={isInsured} />
        <Text look="strong" color={color} style={styles.label}>
          {'İptal Güvence Paketi \nİstiyorum'}
        </Text>
        <Text look="emphasis" color={color}>
          {formatPriceWithDecimal(offer.price, offer.currency)}
        </Text>
      </View>
      {isInsured && (
        <Text look="note" style={styles.terms}>
          İptal Güvence Paketiniz ile konaklama başlangıç tarihinizden 72 saat öncesine kadar iptal gerçekleştirebilir,
          tüm ödemenizi geri alabilirsiniz.
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 16, padding: 16, borderWidth: 1, borderColor: colors.line, borderRadius: 8 },
  insured: { borderColor: colors.selected, backgroundColor: colors.tint },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1, lineHeight: 20 },
  terms: { marginTop: 10, lineHeight: 18 },
});
