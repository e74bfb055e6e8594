/*
 * Renders the top of the checkout screens: a bar with the title of the current step, and a row of
 * numbered bubbles that shows the progress. Everything follows from `currentStep`, and no state is
 * kept here. The back button closes the screen through `useCloseScreen`, to which the caller's
 * `onClose` is handed on. The table of steps supplies titles, bubbles and the type of a step id.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { useCloseScreen } from '@/components/use-close-screen';
import { Drawing } from '@/icons/drawing';

/**
 * The ids must run from 1 without gaps, because the title is looked up by position. The number of
 * the last step, 3, is also written out in the conditions below, so another step would mean
 * changing those too.
 */
const steps = [
  { id: 1, title: 'Kişi Bilgileri' },
  { id: 2, title: 'Ödeme Bilgileri' },
  { id: 3, title: 'Rezervasyon Onayı' },
] as const;

/**
 * Taken from the table, where `as const` keeps the literal ids. The type is therefore 1, 2 or 3
 * and not just any number.
 */
export type CheckoutStepId = (typeof steps)[number]['id'];

interface CheckoutHeaderProps {
  currentStep: CheckoutStepId;
  /** Called before the screen is left. */
  onClose?: () => void;
}

/** Steps of a booking, with the current one. The last step has no way back. */
export function CheckoutHeader({ currentStep, onClose }: CheckoutHeaderProps) {
  const { textColor, filterBorder, checkDefColor } = useHotelTheme();
  const { closeByPress } = useCloseScreen();
  // Id n sits at index n - 1: step 2 reads index 1, "Ödeme Bilgileri". The type of `currentStep`
  // keeps the index within the table, which is why the assertion holds.
  const { title } = steps[currentStep - 1]!;

  // The empty view on the right is as wide as the back button, 20, and keeps the title centred; on
  // the last step both are gone. The progress row is one accessible element, so a screen reader
  // hears a single sentence with the step and the total instead of separate bubbles and numbers.
  return (
    <View>
      <View style={styles.bar}>
        {currentStep < 3 && (
          <Touchable
            testID="checkout-header-back-button"
            accessibilityHint="Geri"
            hitSlop={20}
            onPress={() => closeByPress(onClose)}
            style={styles.side}
          >
            <Drawing name="arrow-left" width={20} height={20} color={textColor} />
          </Touchable>
        )}
        <Text
          testID="checkout-header-title"
          role="heading"
          numberOfLines={1}
          look="heading"
          color={textColor}
          style={styles.title}
        >
          {title}
        </Text>
        {currentStep < 3 && <View style={styles.side} />}
      </View>
      <View style={[styles.separator, { backgroundColor: filterBorder }]} />
      <View
        testID="checkout-progress-container"
        accessible
        accessibilityLabel={`${steps.length} adımdan ${currentStep}.`}
        style={styles.progress}
      >
        {steps.map(({ id }) => (
          <Fragment key={id}>
            <StepBubble id={id} currentStep={currentStep} />
            {id < 3 && (
              <View style={[styles.line, { backgroundColor: currentStep > id + 1 ? checkDefColor : filterBorder }]} />
            )}
          </Fragment>
        ))}
      </View>
    </View>
  );
}

/**
 * At step 2, bubble 1 shows a check mark, bubble 2 its number in the same filled colour, and
 * bubble 3 its number on the ground of steps still ahead. The current step is neither ahead nor
 * done.
 */
function StepBubble({ id, currentStep }: { id: CheckoutStepId; currentStep: CheckoutStepId }) {
  const { checkDefColor, checkoutBackColor, checkoutBackBorder, ministryBg } = useHotelTheme();
  const isAhead = id > currentStep;
  const isDone = id < currentStep;
  // Only the ground tells steps ahead from the others; done and current bubbles differ by their
  // content alone.
  const look = { borderColor: checkoutBackBorder, backgroundColor: isAhead ? checkoutBackColor : checkDefColor };
  return (
    <View testID={`checkout-step-${id}`} style={[styles.bubble, look]}>
      <Text
        testID={`checkout-step-${isDone ? 'checkmark' : 'number'}-${id}`}
        look="row"
        color={isAhead ? colors.white : ministryBg}
      >
        {isDone ? '✓' : id}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 52, paddingHorizontal: 16 },
  side: { width: 20 },
  title: { flexShrink: 1, flexGrow: 1, paddingHorizontal: 12, textAlign: 'center' },
  separator: { height: StyleSheet.hairlineWidth },
  progress: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: 12 },
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderWidth: 1,
    borderRadius: 14,
  },
  line: { flexBasis: 72, flexShrink: 1, height: 2, marginHorizontal: 8 },
});
