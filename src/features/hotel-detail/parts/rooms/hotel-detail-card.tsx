/*
 * Lists a hotel's rooms as framed cards, and can start with the first card alone. Whatever isn't
 * needed for the list itself is handed on unchanged to each RoomCard.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { useHotelTheme } from '@/components/hotel-look';
import { useNextPass } from '@/components/use-next-pass';
import type { HotelRoom } from '@/core/records/hotel-page';

import type { RoomSurroundings } from '../../logic/room-surroundings';

import { RoomCard } from './room-card';

interface HotelDetailCardProps extends RoomSurroundings {
  rooms: readonly HotelRoom[];
  /** Draws all rooms at once. Otherwise the first doesn't wait for the others. */
  isAtOnce: boolean;
}

export function HotelDetailCard({ rooms, isAtOnce, ...around }: HotelDetailCardProps) {
  // While this is false, slice(0, 1) leaves one room. Once it is true, the end is undefined and
  // slice returns the whole list.
  const isWhole = useNextPass(isAtOnce);
  const { backgroundColor } = useHotelTheme();
  return (
    <View testID="hotel-detail-card-container" style={styles.list}>
      {rooms.slice(0, isWhole ? undefined : 1).map((room, index) => (
        <View key={room.id ?? index} style={[styles.frame, { backgroundColor }]}>
          <RoomCard {...around} room={room} testID={`room-card-${index}`} />
        </View>
      ))}
    </View>
  );
}

/**
 * The hidden overflow clips a card's content to the rounded corners of its frame.
 */
const styles = StyleSheet.create({
  list: { gap: 15, paddingVertical: 20, paddingHorizontal: 16 },
  frame: { borderWidth: 1, borderColor: colors.line, borderRadius: 13, overflow: 'hidden' },
});
