/*
 * Lets the customer type a discount code and hands it to the parent. The text is local, while
 * `applied` decides whether the field and the button can be used. Whether a code is valid is not
 * decided here, apart from its length.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CustomTextInput } from '@/components/fields/custom-text-input';
import { useHotelTheme } from '@/components/hotel-look';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';

/**
 * Shorter input is ignored without a message: "ABC" does nothing, "ABCD" is passed on.
 */
const SHORTEST_CODE = 4;

interface DiscountCodeProps {
  /** Code in use. */
  applied: string | null;
  onApply: (code: string) => void;
}

/** Field for a discount code. Only one can be used; its badge in the price list removes it. */
export function DiscountCode({ applied, onApply }: DiscountCodeProps) {
  const { priceSummary, checkoutButton } = useHotelTheme();
  // `applied` fills the field on the first render only. When the code is removed later, the text
  // stays and can be edited or applied again.
  const [code, setCode] = useState(applied ?? '');
  // Shared by the button and the keyboard's done key, so the length is checked on both ways.
  const apply = () => {
    if (code.length >= SHORTEST_CODE) onApply(code);
  };

  // While a code is applied, the field is locked and the button disabled, so a second one can't be
  // entered over it. The test id of the button changes with that state too.
  return (
    <View testID="price-summary-coupon-container" style={styles.box}>
      <Text testID="price-summary-coupon-title" look="strong" color={priceSummary}>
        İndirim Kodu
      </Text>
      <View style={styles.row}>
        <View style={styles.field}>
          <CustomTextInput
            testID="price-summary-coupon-input"
            placeholder="İndirim Kodu"
            editable={!applied}
            returnKeyType="done"
            value={code}
            onChangeText={setCode}
            onSubmitEditing={apply}
            containerStyle={styles.frame}
          />
        </View>
        <PillButton
          testID={`price-summary-coupon-${applied ? 'applied' : 'apply'}-button`}
          label={applied ? 'Uygulandı' : 'Uygula'}
          color={checkoutButton}
          disabled={!!applied}
          onPress={apply}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 16, paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  field: { flex: 1 },
  frame: { backgroundColor: colors.white },
  button: { minWidth: 108, minHeight: 48, paddingHorizontal: 16 },
});
