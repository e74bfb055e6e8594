/*
 * Draws a labelled count between a minus and a plus button. It holds no state: a press calls
 * onDecrease or onIncrease, and the parent passes the new value down. The limits only disable the
 * buttons; keeping the value in range is otherwise up to the parent.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

interface CustomerNumberProps {
  label: string;
  value: number;
  onDecrease: () => void;
  onIncrease: () => void;
  minValue: number;
  maxValue: number;
  testID: string;
}

export function CustomerNumber({
  label,
  value,
  onDecrease,
  onIncrease,
  minValue,
  maxValue,
  testID,
}: CustomerNumberProps) {
  // A plain function rather than a component: a component defined here would be a new type on each
  // render, and its button would be remounted. The hint puts the bare sign into words.
  const step = (sign: string, name: string, hint: string, isAtEnd: boolean, onPress: () => void) => (
    <Touchable
      testID={`${testID}-${name}-button`}
      accessibilityHint={`${label}: ${hint}`}
      disabled={isAtEnd}
      hitSlop={4}
      onPress={onPress}
      style={[styles.button, isAtEnd && styles.atEnd]}
    >
      <Text fontSize={20} color={colors.action} style={styles.sign}>
        {sign}
      </Text>
    </Touchable>
  );

  // At the limit itself the button is already off: with a minimum of 1, a value of 1 can't go
  // lower.
  return (
    <View style={styles.row}>
      <Text fontSize={16}>{label}</Text>
      <View style={styles.stepper}>
        {step('-', 'decrease', 'azalt', value <= minValue, onDecrease)}
        <Text accessibilityLiveRegion="polite" look="heading" style={styles.value}>
          {value}
        </Text>
        {step('+', 'increase', 'artır', value >= maxValue, onIncrease)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 72 },
  stepper: { flexDirection: 'row', alignItems: 'center' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderWidth: 1,
    borderColor: colors.action,
    borderRadius: 20,
  },
  atEnd: { opacity: 0.3 },
  sign: { lineHeight: 26 },
  value: { width: 48, textAlign: 'center' },
});
