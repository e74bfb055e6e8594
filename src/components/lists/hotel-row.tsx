import { useEffect, useRef, useState, type ReactNode } from 'react';
import { FlatList, StyleSheet, type ViewToken } from 'react-native';

import type { SeenHotel } from '@/core/analytics/hotel-list-reports';
import type { HomeHotel } from '@/core/records/home';

interface HotelRowProps {
  hotels: HomeHotel[];
  /** Identifies the list; another one begins at its start. */
  listId?: number;
  cardSize: { width: number; height: number };
  gap: number;
  /** Cards drawn before the row is seen. */
  drawnAtFirst?: number;
  /** Keeps its height without hotels, for a dropdown that opens over it. */
  keepsHeight?: boolean;
  drawCard: (hotel: HomeHotel, index: number) => ReactNode;
  /** Called with the hotels in sight. Later handlers are ignored. */
  onSeen: (hotels: SeenHotel[]) => void;
}

/** Row of hotel cards that reports which ones can be seen. */
export function HotelRow({
  hotels,
  listId,
  cardSize,
  gap,
  drawnAtFirst = 2,
  keepsHeight = false,
  drawCard,
  onSeen,
}: HotelRowProps) {
  const row = useRef<FlatList<HomeHotel>>(null);
  const [watch] = useState(() => [
    {
      viewabilityConfig: { itemVisiblePercentThreshold: 50, minimumViewTime: 500 },
      onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken<HomeHotel>[] }) =>
        onSeen(viewableItems.map(({ item, index }) => ({ item, index: index ?? 0 }))),
    },
  ]);
  useEffect(() => row.current?.scrollToOffset({ offset: 0, animated: true }), [listId, hotels]);
  const step = cardSize.width + gap;

  return (
    <FlatList
      ref={row}
      horizontal
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      data={hotels}
      // A hotel may come twice.
      keyExtractor={(hotel, index) => `${hotel.id ?? hotel.hotelId} ${index}`}
      initialNumToRender={drawnAtFirst}
      windowSize={5}
      // A card that was scrolled away is there at once.
      removeClippedSubviews={false}
      getItemLayout={(_, index) => ({ length: step, offset: 20 + index * step, index })}
      viewabilityConfigCallbackPairs={watch}
      style={keepsHeight && { minHeight: cardSize.height }}
      contentContainerStyle={[styles.cards, { gap }]}
      renderItem={({ item, index }) => <>{drawCard(item, index)}</>}
    />
  );
}

const styles = StyleSheet.create({ cards: { paddingHorizontal: 20 } });
