import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useScrollRest } from '@/components/lists/use-scroll-rest';
import { Text } from '@/components/text';

export const ROW_HEIGHT = 36;

export interface WheelColumnHandle {
  /** Returns the index of the row in the middle, also while the column still turns. */
  read(): number;
}

interface WheelColumnProps {
  labels: readonly string[];
  index: number;
  onTurn: (index: number) => void;
  height: number;
  accessibilityLabel: string;
  testID: string;
  ref?: Ref<WheelColumnHandle>;
}

/** One column of a wheel, turned by finger, mouse wheel, arrow keys or screen reader. */
export function WheelColumn({ labels, index, onTurn, height, accessibilityLabel, testID, ref }: WheelColumnProps) {
  const scroller = useRef<ScrollView>(null);
  const latest = useRef({ index, onTurn });
  const [stops, setStops] = useState(0);

  const offset = useRef(0);
  // Whether the column scrolls by itself to the chosen row; the rows it passes are no choices.
  const isLed = useRef(false);
  const showIndex = useEffectEvent((animated: boolean) => {
    const y = index * ROW_HEIGHT;
    isLed.current = Math.abs(offset.current - y) >= 1;
    scroller.current?.scrollTo({ y, animated });
  });
  useImperativeHandle(ref, () => ({
    read() {
      if (isLed.current) return index;
      // An iPhone's wheel bounces past its ends.
      return Math.max(0, Math.min(Math.round(offset.current / ROW_HEIGHT), labels.length - 1));
    },
  }));
  useEffect(() => {
    latest.current = { index, onTurn };
  });
  // After every stop, since a row that can't be chosen must turn back to the one that is.
  useEffect(() => showIndex(true), [index, stops]);

  const { handlers } = useScrollRest(({ y }) => {
    const wasLed = isLed.current;
    isLed.current = false;
    if (Math.abs(y - latest.current.index * ROW_HEIGHT) < 1) return;
    const next = Math.round(y / ROW_HEIGHT);
    if (!wasLed && next !== latest.current.index) latest.current.onTurn(next);
    setStops((count) => count + 1);
  });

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
        tabIndex={-1} // the column itself takes the keys
        onLayout={() => scroller.current?.scrollTo({ y: index * ROW_HEIGHT, animated: false })}
        {...handlers}
        onScroll={(event) => {
          offset.current = event.nativeEvent.contentOffset.y;
          handlers.onScroll(event);
        }}
        onTouchStart={() => {
          isLed.current = false;
          handlers.onTouchStart();
        }}
        onScrollBeginDrag={() => {
          isLed.current = false;
          handlers.onScrollBeginDrag();
        }}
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
