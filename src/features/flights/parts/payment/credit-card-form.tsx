import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CardForm } from '@/components/card/card-form';
import { CardInput } from '@/components/card/card-input';
import { colors } from '@/components/colors';
import { CheckMark } from '@/components/fields/custom-check-box';
import type { Form } from '@/components/fields/use-form';
import { InnerLoader } from '@/components/inner-loader';
import { LegalText } from '@/components/legal/legal-text';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { BankInstallment } from '@/core/records/flight';

import { getPlanPrice, listMonths, listYears } from '../../logic/payment/card-plans';

interface CreditCardFormProps {
  form: Form<CardForm>;
  onNumberChange: (cardNumber: string) => void;
  installmentData: BankInstallment[];
  selectedPlan?: BankInstallment;
  onSelectPlan: (plan: BankInstallment) => void;
  /** Whether the card's bank is being looked up. */
  loading: boolean;
}

export function CreditCardForm({
  form,
  onNumberChange,
  installmentData,
  selectedPlan,
  onSelectPlan,
  loading,
}: CreditCardFormProps) {
  const [lists] = useState(() => ({ months: listMonths(), years: listYears() }));
  return (
    <View>
      <Text role="heading" look="title" style={styles.title}>
        Ödeme Bilgileri
      </Text>
      <CardInput
        form={form}
        {...lists}
        holderLabel="Kart Üzerindeki Ad Soyad"
        takesAnyName
        codeLabel="CVC"
        codeLength={4}
        disableCopyPaste
        onNumberChange={onNumberChange}
      />
      <Text role="heading" look="strong" style={styles.heading}>
        TAKSİT SEÇENEKLERİ
      </Text>
      {loading || installmentData.length ? (
        <View testID="flight-payment-plans" role="radiogroup" aria-busy={loading} style={styles.plans}>
          {loading ? (
            <InnerLoader />
          ) : (
            installmentData.map((plan) => (
              <FlightInstallmentOption
                key={plan.BankInstallmentId}
                item={plan}
                isSelected={plan === selectedPlan}
                onSelect={onSelectPlan}
              />
            ))
          )}
        </View>
      ) : (
        <Text look="prose" color={colors.hint}>
          Kartınız tanındığında ödeme seçenekleriniz burada görünür.
        </Text>
      )}
      <LegalText color={colors.hint} style={styles.note}>
        Rezervasyonunuzu yaparken girmiş olduğunuz kişisel bilgileriniz, size daha iyi hizmet sunabilmemiz için veri
        tabanımızda saklanacak ve işlenecektir.
      </LegalText>
    </View>
  );
}

interface FlightInstallmentOptionProps {
  item: BankInstallment;
  isSelected: boolean;
  onSelect: (plan: BankInstallment) => void;
}

function FlightInstallmentOption({ item, isSelected, onSelect }: FlightInstallmentOptionProps) {
  const { InstallmentCount: count } = item;
  return (
    <Touchable
      testID={`flight-payment-plan-${count}`}
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={() => onSelect(item)}
      style={styles.plan}
    >
      <CheckMark isChecked={isSelected} />
      <Text look="detail" style={styles.count}>
        {count === 1 ? 'Tek Çekim' : `${count} Taksit`}
      </Text>
      <Text look="strong">{formatPriceWithDecimal(getPlanPrice(item))}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 12 },
  heading: { marginTop: 8, marginBottom: 8 },
  plans: { minHeight: 48, borderWidth: 1, borderRadius: 8, borderColor: colors.line },
  plan: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48, paddingHorizontal: 12 },
  count: { flex: 1 },
  note: { marginTop: 12 },
});
