import { useState } from 'react';
import { Image as BundledImage, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { SidewaysScroll } from '@/components/lists/sideways-scroll';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize } from '@/core/helpers/size';
import type { HotelListItem } from '@/core/records/hotel-search';

import { eventsOnCard } from '../../logic/card-labels';

import { EventsSheet } from './events-sheet';

/** Artists who perform at the hotel. */
export function Events({ hotel, testID }: { hotel: HotelListItem; testID: string }) {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { first, more } = eventsOnCard(hotel);
  if (!first.length) return null;
  const openSheet = () => setIsSheetOpen(true);
  return (
    <>
      <SidewaysScroll testID={`${testID}-events`} style={styles.area} contentContainerStyle={styles.strip}>
        <Text fontFamily="semibold" fontSize={titleSize}>
          Etkinlikler
        </Text>
        <View style={styles.divider} />
        {first.map(({ id, artist, image, date }, index) => (
          <Touchable
            key={id ?? `${artist}-${index}`}
            testID={`${testID}-event-${index}`}
            onPress={openSheet}
            style={styles.event}
          >
            <Picture source={image} recyclingKey={image} contentFit="cover" style={styles.picture} />
            <View style={styles.words}>
              <Text fontFamily="semibold" fontSize={textSize} numberOfLines={2}>
                {artist}
              </Text>
              <Text fontFamily="regular" fontSize={textSize} color={colors.hint}>
                {date?.[0] ?? ''}
              </Text>
            </View>
          </Touchable>
        ))}
        {more > 0 && (
          <Touchable testID={`${testID}-more-events`} onPress={openSheet} style={styles.more}>
            <BundledImage source={fireworks} style={styles.picture} />
            <BundledImage source={fireworks} style={[styles.picture, styles.over]} />
            <View style={[styles.picture, styles.over, styles.count]}>
              <Text fontFamily="semibold" fontSize={10} color={colors.white}>
                + {more}
              </Text>
            </View>
          </Touchable>
        )}
      </SidewaysScroll>
      {isSheetOpen && <EventsSheet events={hotel.activities ?? []} onDismiss={() => setIsSheetOpen(false)} />}
    </>
  );
}

const fireworks = require('@/assets/png/yilbasi.png');
const titleSize = getResponsiveFontSize(12, 14);
const textSize = getResponsiveFontSize(8, 12);

const styles = StyleSheet.create({
  // Extends to the card's edges
  area: { marginHorizontal: -16 },
  strip: { alignItems: 'center', gap: 10, paddingHorizontal: 16 },
  divider: { width: 1, height: 24, backgroundColor: colors.line },
  event: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: 120 },
  picture: { width: 28, height: 28, borderRadius: 14 },
  words: { flexShrink: 1 },
  more: { flexDirection: 'row' },
  over: { marginLeft: -24 },
  count: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.accent },
});
