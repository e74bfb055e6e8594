import { startTransition, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';

import { followAim, tabAt, type Aim } from './tab-position';

export interface PageTab<Key extends string> {
  /** Section that the tab leads to. */
  key: Key;
  label: string;
}

export type ScrollManagement<Key extends string> = ReturnType<typeof useScrollManagement<Key>>;

/**
 * Keeps the chosen tab and the scroll position of a hotel's or tour's page in step. The page is a header, a tab bar that
 * sticks to the upper edge, and the sections, in the order of `sections`.
 */
export function useScrollManagement<Key extends string>(tabs: readonly PageTab<Key>[], sections: readonly Key[]) {
  const scrollRef = useRef<ScrollView>(null);
  const headerHeight = useRef(0);
  const sectionHeights = useRef<Partial<Record<Key, number>>>({});
  const aim = useRef<Aim>(undefined);
  /** Position to scroll to as soon as the section is drawn. */
  const awaited = useRef<{ key: Key; below: number }>(undefined);
  const offset = useRef(0);
  const [scrollY] = useState(() => new Animated.Value(0));
  const [nameEnd, setNameEnd] = useState(0);
  const [chosen, setChosen] = useState(0);

  // Computed from heights: a browser doesn't report that a section has moved because one above it has grown.
  function topOf(key: Key) {
    const heights = sectionHeights.current;
    if (!(key in heights)) return undefined;
    const above = sections.slice(0, sections.indexOf(key));
    return above.reduce((top, each) => top + (heights[each] ?? 0), headerHeight.current);
  }

  /** `below` is the distance from the section's beginning. */
  function showSection(key: Key, below = 0) {
    const top = topOf(key);
    const tab = tabs.findIndex((each) => each.key === key);
    awaited.current = top === undefined && tab >= 0 ? { key, below } : undefined;
    if (top === undefined) return;
    const aimed = top + below;
    aim.current = { offset: aimed, distance: Math.abs(aimed - offset.current) };
    scrollRef.current?.scrollTo({ y: aimed, animated: true });
    if (tab >= 0) setChosen(tab);
  }

  // Declared outside the returned record: in it they would be new functions at each change of tab, and redraw the page.
  function onNameLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Only needed once the page scrolls, so the rooms don't wait for it.
    if (layout.height) startTransition(() => setNameEnd(layout.y + layout.height));
  }
  function onHeaderLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (layout.height) headerHeight.current = layout.height;
  }
  function onSectionLayout(key: Key, { nativeEvent: { layout } }: LayoutChangeEvent) {
    // A covered page reports no sizes. An empty section still has a width.
    if (layout.width) sectionHeights.current[key] = layout.height;
    if (awaited.current?.key === key) showSection(key, awaited.current.below);
  }
  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // A covered page reports no sizes and a scroll position of 0 in a browser.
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
    /** Scrolls a page that was hidden back to where it was. */
    restore() {
      sectionHeights.current = {};
      if (offset.current) scrollRef.current?.scrollTo({ y: offset.current, animated: false });
    },
    /** Scroll position, for animations. */
    scrollY,
    /** Scroll position at which the name has left the screen. */
    nameEnd,
    chosen,
    showSection,
    /** Section to show once the page has been drawn anew. */
    showNext(key: Key, below = 0) {
      awaited.current = { key, below };
    },
    onNameLayout,
    onHeaderLayout,
    onSectionLayout,
    handleScroll,
  };
}
