import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { startTransition, useLayoutEffect, useRef, useState, type Ref } from 'react';
import { Platform, ScrollView, View, type ScrollViewProps, type ViewProps } from 'react-native';

import { createListRest, ListRest } from './list-rest';

interface LongListProps<Row> extends Omit<
  FlashListProps<Row>,
  'onLoad' | 'onScroll' | 'onViewableItemsChanged' | 'viewabilityConfig' | 'viewabilityConfigCallbackPairs'
> {
  ref?: Ref<FlashListRef<Row>>;
  /** Called with the rows of which at least half shows, whenever they change. Later handlers are ignored. */
  onRowsSeen?: (rows: { item: Row; index: number }[]) => void;
}

/**
 * For any list that may grow long: it keeps a few screens of rows and reuses them while scrolling. A row must therefore
 * hold no state of its own, or reset it when it is given another item. `getItemType` tells rows apart that look
 * different.
 */
export function LongList<Row>({ onRowsSeen, data, initialScrollIndex, ...rest }: LongListProps<Row>) {
  const [seen] = useState(
    () =>
      onRowsSeen && [
        {
          viewabilityConfig: { itemVisiblePercentThreshold: 50 },
          onViewableItemsChanged: ({ viewableItems }: { viewableItems: { item: Row; index: number | null }[] }) =>
            onRowsSeen(viewableItems.map(({ item, index }) => ({ item, index: index ?? 0 }))),
        },
      ],
  );
  const [listRest] = useState(createListRest);
  // Rows below the one at which it opens would be drawn over it, or in its place: they follow once that one stands.
  const [isWhole, setWhole] = useState(!initialScrollIndex);
  return (
    <ListRest value={listRest}>
      <FlashList
        showsVerticalScrollIndicator={false}
        keyboardDismissMode="on-drag"
        {...rest}
        {...browserProps}
        data={isWhole || !initialScrollIndex ? data : data?.slice(0, initialScrollIndex + 1)}
        initialScrollIndex={initialScrollIndex}
        onLoad={() => setWhole(true)}
        onScroll={listRest.moved}
        viewabilityConfigCallbackPairs={seen}
      />
    </ListRest>
  );
}

/** Draws rows in small steps, so that a browser scrolls smoothly. */
function CalmScrollView({ onScroll, ...rest }: ScrollViewProps) {
  return (
    <ScrollView scrollEventThrottle={1} {...rest} onScroll={(event) => startTransition(() => onScroll?.(event))} />
  );
}

/** Ignores sizes that a browser reports after the row has gone. */
function BrowserCell({ onLayout, ...rest }: ViewProps) {
  const newest = useRef<ViewProps['onLayout']>(undefined);
  useLayoutEffect(() => {
    newest.current = onLayout;
    return () => void (newest.current = undefined);
  }, [onLayout]);
  return <View {...rest} onLayout={(event) => newest.current?.(event)} />;
}

const browserProps = Platform.OS === 'web' && {
  dataSet: { longList: 'true' },
  renderScrollComponent: CalmScrollView,
  CellRendererComponent: BrowserCell,
};

// In a browser the navigator takes covered screens out of the layout. A list would measure nothing there, draw all its
// rows and forget how far it was: such a screen is hidden, but keeps its size.
if (Platform.OS === 'web') {
  document.head.appendChild(document.createElement('style')).textContent = `
    [aria-hidden='true'][style*='display: none']:has([data-long-list]) {
      display: flex !important;
      visibility: hidden;
    }`;
}
