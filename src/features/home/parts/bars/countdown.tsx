/*
 * Draws the time left as labelled boxes of digits, and offers a spacer of matching height to hold
 * the place before that. Each tick reads the system clock instead of subtracting a second, so late
 * or skipped ticks add no error. Both components take their units from `countdownUnits`, so they
 * agree on whether seconds need room.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import type { BarCounter } from '@/core/records/start-up';

import { countdownUnits } from '../../logic/countdown';

/** Milliseconds until `end`, updated each second. Pauses under another page, and is right again before it is seen. */
function useRemaining(end: number) {
  const navigation = useNavigation();
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    // An end that has passed needs no timer, as the units would stay at zero.
    if (end <= Date.now()) return;
    // Under another page the state is left alone, so nothing is drawn again. The focus event calls
    // the same function, and the time then jumps to its true value.
    const tick = () => navigation.isFocused() && setNow(Date.now());
    const timer = setInterval(tick, 1000);
    const stopWatching = navigation.addListener('focus', tick);
    return () => {
      clearInterval(timer);
      stopWatching();
    };
  }, [end, navigation]);
  // May be negative; `countdownUnits` turns that into zeros.
  return end - now;
}

/**
 * Shared by the digits and the spacer to keep their heights equal. Size 14 gives 21, while size 12
 * would give 18 and is raised to 20.
 */
const digitHeight = (size: number) => Math.max(20, size * 1.5);

interface CountdownProps {
  bar: BarCounter;
  end: number;
}

/** Width of two digits in their usual size, with the colon before them. */
const UNIT_WIDTH = 46;

/** Empty space for a countdown that is drawn later, so that a button beside it doesn't move. */
export function CountdownSpacer({ bar: { counterTextSize = 14 }, end }: CountdownProps) {
  // Counted once, on mounting: three units take 138 points, and four on the last day take 184.
  const [units] = useState(() => countdownUnits(end - Date.now()));
  // With the usual size this is 21 + 2 + 15 = 38. The gap and the label's line height come from
  // the styles below, so a change there reaches the spacer too.
  const height = digitHeight(counterTextSize) + styles.unit.gap + styles.label.lineHeight;
  return <View style={{ width: units.length * UNIT_WIDTH, height }} />;
}

export function Countdown({ bar, end }: CountdownProps) {
  const {
    textColor,
    counterBackground = colors.countdownDigit,
    counterTextColor = textColor,
    counterTextSize = 14,
  } = bar;
  // The number of units can change while it runs: when less than a day is left, seconds join as a
  // fourth.
  const units = countdownUnits(useRemaining(end));
  return (
    <View style={styles.row}>
      {units.map(({ label, digits }, index) => (
        <View key={label} style={styles.row}>
          {index > 0 && (
            <Text look="emphasis" color={colors.white} style={styles.colon}>
              :
            </Text>
          )}
          <View style={styles.unit}>
            <View accessible accessibilityLabel={`${Number(digits)} ${label}`} style={styles.digits}>
              {[...digits].map((digit, index) => (
                <Text
                  key={index}
                  fontFamily="bold"
                  fontSize={counterTextSize}
                  color={counterTextColor}
                  style={[
                    styles.digit,
                    { lineHeight: digitHeight(counterTextSize), backgroundColor: counterBackground },
                  ]}
                >
                  {digit}
                </Text>
              ))}
            </View>
            <Text fontSize={10} color={colors.white} style={styles.label}>
              {label}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  colon: { marginHorizontal: 4 },
  unit: { alignItems: 'center', gap: 2 },
  label: { lineHeight: 15 },
  digits: { flexDirection: 'row', gap: 2 },
  digit: { minWidth: 15, overflow: 'hidden', textAlign: 'center', borderRadius: 5 },
});
