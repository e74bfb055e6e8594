/*
 * Draws a band of winter hotels that scrolls sideways, with an optional heading above.
 * `winterHotel` first settles the differing field names, so the cards work with one shape. A press
 * passes the hotel's url to the parent.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { SidewaysScroll } from '@/components/lists/sideways-scroll';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { WinterHotelEntry } from '@/core/records/winter';

import { winterHotel } from '../logic/winter';

interface WinterHotelSlideProps {
  /**
   * Without it, or with an empty one, the heading is left out.
   */
  title?: string;
  hotels: WinterHotelEntry[];
  /**
   * The url is passed as received and may be undefined, so the handler has to cope with that.
   */
  onPress: (url?: string) => void;
}

export function WinterHotelSlide({ title, hotels, onPress }: WinterHotelSlideProps) {
  // A hotel without a picture keeps the plain coloured area, so cards stay equally high. The score
  // badge appears when `winterHotel` gives a score, that is from 6 upwards.
  return (
    <View style={styles.band}>
      {!!title && (
        <Text role="heading" look="title" style={styles.title}>
          {title}
        </Text>
      )}
      <SidewaysScroll contentContainerStyle={styles.cards}>
        {hotels.map(winterHotel).map(({ url, name, picture, location, score }, index) => (
          <Touchable key={index} testID={`winter-hotel-${index}`} onPress={() => onPress(url)} style={styles.card}>
            <View style={styles.picture}>
              {!!picture && <Picture source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />}
            </View>
            <View style={styles.words}>
              <Text look="strong" numberOfLines={2}>
                {name}
              </Text>
              <View style={styles.foot}>
                <Text look="note" numberOfLines={1} style={styles.location}>
                  {location}
                </Text>
                {score !== undefined && (
                  <Text fontFamily="bold" fontSize={12} color={colors.white} style={styles.score}>
                    {score}
                  </Text>
                )}
              </View>
            </View>
          </Touchable>
        ))}
      </SidewaysScroll>
    </View>
  );
}

/**
 * The negative margin draws the band 20 beyond its parent's content on both sides, which reaches
 * the edges where the parent pads by 20. In the foot, `flex: 1` on the location makes a long place
 * name shorten instead of pushing the score out.
 */
const styles = StyleSheet.create({
  band: { gap: 16, marginHorizontal: -20, paddingVertical: 20, backgroundColor: colors.tint },
  title: { textAlign: 'center' },
  cards: { gap: 16, paddingHorizontal: 10 },
  card: { width: 267, height: 303, borderRadius: 12, overflow: 'hidden', backgroundColor: colors.white },
  picture: { flex: 1, backgroundColor: colors.picture },
  words: { flex: 1, justifyContent: 'space-between', padding: 16 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  location: { flex: 1 },
  score: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.accent,
  },
});
