import { startTransition, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';

import { sectionTop, type SectionKey } from '../../logic/sections';
import { followAim, tabAt, type Aim } from '../../logic/tab-position';

/**
 * Keeps the tabs and the scrolling of a hotel's page in step. Its content is a header, the tab bar, which stops at the
 * upper edge, and the sections: one lies just below the bar when the page has scrolled by header and section.
 */
export function useScrollManagement(tabs: readonly { key: SectionKey }[]) {
  const scrollRef = useRef<ScrollView>(null);
  const headerHeight = useRef(0);
  const sectionHeights = useRef<Partial<Record<SectionKey, number>>>({});
  const aim = useRef<Aim>(undefined);
  /** Asked for before it was drawn. */
  const awaited = useRef<SectionKey>(undefined);
  const offset = useRef(0);
  const [scrollY] = useState(() => new Animated.Value(0));
  const [nameEnd, setNameEnd] = useState(0);
  const [chosen, setChosen] = useState(0);

  // From heights: a browser doesn't tell that a section has moved because one above it has unfolded.
  const topOf = (key: SectionKey) =>
    key in sectionHeights.current ? headerHeight.current + sectionTop(key, sectionHeights.current) : undefined;

  function showSection(key: SectionKey) {
    const top = topOf(key);
    const tab = tabs.findIndex((each) => each.key === key);
    awaited.current = top === undefined && tab >= 0 ? key : undefined;
    if (top === undefined) return;
    aim.current = { offset: top, distance: Math.abs(top - offset.current) };
    scrollRef.current?.scrollTo({ y: top, animated: true });
    if (tab >= 0) setChosen(tab);
  }

  // Functions of their own, not written into the record below: each new tab would make all of them anew, and draw the
  // whole page with them.
  function onNameLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Only matters once the page scrolls: its rooms don't wait for that.
    if (layout.height) startTransition(() => setNameEnd(layout.y + layout.height));
  }
  function onHeaderLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (layout.height) headerHeight.current = layout.height;
  }
  function onSectionLayout(key: SectionKey, { nativeEvent: { layout } }: LayoutChangeEvent) {
    // A section may be empty, but has a width.
    if (layout.width) sectionHeights.current[key] = layout.height;
    if (awaited.current === key) showSection(key);
  }
  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // Once a page is covered, a browser tells that nothing in it has a size, and that all lies at its start.
    if (!nativeEvent.layoutMeasurement.height) return;
    offset.current = nativeEvent.contentOffset.y;
    scrollY.setValue(offset.current);
    aim.current = aim.current && followAim(aim.current, offset.current);
    if (aim.current) return;
    const tops = tabs.map(({ key }) => topOf(key));
    setChosen(tabAt(tops, offset.current));
  }

  return {
    scrollRef,
    /** Brings a page that was hidden for a while back to where it was. */
    restore() {
      sectionHeights.current = {};
      if (offset.current) scrollRef.current?.scrollTo({ y: offset.current, animated: false });
    },
    /** Of the page, for what follows its scrolling. */
    scrollY,
    /** Where the hotel's name has left the screen. */
    nameEnd,
    chosen,
    showSection,
    onNameLayout,
    onHeaderLayout,
    onSectionLayout,
    handleScroll,
  };
}
