import { StyleSheet, View } from 'react-native';

import { CardInput } from '@/components/card/card-input';
import { colors } from '@/components/colors';
import { RadioButton } from '@/components/fields/radio-button';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { PaymentType } from '@/core/records/payment-calls';
import { FeaturesSvg } from '@/icons/features-svg';

import { useCardInputLogic } from '../../actions/payment/use-card-input-logic';
import { usePayWithCardLogic } from '../../actions/payment/use-pay-with-card-logic';
import { InstallmentOptions } from '../../parts/payment/installment-options';
import { InstallmentWarning } from '../../parts/payment/installment-warning';
import { PartialPaymentInfo } from '../../parts/payment/partial-payment-info';

const wholeNow = { id: 'total', name: 'Hemen Öde', testID: 'pay-with-card-payment-type-total' } as const;
const halfNow = { id: 'partial', name: "%50'sini Öde", testID: 'pay-with-card-payment-type-1of2' } as const;

/** Forms of the card method. Closing them forgets the card. */
export function PayWithCard() {
  const logic = usePayWithCardLogic();
  const { paymentType, payWithCardState, installmentOptions } = logic;
  const { partialPayment } = payWithCardState;
  const isPartial = paymentType === 'partial';

  return (
    <View style={styles.block}>
      <CardForm setCardBinNumber={logic.setCardBinNumber} />
      <View role="radiogroup" style={styles.types}>
        {[wholeNow, ...(partialPayment.status ? [halfNow] : [])].map(({ testID, ...item }) => (
          <RadioButton<{ id: PaymentType; name: string }>
            key={item.id}
            testID={testID}
            item={item}
            selected={{ id: paymentType }}
            onSelected={({ id }) => logic.onChangePaymentType(id)}
          />
        ))}
      </View>
      {isPartial && !!partialPayment.description && (
        <Text look="note" color={colors.hint}>
          {partialPayment.description}
        </Text>
      )}
      <InstallmentWarning visible={!logic.loading && installmentOptions.length === 1} />
      <InstallmentOptions
        testID="pay-with-card-installment-options"
        options={installmentOptions}
        selectedOption={logic.selectedInstallment}
        onSelectOption={(id) => void logic.setSelectedInstallment(id)}
        loading={logic.loading}
      />
      <Touchable testID="pay-with-card-all-options-button" onPress={logic.goToInstallments} style={styles.all}>
        <FeaturesSvg icon="credit-card" width={18} height={14} color={colors.accent} />
        <Text look="detail" color={colors.accent}>
          Tüm Taksit Seçenekleri
        </Text>
      </Touchable>
      <PartialPaymentInfo visible={isPartial} priceSummary={logic.priceSummary} />
    </View>
  );
}

/** A component of its own, so that typing doesn't draw the plans again. */
function CardForm({ setCardBinNumber }: { setCardBinNumber: (bin: string) => void }) {
  return <CardInput {...useCardInputLogic({ setCardBinNumber })} />;
}

const styles = StyleSheet.create({
  block: { gap: 16 },
  types: { flexDirection: 'row', flexWrap: 'wrap', gap: 24 },
  all: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
});
