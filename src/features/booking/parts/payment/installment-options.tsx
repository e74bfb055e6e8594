/*
 * Lists the instalment plans of a card as a group of radio buttons. The choice is controlled by
 * the parent: pressing a row reports its id through `onSelectOption`, and the mark moves only when
 * that id comes back as `selectedOption`. While loading, a loader takes the place of the list, and
 * an empty list gives way to a hint to choose or enter a credit card.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CheckMark } from '@/components/fields/custom-check-box';
import { InnerLoader } from '@/components/inner-loader';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

import type { InstallmentOption } from '../../logic/payment/installment-option';

interface InstallmentOptionsProps {
  options: InstallmentOption[];
  /**
   * Left out while nothing is chosen; then no row is marked, as no plan is preselected here.
   */
  selectedOption?: InstallmentOption['id'];
  /**
   * Called on every press, also for the row that is already chosen.
   */
  onSelectOption: (id: InstallmentOption['id']) => void;
  /**
   * Wins over `options`: plans that are still held from before stay hidden until it is false.
   */
  loading: boolean;
  /**
   * Also the prefix for the rows, which count from 0: the first one is `${testID}-0`.
   */
  testID: string;
}

export function InstallmentOptions({
  options,
  selectedOption,
  onSelectOption,
  loading,
  testID,
}: InstallmentOptionsProps) {
  // Loading is tested before the length, so that an empty list during a request shows the loader
  // and not the hint about choosing a card.
  return (
    <View testID={testID} aria-busy={loading} style={styles.block}>
      <Text role="heading" look="strong">
        Taksit Seçenekleri
      </Text>
      {loading ? (
        <InnerLoader />
      ) : options.length ? (
        <View role="radiogroup" aria-label="Taksit Seçenekleri" style={styles.list}>
          {options.map((option, index) => (
            <Option
              key={option.id}
              testID={`${testID}-${index}`}
              option={option}
              isChosen={option.id === selectedOption}
              isFirst={index === 0}
              onPress={() => onSelectOption(option.id)}
            />
          ))}
        </View>
      ) : (
        <Text look="prose" color={colors.hint}>
          Uygun taksit seçeneklerini görmek için kredi kartı seçmeli veya yeni kart girmelisiniz.
        </Text>
      )}
    </View>
  );
}

interface OptionProps {
  option: InstallmentOption;
  isChosen: boolean;
  /**
   * The first row has no rule above it, since the frame of the list already draws that edge.
   */
  isFirst: boolean;
  onPress: () => void;
  testID: string;
}

function Option({ option, isChosen, isFirst, onPress, testID }: OptionProps) {
  // A missing `discountRate` counts as 0, which hides both the rate and the struck price. With a
  // rate of 10 the row shows "%10", the price without discount struck through, and `totalPrice`
  // below. Prices are shown as they come, without formatting. `badge` must be an object even for a
  // plan without a badge; its empty text hides it, and an empty colour falls back to the default.
  const { text, badge, subText, discountRate = 0, totalPriceWithoutDiscount, totalPrice } = option;
  return (
    <Touchable
      testID={testID}
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.option, !isFirst && styles.ruled]}
    >
      <CheckMark isChecked={isChosen} />
      <View style={styles.plan}>
        <View style={styles.name}>
          <Text look="row">{text}</Text>
          {!!badge.text && (
            <View style={[styles.badge, { backgroundColor: badge.color || colors.badge }]}>
              <Text fontSize={10} color={colors.white}>
                {badge.text}
              </Text>
            </View>
          )}
        </View>
        <Text fontFamily="regular" fontSize={11} color={colors.hint}>
          {subText}
        </Text>
      </View>
      <View style={styles.price}>
        {discountRate > 0 && (
          <View style={styles.discount}>
            <Text fontFamily="bold" fontSize={11} color={colors.white} style={styles.rate}>
              %{discountRate}
            </Text>
            <Text fontSize={11} color={colors.hint} style={styles.struck}>
              {totalPriceWithoutDiscount}
            </Text>
          </View>
        )}
        <Text fontFamily="bold" fontSize={13}>
          {totalPrice}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  list: { borderWidth: 1, borderRadius: 8, borderColor: colors.line },
  option: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 56, padding: 12 },
  ruled: { borderTopWidth: 1, borderTopColor: colors.separator },
  plan: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  badge: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 4 },
  price: { alignItems: 'flex-end', gap: 2 },
  discount: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  rate: { paddingHorizontal: 4, borderRadius: 3, backgroundColor: colors.danger },
  struck: { textDecorationLine: 'line-through' },
});
