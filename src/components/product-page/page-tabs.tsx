/*
 * Draws a row of tabs that scrolls sideways and keeps the chosen one near the middle of the
 * window. The caller owns `chosen`; a press only reports an index, and the row moves when the new
 * `chosen` arrives.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type ScrollView } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { SidewaysScroll } from '@/components/lists/sideways-scroll';
import { Text, type TextProps } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize, getResponsiveHeight } from '@/core/helpers/size';

export interface PageTabsProps {
  tabs: readonly string[];
  /**
   * Index into `tabs`.
   */
  chosen: number;
  onTabPress: (index: number) => void;
  /** Look of the chosen label, where it differs from the theme's. */
  chosenLook?: Pick<TextProps, 'fontFamily' | 'color'>;
  testID: string;
  /** Prefix of each tab's test identifier, followed by its index. */
  tabTestID: string;
}

/** Estimated width of a tab. */
const TAB_WIDTH = 100;

/** Tabs that lead to a page's sections. */
export function PageTabs({ tabs, chosen, onTabPress, chosenLook, testID, tabTestID }: PageTabsProps) {
  const { tabTheme, cardLineColor } = useHotelTheme();
  const { width } = useWindowDimensions();
  const scroller = useRef<ScrollView>(null);
  // Last target of the effect below, not the true position: sideways swipes by the user aren't
  // recorded here.
  const offset = useRef(0);
  useEffect(() => {
    // Centres the chosen tab by its estimated width. In a window 400 wide, tab 3 gives 3.5 * 100 -
    // 200 = 150, while tab 1 gives -50, which becomes 0.
    const x = Math.max(0, (chosen + 0.5) * TAB_WIDTH - width / 2);
    // An unchanged target starts no scroll, so on mount the row stays put while the chosen tab is
    // among the first, and neighbouring tabs at the start don't move it.
    if (x !== offset.current) scroller.current?.scrollTo({ x, animated: true });
    offset.current = x;
  }, [chosen, width]);

  return (
    <View
      role="tablist"
      style={[styles.bar, { backgroundColor: tabTheme.unselectedTabColor, borderBottomColor: cardLineColor }]}
    >
      <SidewaysScroll ref={scroller} testID={testID} contentContainerStyle={styles.row}>
        {tabs.map((label, index) => {
          const isChosen = index === chosen;
          // Labels serve as keys, so they must differ within a page. `chosenLook` is spread after
          // `color` in order to replace the theme's colour; for the other tabs the spread adds
          // nothing.
          return (
            <Touchable
              key={label}
              testID={`${tabTestID}-${index}`}
              accessibilityRole="tab"
              aria-selected={isChosen}
              onPress={() => onTabPress(index)}
              style={[
                styles.tab,
                isChosen && { backgroundColor: tabTheme.selectedTabColor, borderColor: tabTheme.selectedBorderColor },
              ]}
            >
              <Text
                fontSize={fontSize}
                color={isChosen ? tabTheme.selectedTextColor : tabTheme.unselectedTextColor}
                {...(isChosen && chosenLook)}
                style={styles.label}
              >
                {label}
              </Text>
            </Touchable>
          );
        })}
      </SidewaysScroll>
    </View>
  );
}

const fontSize = getResponsiveFontSize(12, 16);
/**
 * Exported because the page's scroll view needs to know how much of its upper edge the sticking
 * bar covers. The tabs take their height from the same value.
 */
export const pageTabsHeight = getResponsiveHeight(44, 54);

/**
 * Each tab has its lower border from the start, only transparent, so choosing one colours the line
 * without shifting the label.
 */
const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1 },
  row: { paddingHorizontal: 8 },
  tab: {
    justifyContent: 'center',
    height: pageTabsHeight,
    paddingHorizontal: 12,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  label: { textAlign: 'center' },
});
