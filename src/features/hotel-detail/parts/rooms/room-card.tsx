/*
 * Draws one hotel room: name and guest text on top, photos beside a short feature list, then one
 * row for each price. Pressing a photo or the features link ends in the same callback, which hands
 * the whole room to the surrounding actions. What the card does not use itself travels on to the
 * price rows, so those rows share one set of surroundings.
 */
import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize, getResponsiveSpacing, isTablet } from '@/core/helpers/size';
import type { HotelRoom } from '@/core/records/hotel-page';
import { FeaturesSvg, iconOf } from '@/icons/features-svg';

import type { RoomSurroundings } from '../../logic/room-surroundings';

import { PriceRow } from './price-row';
import { RoomImageGallery } from './room-image-gallery';

/**
 * The surroundings are flattened into the props, so a field added to RoomSurroundings reaches
 * PriceRow through the spread without a change here.
 */
interface RoomCardProps extends RoomSurroundings {
  room: HotelRoom;
  testID: string;
}

/**
 * Prices without an id are keyed by their position. The divider belongs to the top of a row and
 * starts at index 1, so three prices get two lines and a single price gets none. A room without
 * prices still shows its heading, photos and features.
 */
export function RoomCard({ room, testID, ...around }: RoomCardProps) {
  const { textColor, adultChildTextColor, imageRowColor, cardLineColor } = useHotelTheme();
  const openRoom = () => around.actions.onRoom(room);
  return (
    <View testID={testID}>
      <View style={styles.heading}>
        <Text fontFamily="semibold" fontSize={getResponsiveFontSize(16, 20)} color={textColor}>
          {room.name}
        </Text>
        <Text look="caption" color={adultChildTextColor}>
          {around.customersText}
        </Text>
      </View>
      <View style={[styles.photos, { backgroundColor: imageRowColor }]}>
        <RoomImageGallery photoUrl={room.photoUrl} roomPhotos={room.roomPhotos} onPress={openRoom} testID={testID} />
        <RoomFeatures room={room} onMore={openRoom} testID={testID} />
      </View>
      {room.prices?.map((roomPrice, index) => (
        <View
          key={roomPrice.id ?? index}
          style={[styles.price, index > 0 && { borderTopWidth: 1, borderTopColor: cardLineColor }]}
        >
          <PriceRow {...around} room={room} roomPrice={roomPrice} testID={testID} />
        </View>
      ))}
    </View>
  );
}

/**
 * Holds the room and not just its attributes, because the area is drawn too.
 */
interface RoomFeaturesProps {
  room: HotelRoom;
  onMore: () => void;
  testID: string;
}

/** The first attributes. The room's own page has all. */
function RoomFeatures({ room: { area, attributes = [] }, onMore, testID }: RoomFeaturesProps) {
  // An area of 0 or an empty one is left out. The double negation matters there: a bare 0 would be
  // handed to React Native as text outside a Text.
  const { textColor, areaTextColor, checkDefColor } = useHotelTheme();
  // Also decides about the link: with 5 attributes a phone draws 2 and the link, while a tablet
  // draws all 5 and no link.
  const shownCount = isTablet() ? 6 : 2;
  return (
    <View style={styles.features}>
      <Text look="label" color={textColor}>
        Öne Çıkan Özellikler
      </Text>
      {!!area && (
        <Text look="label" color={areaTextColor}>
          {`${area} m²`}
        </Text>
      )}
      {attributes.slice(0, shownCount).map(({ name }, index) => (
        <View key={index} testID={`${testID}-attribute-${index}`} style={styles.feature}>
          <FeaturesSvg icon={iconOf(name)} width={14} height={14} color={textColor} />
          <Text numberOfLines={2} look="caption" color={textColor} style={styles.text}>
            {name}
          </Text>
        </View>
      ))}
      {attributes.length > shownCount && (
        <Touchable testID={`${testID}-show-features`} hitSlop={8} onPress={onMore}>
          <Text look="caption" color={checkDefColor} style={styles.link}>
            Devamını Gör
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * Must stand before the styles, which read it as soon as the module loads.
 */
const side = getResponsiveSpacing(14, 20);

const styles = StyleSheet.create({
  heading: { gap: 2, padding: side },
  photos: { flexDirection: 'row', gap: 12, paddingVertical: 12, paddingHorizontal: side },
  price: { padding: side },
  features: { flex: 1, gap: 5 },
  feature: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
  link: { textDecorationLine: 'underline' },
});
