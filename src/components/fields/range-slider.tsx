import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';

import { findShares, keySteps, moveEnd, valueAt, type End, type Scale } from './range-values';

interface RangeSliderProps extends Scale {
  low: number;
  high: number;
  onChange: (low: number, high: number) => void;
  /** Replaces the blue line behind the thumbs. */
  rail?: ReactNode;
  /** How a screen reader says a value. */
  valueText?: (value: number) => string;
  testID: string;
}

/** Slider with two ends, moved by finger, keyboard or screen reader. */
export function RangeSlider({ min, max, step, low, high, onChange, rail, valueText, testID }: RangeSliderProps) {
  const scale = { min, max, step };
  const [width, setWidth] = useState(0);
  const hold = useRef<{ end?: End; position: number; finger: number }>({ position: 0, finger: 0 });
  const shares = findShares({ low, high }, scale);

  function move(end: End, to: number) {
    const next = moveEnd({ low, high }, end, to, scale);
    if (next.low !== low || next.high !== high) onChange(next.low, next.high);
  }

  function grab({ nativeEvent }: GestureResponderEvent) {
    const finger = nativeEvent.locationX - THUMB / 2;
    const thumbs = { low: shares.low * width, high: shares.high * width };
    const end = finger < (thumbs.low + thumbs.high) / 2 ? 'low' : 'high';
    const isOnThumb = Math.abs(finger - thumbs[end]) <= THUMB;
    hold.current = {
      // When the thumbs lie together, the finger's direction tells which one is meant.
      end: isOnThumb && thumbs.high - thumbs.low < THUMB ? undefined : end,
      position: isOnThumb ? thumbs[end] : finger,
      finger: nativeEvent.pageX,
    };
    if (!isOnThumb) move(end, valueAt(finger / width, scale));
    // Keeps the page from scrolling.
    return true;
  }

  function drag({ nativeEvent }: GestureResponderEvent) {
    const way = nativeEvent.pageX - hold.current.finger;
    if (!way) return;
    hold.current.end = hold.current.end ?? (way < 0 ? 'low' : 'high');
    move(hold.current.end, valueAt((hold.current.position + way) / width, scale));
  }

  const thumb = (end: End, value: number) => (
    <Thumb
      label={end === 'low' ? 'En Düşük' : 'En Yüksek'}
      position={shares[end]}
      value={value}
      text={valueText?.(value)}
      scale={scale}
      onStep={(by) => move(end, value + by)}
      testID={`${testID}-${end}-thumb`}
    />
  );

  return (
    <View
      testID={testID}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width - THUMB)}
      onStartShouldSetResponder={() => width > 0}
      onResponderGrant={grab}
      onResponderMove={drag}
      onResponderTerminationRequest={() => false}
      style={[styles.area, heldBack]}
    >
      <View style={styles.rail}>{rail ?? <View style={styles.line} />}</View>
      <View style={styles.ends}>
        {thumb('low', low)}
        {thumb('high', Math.max(low, high))}
      </View>
    </View>
  );
}

interface ThumbProps {
  label: string;
  position: number;
  value: number;
  text?: string;
  scale: Scale;
  onStep: (by: number) => void;
  testID: string;
}

function Thumb({ label, position, value, text, scale, onStep, testID }: ThumbProps) {
  const steps = keySteps(scale);
  const keys = {
    tabIndex: 0 as const,
    onKeyDown(event: { key: string; preventDefault(): void }) {
      const by = steps[event.key];
      if (!by) return;
      event.preventDefault();
      onStep(by);
    },
  };
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuemin={scale.min}
      aria-valuemax={scale.max}
      aria-valuenow={value}
      aria-valuetext={text}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        onStep(steps[nativeEvent.actionName === 'increment' ? 'PageUp' : 'PageDown'] ?? 0)
      }
      testID={testID}
      style={[styles.thumb, { left: `${position * 100}%` }]}
      {...keys}
    />
  );
}

const THUMB = 26;

/** Keeps a browser from scrolling the page. */
const heldBack = { touchAction: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  // Touches are reported relative to the touched view, so that must always be this one.
  area: { justifyContent: 'center', height: 44, pointerEvents: 'box-only', userSelect: 'none', cursor: 'pointer' },
  rail: { height: 2, marginHorizontal: THUMB / 2 },
  line: { flex: 1, borderRadius: 1, backgroundColor: colors.accent },
  ends: { position: 'absolute', top: (44 - THUMB) / 2, right: THUMB / 2, left: THUMB / 2 },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderWidth: 2,
    borderColor: colors.accent,
    borderRadius: THUMB / 2,
    backgroundColor: colors.white,
  },
});
