import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_TAP_MS = 300;

let raise = () => {};

/** For a window that goes at once: the second of two taps on its button would hit what lay behind it. */
export const catchSecondTap = () => raise();

/** Takes the touches of that moment. Drawn once, over the whole app. */
export function SecondTapCatcher() {
  const [closings, setClosings] = useState(0);
  useEffect(() => {
    raise = () => setClosings((count) => count + 1);
    return () => {
      raise = () => {};
    };
  }, []);
  useEffect(() => {
    if (!closings) return;
    const timer = setTimeout(() => setClosings(0), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [closings]);
  // Android would leave out a view that shows nothing.
  return closings > 0 && <View testID="second-tap-catcher" collapsable={false} style={StyleSheet.absoluteFill} />;
}
