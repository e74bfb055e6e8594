/*
 * Draws the fields for a card's holder, number, expiry and security code over a form that the
 * caller owns, so it keeps no card data in state of its own. What is typed passes through the
 * filters of the card form before it is stored. The number takes a longer way: each edit is judged
 * against the number before it, and the grouping is completed when the field is left. The caller
 * hears of the number after each edit, for instance to look something up by its first digits.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { FormTextInput } from '@/components/fields/form-text-input';
import type { Form } from '@/components/fields/use-form';
import { useHotelTheme } from '@/components/hotel-look';
import { PickerInput } from '@/components/pickers/picker-input';
import { Text } from '@/components/text';
import type { PickerItem } from '@/core/records/picker-item';

import { cardFilters, editCardNumber, type CardForm } from './card-form';

interface CardInputProps {
  form: Form<CardForm>;
  months: PickerItem[];
  years: PickerItem[];
  /** How many digits the security code may have. */
  codeLength?: number;
  /**
   * Serves as the label and as the placeholder of the code field.
   */
  codeLabel?: string;
  /**
   * Also read out as the hint of the name field.
   */
  holderLabel?: string;
  /** Takes the holder's name with whatever signs it is typed. */
  takesAnyName?: boolean;
  /**
   * Reaches the number field only.
   */
  disableCopyPaste?: boolean;
  /**
   * Gets the number as stored, spaces included. Leaving the field does not call it, since that
   * only moves the spaces.
   */
  onNumberChange: (cardNumber: string) => void;
}

export function CardInput({
  form,
  months,
  years,
  codeLength = 3,
  codeLabel = 'CVV',
  holderLabel = 'Kart Üzerindeki İsim',
  takesAnyName = false,
  disableCopyPaste,
  onNumberChange,
}: CardInputProps) {
  const { cardNumber } = form.values;

  // Needs the number from before the edit to tell a digit added at the end from one mended in the
  // middle. "4111 2222" edited to "4111 92222" is stored as it stands, so that the caret keeps its
  // place.
  function typeNumber(text: string) {
    const edited = editCardNumber(cardNumber, text);
    form.change({ cardNumber: edited });
    onNumberChange(edited);
  }

  function leaveNumber() {
    // Groups anew what an edit in the middle left uneven: "4111 92222" becomes "4111 9222 2". A
    // number already in groups comes out the same.
    form.change({ cardNumber: cardFilters.cardNumber(cardNumber) });
    form.leave('cardNumber');
  }

  // `as const` keeps the field names as literal types, so that `form.values[field]` is known to be
  // a picker item. The ids become part of the test IDs.
  const pickers = [
    { id: 'month', field: 'expireMonth', title: 'Ay', items: months },
    { id: 'year', field: 'expireYear', title: 'Yıl', items: years },
  ] as const;

  // The pickers are only marked as faulty and show no text: whatever `errorOf` returns other than
  // undefined counts.
  return (
    <View style={styles.form}>
      <Label id="name">{holderLabel}</Label>
      <FormTextInput
        testID="card-payment-name-input"
        form={form}
        field="cardHolder"
        accessibilityHint={holderLabel}
        next="cardNumber"
        clean={takesAnyName ? undefined : cardFilters.cardHolder}
        autoCapitalize="words"
        containerStyle={styles.field}
      />
      <Label id="number">Kart Numarası</Label>
      <FormTextInput
        testID="card-payment-number-input"
        form={form}
        field="cardNumber"
        accessibilityHint="Kart Numarası"
        onChangeText={typeNumber}
        onBlur={leaveNumber}
        keyboardType="number-pad"
        disableCopyPaste={disableCopyPaste}
        containerStyle={styles.field}
      />
      <View style={styles.row}>
        {pickers.map(({ id, field, title, items }) => (
          <View key={id} style={styles.column}>
            <Label id={id}>{title}</Label>
            <PickerInput
              testID={`card-payment-${id}-input`}
              title={title}
              placeholder={`${title} seçin`}
              items={items}
              selectedItem={form.values[field]}
              onItemChange={(item) => form.change({ [field]: item })}
              error={form.errorOf(field) !== undefined}
              visibleAngle={false}
              frame={{ style: styles.field }}
            />
          </View>
        ))}
        <View style={styles.column}>
          <Label id="cvv">{codeLabel}</Label>
          <FormTextInput
            testID="card-payment-cvv-input"
            form={form}
            field="cvv"
            clean={(text) => cardFilters.cvv(text, codeLength)}
            placeholder={codeLabel}
            keyboardType="number-pad"
            secureTextEntry
            containerStyle={styles.field}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * Takes its colour from the hotel theme, so the labels follow the page around them while the
 * fields stay white.
 */
function Label({ id, children }: { id: string; children: string }) {
  const { textColor } = useHotelTheme();
  return (
    <Text testID={`card-payment-${id}-label`} look="caption" color={textColor}>
      {children}
    </Text>
  );
}

/**
 * `marginBottom` wins over `marginVertical`, so a field keeps a gap below and none above.
 */
const styles = StyleSheet.create({
  form: { gap: 4 },
  row: { flexDirection: 'row', gap: 8 },
  column: { flex: 1, gap: 4 },
  field: { marginVertical: 0, marginBottom: 8, paddingHorizontal: 12, backgroundColor: colors.white },
});
