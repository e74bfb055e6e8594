import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_TAP_MS = 300;

/**
 * Takes the touches of the moment in which it is drawn: the second of two taps is meant for what stood there before. No
 * touch makes it stay any longer.
 */
export function SecondTapCatcher() {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  // Android would leave out a view that shows nothing.
  return !isOver && <View testID="second-tap-catcher" collapsable={false} style={StyleSheet.absoluteFill} />;
}

let raise = () => {};

/** For what changes the screen at once: a page, a message that closes, rows that take another's place. */
export const catchSecondTap = () => raise();

/** Drawn once, over the whole app. */
export function AppSecondTapCatcher() {
  const [changes, setChanges] = useState(0);
  useEffect(() => {
    raise = () => setChanges((count) => count + 1);
    return () => {
      raise = () => {};
    };
  }, []);
  return changes > 0 && <SecondTapCatcher key={changes} />;
}
