import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Hint } from '@/components/fields/hint';
import { Text } from '@/components/text';
import { formatPrice } from '@/core/helpers/price';
import { FeaturesSvg } from '@/icons/features-svg';

import { isForeign } from '../logic/currency';

export const rateNote = 'Türk Lirası fiyat güncel döviz kuruna göre hesaplanmıştır ve değişiklik gösterebilir.';

interface LiraPriceProps {
  /** Currency of the price above it. Nothing is drawn for lira. */
  currency?: string;
  amount?: number;
  format?: typeof formatPrice;
  /** Whether to add a note about the exchange rate. */
  hasNote?: boolean;
  testID: string;
}

/** Price in a foreign currency, converted to lira. */
export function LiraPrice({ currency, amount, format = formatPrice, hasNote = true, testID }: LiraPriceProps) {
  if (!isForeign(currency)) return null;
  return (
    <View style={styles.row}>
      <Text testID={testID} look="note" color={colors.hint}>
        {format(amount, 'TRY')}
      </Text>
      {hasNote && (
        <Hint testID={`${testID}-hint`} explanation={rateNote}>
          <FeaturesSvg icon="information" width={13} height={13} color={colors.hint} />
        </Hint>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
