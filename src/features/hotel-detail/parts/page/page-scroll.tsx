/*
 * Puts the page into one scroll view and connects it to the scroll state created by the parent.
 * Scrolling and the header's layout are reported to that state, which in turn gives the chosen tab
 * and moves the page when a tab is pressed.
 */
import { useEffectEvent, useLayoutEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormScroll } from '@/components/form-scroll';

import type { sectionTabs } from '../../logic/sections';

import { HotelTabs, hotelTabsHeight } from './hotel-tabs';
import type { useScrollManagement } from './use-scroll-management';

interface PageScrollProps {
  scroll: ReturnType<typeof useScrollManagement>;
  tabs: ReturnType<typeof sectionTabs>;
  top: ReactNode;
  /** Empty space at the end, under the price bar. */
  bottomSpace: number;
  children: ReactNode;
}

/** The page's top, the tab bar, which sticks to the upper edge, and the sections. */
export function PageScroll({ scroll, tabs, top, bottomSpace, children }: PageScrollProps) {
  const { scrollRef, chosen, showSection, handleScroll, onHeaderLayout } = scroll;
  const restore = useEffectEvent(scroll.restore);
  // Runs once after mounting, when the ref is attached, and before the screen is painted.
  useLayoutEffect(() => restore(), []);
  // The sticky index counts direct children: top is 0, the tabs 1, the sections 2. The wrapping
  // Views keep it right whatever top and children contain.
  return (
    <FormScroll
      ref={scrollRef}
      testID="hotel-detail-scroll"
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={[1]}
      coveredTop={hotelTabsHeight}
      onScroll={handleScroll}
      style={styles.fill}
      contentContainerStyle={{ paddingBottom: bottomSpace }}
    >
      <View onLayout={onHeaderLayout} style={styles.top}>
        {top}
      </View>
      <HotelTabs
        testID="hotel-detail-tabs"
        tabs={tabs.map(({ label }) => label)}
        chosen={chosen}
        onTabPress={(index) => showSection(tabs[index]!.key)}
      />
      <View>{children}</View>
    </FormScroll>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, top: { paddingBottom: 12 } });
