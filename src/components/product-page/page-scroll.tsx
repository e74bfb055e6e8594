/*
 * Lays out a page as one scroll view and connects it to the `scroll` object it is given. Scroll
 * events and the height of the top go into that object; the chosen tab comes back from it, and a
 * pressed tab asks it to show the section with that tab's key.
 */
import { useEffectEvent, useLayoutEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormScroll } from '@/components/form-scroll';

import { PageTabs, pageTabsHeight, type PageTabsProps } from './page-tabs';
import type { PageTab, ScrollManagement } from './use-scroll-management';

interface PageScrollProps<Key extends string> extends Pick<PageTabsProps, 'chosenLook' | 'tabTestID'> {
  scroll: ScrollManagement<Key>;
  tabs: readonly PageTab<Key>[];
  top: ReactNode;
  /** Empty space at the end, under the price bar. */
  bottomSpace: number;
  testID: string;
  tabsTestID: string;
  children: ReactNode;
}

/** Scrolls the page's top, the tab bar, which sticks to the upper edge, and the sections. */
export function PageScroll<Key extends string>(props: PageScrollProps<Key>) {
  const { scroll, tabs, top, bottomSpace, testID, tabsTestID, tabTestID, chosenLook, children } = props;
  const { scrollRef, chosen, showSection, handleScroll, onHeaderLayout } = scroll;
  const restore = useEffectEvent(scroll.restore);
  // Runs once, on mount, as a layout effect, so that the earlier position is set before the page
  // is painted. A later render must not move the page again.
  useLayoutEffect(() => restore(), []);
  // The order of the three direct children matters: `stickyHeaderIndices` names the tab bar by its
  // index 1. A child put before it would make another one stick.
  return (
    <FormScroll
      ref={scrollRef}
      testID={testID}
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={[1]}
      coveredTop={pageTabsHeight}
      onScroll={handleScroll}
      style={styles.fill}
      contentContainerStyle={{ paddingBottom: bottomSpace }}
    >
      <View onLayout={onHeaderLayout} style={styles.top}>
        {top}
      </View>
      <PageTabs
        testID={tabsTestID}
        tabTestID={tabTestID}
        chosenLook={chosenLook}
        tabs={tabs.map(({ label }) => label)}
        chosen={chosen}
        onTabPress={(index) => showSection(tabs[index]!.key)}
      />
      <View>{children}</View>
    </FormScroll>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, top: { paddingBottom: 12 } });
