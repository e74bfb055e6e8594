import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { colors } from './colors';
import { Text } from './text';

export const ROW_HEIGHT = 36;
/** How long the wheel stands still before it takes the row it stopped at; a browser doesn't tell when a scroll ends. */
const SETTLE_MS = 120;

interface WheelColumnProps {
  labels: readonly string[];
  index: number;
  onTurn: (index: number) => void;
  height: number;
  accessibilityLabel: string;
  testID: string;
}

/** One column of a wheel, turned by finger, mouse wheel, arrow keys or screen reader. */
export function WheelColumn({ labels, index, onTurn, height, accessibilityLabel, testID }: WheelColumnProps) {
  const scroller = useRef<ScrollView>(null);
  const offset = useRef(0);
  const isHeld = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef({ index, onTurn });
  const [stops, setStops] = useState(0);

  const showIndex = useEffectEvent((animated: boolean) =>
    scroller.current?.scrollTo({ y: index * ROW_HEIGHT, animated }),
  );
  useEffect(() => {
    latest.current = { index, onTurn };
  });
  // After every stop, since a row that can't be taken must go back to the one that stands.
  useEffect(() => showIndex(true), [index, stops]);
  useEffect(() => () => clearTimeout(timer.current), []);

  function settle() {
    if (isHeld.current || Math.abs(offset.current - latest.current.index * ROW_HEIGHT) < 1) return;
    const next = Math.round(offset.current / ROW_HEIGHT);
    if (next !== latest.current.index) latest.current.onTurn(next);
    setStops((count) => count + 1);
  }

  function settleSoon() {
    clearTimeout(timer.current);
    timer.current = setTimeout(settle, SETTLE_MS);
  }

  const hold = () => {
    isHeld.current = true;
  };
  const release = () => {
    isHeld.current = false;
    settleSoon();
  };

  const step = (by: number) => {
    if (labels[index + by] !== undefined) onTurn(index + by);
  };
  const keys = {
    tabIndex: 0 as const,
    onKeyDown(event: { key: string; preventDefault(): void }) {
      const by = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 }[event.key];
      if (!by) return;
      event.preventDefault();
      step(by);
    },
  };

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      aria-valuetext={labels[index]}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      testID={testID}
      style={styles.column}
      {...keys}
    >
      <ScrollView
        ref={scroller}
        onLayout={() => scroller.current?.scrollTo({ y: index * ROW_HEIGHT, animated: false })}
        onScroll={({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
          offset.current = nativeEvent.contentOffset.y;
          settleSoon();
        }}
        onTouchStart={hold}
        onTouchEnd={release}
        onScrollBeginDrag={hold}
        onScrollEndDrag={release}
        scrollEventThrottle={16}
        snapToInterval={ROW_HEIGHT}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingVertical: (height - ROW_HEIGHT) / 2 }}
      >
        {labels.map((label, row) => (
          <Text
            key={label}
            testID={`${testID}-${label}`}
            onPress={() => onTurn(row)}
            fontSize={row === index ? 18 : 16}
            color={row === index ? colors.ink : colors.hint}
            style={styles.row}
          >
            {label}
          </Text>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  row: { height: ROW_HEIGHT, lineHeight: ROW_HEIGHT, textAlign: 'center' },
});
