/*
 * Joins a row of tabs to a pager with one page per kind of tour. A pressed tab moves the pager,
 * and a swiped page selects its tab; both ways end in `choose`, which stores the index and tells
 * the caller. The mark under the tabs follows the pager's position through an animated value,
 * apart from the selected index.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View, type ScrollView } from 'react-native';

import { colors } from '@/components/colors';
import { SidewaysScroll } from '@/components/lists/sideways-scroll';
import { Swiper } from '@/components/lists/swiper';
import type { SwiperHandle } from '@/components/lists/use-swiper';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize, getTabletSize } from '@/core/helpers/size';
import type { HomepageTourArea, HomepageTourCategory } from '@/core/records/home';

import { SectionTitle } from './section-title';
import { TourPage } from './tour-page';

interface TourTabsProps {
  tours: HomepageTourCategory[];
  area?: HomepageTourArea;
  /** Called for each press on a tab, and for each page that a swipe leads to. */
  onTab: (index: number) => void;
  onOpen: (tour: HomepageTourCategory, index: number) => void;
}

const SMALLEST_TAB = getTabletSize(80, 110);

/** Kinds of tours, a page each. The tabs share the width; those that don't fit are scrolled to. */
export function TourTabs({ tours, area = {}, onTab, onOpen }: TourTabsProps) {
  const { width } = useWindowDimensions();
  const pager = useRef<SwiperHandle>(null);
  const [current, setCurrent] = useState(0);
  // Counted in pages, not points, and made once so that it outlives renders. Multiplied by the tab
  // width it places the mark: 1.5 pages at 80 points a tab is 120. `onMove` limits it to the
  // existing tabs, so dragging past the last of four pages, to 3.3, leaves the mark at 3.
  const [position] = useState(() => new Animated.Value(0));
  // With a width of 360, three tabs get 120 each. Ten would get 36, so they take the smallest
  // width, 80, and the row scrolls.
  const tabWidth = Math.max(width / tours.length, SMALLEST_TAB);
  const tabs = useRef<ScrollView>(null);
  // Brings the selected tab's centre to the middle of the screen. For tab 4 at 80 wide on 360,
  // that is 4.5 * 80 - 180 = 180; for tab 0 it would be -140, which becomes 0. It also runs when
  // the screen turns, as the widths change.
  useEffect(
    () => tabs.current?.scrollTo({ x: Math.max(0, (current + 0.5) * tabWidth - width / 2) }),
    [current, tabWidth, width],
  );

  // Callers decide when this runs: a tab press calls it even for the current tab, while
  // `onPageChange` skips a page that is already current. A press therefore isn't reported again
  // when the pager arrives at that page.
  function choose(index: number) {
    setCurrent(index);
    onTab(index);
  }

  return (
    <View style={{ backgroundColor: area.bgColor || colors.tint }}>
      <View style={styles.title}>
        <SectionTitle>{area.titleApp}</SectionTitle>
      </View>
      <SidewaysScroll ref={tabs} role="tablist" style={styles.tabs}>
        {tours.map(({ title }, index) => (
          <Touchable
            key={index}
            testID={`homepage-tab-tour-${index}`}
            accessibilityRole="tab"
            aria-selected={index === current}
            onPress={() => {
              pager.current?.show(index, true);
              choose(index);
            }}
            style={[styles.tab, { width: tabWidth }, index !== current && styles.resting]}
          >
            <Text
              fontFamily={index === current ? 'semibold' : 'medium'}
              fontSize={getResponsiveFontSize(14, 18)}
              numberOfLines={1}
            >
              {title}
            </Text>
          </Touchable>
        ))}
        <Animated.View
          style={[styles.mark, { width: tabWidth, transform: [{ translateX: Animated.multiply(position, tabWidth) }] }]}
        />
      </SidewaysScroll>
      <Swiper
        ref={pager}
        testID="homepage-tour-pager"
        pageCount={tours.length}
        width={width}
        onMove={(pages) => position.setValue(Math.min(Math.max(0, pages), tours.length - 1))}
        onPageChange={(page) => page !== current && choose(page)}
        style={styles.pager}
        drawPage={(index) => {
          // An index without a tour gets an empty record, which `TourPage` draws without badge or
          // button and in its fallback colours.
          const tour = tours[index] ?? {};
          return (
            <TourPage tour={tour} testID={`homepage-tab-tour-button-${index}`} onPress={() => onOpen(tour, index)} />
          );
        }}
      />
    </View>
  );
}

/**
 * The pager's height is set here because the pages fill it with `flex: 1` and have no height of
 * their own.
 */
const styles = StyleSheet.create({
  title: { paddingTop: 24, paddingBottom: 12 },
  tabs: { flexGrow: 0, height: getTabletSize(40, 52) },
  tab: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  resting: { opacity: 0.7 },
  mark: { position: 'absolute', bottom: 0, left: 0, height: getTabletSize(3, 4), backgroundColor: colors.accent },
  pager: { height: getTabletSize(450, 500) },
});
