import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';

interface OtpDigitInputProps {
  index: number;
  value: string;
  testID: string;
  isActive?: boolean;
}

/** One box of a code. The field that takes the digits lies over all of them. */
export function OtpDigitInput({ index, value, testID, isActive = false }: OtpDigitInputProps) {
  return (
    <View testID={`${testID}-otp-box-${index}`} style={[styles.box, (isActive || !!value) && styles.marked]}>
      {value ? <Text style={styles.digit}>{value}</Text> : isActive && <Cursor />}
    </View>
  );
}

function Cursor() {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turn = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 500, useNativeDriver: Platform.OS !== 'web' });
    const blinking = Animated.loop(Animated.sequence([turn(1), turn(0)]));
    blinking.start();
    return () => blinking.stop();
  }, [opacity]);
  return <Animated.View style={[styles.cursor, { opacity }]} />;
}

const styles = StyleSheet.create({
  box: {
    width: '15%',
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  marked: { borderWidth: 2, borderColor: colors.selected },
  digit: { fontSize: 20, fontWeight: '600' },
  cursor: { width: 2, height: 24, backgroundColor: colors.selected },
});
