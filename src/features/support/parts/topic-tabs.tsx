/*
 * Shows topics as a sideways scrolling row of tabs, one of them active. The parent owns the
 * choice: a press scrolls the row and reports the topic, but the highlight moves only when a new
 * active value comes back. Each tab records where it starts as it is laid out, and the scrolling
 * relies on those positions.
 */
import { useRef } from 'react';
import { StyleSheet, type ScrollView } from 'react-native';

import { colors } from '@/components/colors';
import { SidewaysScroll } from '@/components/lists/sideways-scroll';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

interface TopicTabsProps {
  /**
   * Topics serve as keys and are compared with active, so they must be unique.
   */
  topics: string[];
  active: string;
  onChange: (topic: string) => void;
  testID: string;
}

/** Width of the previous tab that stays in view. */
const NEIGHBOUR = 60;

/** Tabs as wide as their labels; those that don't fit are scrolled to. */
export function TopicTabs({ topics, active, onChange, testID }: TopicTabsProps) {
  const row = useRef<ScrollView>(null);
  // Kept in a ref because a measured position needs no new render.
  const starts = useRef<number[]>([]);

  function choose(index: number) {
    // Stops short of the tab to leave its neighbour visible: a tab starting at 200 scrolls to 140.
    // One starting at 40 would give -20, which is raised to 0, as is a tab not measured yet.
    row.current?.scrollTo({ x: Math.max(0, (starts.current[index] ?? 0) - NEIGHBOUR) });
    onChange(topics[index]!);
  }

  return (
    <SidewaysScroll ref={row} role="tablist" style={styles.row}>
      {topics.map((topic, index) => {
        const isActive = topic === active;
        return (
          <Touchable
            key={topic}
            testID={`${testID}-${index}`}
            accessibilityRole="tab"
            aria-selected={isActive}
            onLayout={({ nativeEvent }) => void (starts.current[index] = nativeEvent.layout.x)}
            onPress={() => choose(index)}
            style={[styles.tab, isActive && styles.active]}
          >
            <Text fontFamily={isActive ? 'bold' : 'medium'} fontSize={13} color={isActive ? colors.accent : undefined}>
              {topic}
            </Text>
          </Touchable>
        );
      })}
    </SidewaysScroll>
  );
}

/**
 * Inactive tabs carry a transparent border of the same width, so activating one doesn't shift its
 * label.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, marginBottom: 8, borderBottomWidth: 1, borderBottomColor: colors.separator },
  tab: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 12,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  active: { borderBottomColor: colors.accent },
});
