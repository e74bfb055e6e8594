/*
 * Shows one bank as a header that unfolds into its instalment plans. The parent owns `isOpen` and
 * changes it in `onPress`, so it can decide how many banks are open together. `plansOf` supplies
 * the plans when the bank is open, and `PlanRow` draws each with its price, a smaller text from
 * `monthlyText` and perhaps a badge.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { formatPriceWithDecimal } from '@/core/helpers/price';
import type { InstallmentBank, InstallmentPlan } from '@/core/records/payment-calls';
import { Drawing } from '@/icons/drawing';

import { nameOfPlan, plansOf } from '../../logic/payment/installment-option';

interface BankPlansProps {
  bank: InstallmentBank;
  /** Position in the list. */
  index: number;
  isOpen: boolean;
  onPress: () => void;
}

/** A bank, and under it the plans of its cards. */
export function BankPlans({ bank, index, isOpen, onPress }: BankPlansProps) {
  // The rule is drawn above every bank but the first, so none appears at the top of the list.
  // `PlanRow` does the same with its own index.
  return (
    <View testID={`installment-bank-${index}`} style={index > 0 && styles.ruled}>
      <Touchable testID="installment-bank-header" aria-expanded={isOpen} onPress={onPress} style={styles.header}>
        {!!bank.logo && <Picture source={bank.logo} contentFit="contain" style={styles.logo} />}
        <Text testID="installment-bank-name" numberOfLines={2} look="strong" style={styles.name}>
          {bank.bankName}
        </Text>
        <Drawing name={isOpen ? 'chevron-up' : 'chevron-down'} width={14} color={colors.hint} />
      </Touchable>
      {isOpen && (
        <View testID={`installment-details-${index}`} style={styles.plans}>
          {plansOf(bank).map((plan, row) => (
            <PlanRow key={row} plan={plan} index={row} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Gives the small text above the price. `amount` is used undivided, as the share of one
 * instalment: with 3 instalments and an amount of 400 it reads 3 x 400. A single payment shows its
 * discount instead, with the percent sign in front as Turkish writes it, so 5 becomes %5. Without
 * a discount the text is empty and the row leaves it out.
 */
function monthlyText({ installment, amount, currency, discountRate }: InstallmentPlan) {
  if (installment > 1) return `${installment} x ${formatPriceWithDecimal(amount, currency)}`;
  return discountRate ? `%${discountRate}` : '';
}

/**
 * `price` is shown as it comes, not worked out from `amount` and `installment`. A badge needs a
 * text to appear. Its own colour counts only for the 'worldcard' template; another template, or a
 * missing colour, falls back to `colors.badge`.
 */
function PlanRow({ plan, index }: { plan: InstallmentPlan; index: number }) {
  const { installment, price, currency, badge } = plan;
  const monthly = monthlyText(plan);
  return (
    <View testID={`installment-option-${index}`} style={[styles.plan, index > 0 && styles.ruled]}>
      <View style={styles.line}>
        <Text testID={`installment-option-text-${index}`} look="detail" style={styles.name}>
          {nameOfPlan(installment)}
        </Text>
        <View style={styles.amounts}>
          {!!monthly && (
            <Text testID={`installment-monthly-amount-${index}`} look="note" color={colors.hint}>
              {monthly}
            </Text>
          )}
          <Text testID={`installment-total-amount-${index}`} look="row">
            {formatPriceWithDecimal(price, currency)}
          </Text>
        </View>
      </View>
      {!!badge?.text && (
        <View
          style={[styles.badge, { backgroundColor: (badge.template === 'worldcard' && badge.color) || colors.badge }]}
        >
          <Text fontSize={11} color={colors.white}>
            {badge.text}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * `ruled` and `name` serve both the bank and its plans, so a change to either shows at both
 * levels.
 */
const styles = StyleSheet.create({
  ruled: { borderTopWidth: 1, borderTopColor: colors.separator },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingHorizontal: 16 },
  logo: { width: 80, height: 40 },
  name: { flex: 1 },
  plans: { marginHorizontal: 12, marginBottom: 12, borderWidth: 1, borderRadius: 8, borderColor: colors.line },
  plan: { gap: 6, padding: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  amounts: { alignItems: 'flex-end' },
  badge: { alignSelf: 'flex-start', paddingVertical: 2, paddingHorizontal: 8, borderRadius: 4 },
});
