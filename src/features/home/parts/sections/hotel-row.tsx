/*
 * Shows hotels as a sideways list of photo cards and reports which of them have been seen. Card
 * size and gap feed both the styles and the computed layout, so the list can find a card's place
 * without measuring it. A change of list scrolls the row back to its start.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, type ViewToken } from 'react-native';

import type { HomeHotel } from '@/core/records/home';

import { hotelCard } from '../../logic/hotel-lists';

import { HotelPhotoCard, photoCardSize } from './hotel-photo-card';

export interface SeenHotel {
  item: HomeHotel;
  index: number;
}

interface HotelRowProps {
  hotels: HomeHotel[];
  /** Which list they are: another one begins at its start. */
  listId: number | undefined;
  /** As high without hotels, for what opens over it. */
  keepsHeight: boolean;
  onPress: (hotel: HomeHotel, index: number) => void;
  /** The first handler stays for good. */
  onSeen: (hotels: SeenHotel[]) => void;
}

const GAP = 16;
/**
 * Distance from one card's left edge to the next: 260 + 16 = 276. Card 3 thus begins at 20 + 3 *
 * 276 = 848, where 20 is the padding in `styles.cards`; the two must change together.
 */
const step = photoCardSize.width + GAP;

export function HotelRow({ hotels, listId, keepsHeight, onPress, onSeen }: HotelRowProps) {
  const row = useRef<FlatList<HomeHotel>>(null);
  // Kept in state because `FlatList` refuses a changed set of viewability callbacks after
  // mounting. A card counts once half of it has been in view for 500 ms.
  const [watch] = useState(() => [
    {
      viewabilityConfig: { itemVisiblePercentThreshold: 50, minimumViewTime: 500 },
      // Gets all cards now in view, not just the newly arrived, so a card can be reported
      // repeatedly.
      onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken<HomeHotel>[] }) =>
        onSeen(viewableItems.map(({ item, index }) => ({ item, index: index ?? 0 }))),
    },
  ]);
  // `hotels` is compared by identity: a new array with the same hotels also sends the row back to
  // its start.
  useEffect(() => row.current?.scrollToOffset({ offset: 0, animated: true }), [listId, hotels]);

  return (
    <FlatList
      ref={row}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      data={hotels}
      // A hotel may come twice.
      keyExtractor={(hotel, index) => `${hotel.id ?? hotel.hotelId} ${index}`}
      initialNumToRender={2}
      windowSize={5}
      getItemLayout={(_, index) => ({ length: step, offset: 20 + index * step, index })}
      viewabilityConfigCallbackPairs={watch}
      style={keepsHeight && styles.full}
      contentContainerStyle={styles.cards}
      renderItem={({ item, index }) => (
        <HotelPhotoCard
          {...hotelCard(item)}
          testID={`homepage-last-viewed-hotel-${index}`}
          onPress={() => onPress(item, index)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  full: { minHeight: photoCardSize.height },
  cards: { gap: GAP, paddingHorizontal: 20 },
});
