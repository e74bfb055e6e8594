import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { interfaceLight } from '@/components/themes';
import { Touchable } from '@/components/touchable';
import { openCallBack } from '@/core/navigation/open-call-back';
import { openHotelPage } from '@/core/navigation/open-hotel-page';
import { Map } from '@/platform/map';
import type { MapHandle, Region } from '@/platform/map/types';

import type { PlacedHotel } from '../../logic/map-hotels';

import { CardStrip, type CardStripHandle } from './card-strip';
import { PriceMarker } from './price-marker';

/** The middle of Turkey, for a list of which no hotel has a place. */
const noPlace = { latitude: 38.963745, longitude: 35.243322 };

interface ResultsMapProps {
  hotels: readonly PlacedHotel[];
  onClose: () => void;
}

export function ResultsMap({ hotels, onClose }: ResultsMapProps) {
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const map = useRef<MapHandle>(null);
  const strip = useRef<CardStripHandle>(null);
  const degreesHigh = useRef(1);
  const [selected, setSelected] = useState(0);
  const [hasCards, setHasCards] = useState(false);
  const regionAt = ({ latitude, longitude }: typeof noPlace, latitudeDelta: number): Region => ({
    latitude,
    longitude,
    latitudeDelta,
    longitudeDelta: (latitudeDelta * width) / height,
  });

  function select(place: number) {
    const hotel = hotels[place];
    if (!hotel) return;
    setSelected(place);
    map.current?.animateTo(regionAt(hotel, degreesHigh.current));
  }

  function pressMarker(place: number) {
    if (hasCards && place === selected) return setHasCards(false);
    select(place);
    setHasCards(true);
    strip.current?.show(place);
  }

  function press({ id, hotelName, showBookButton }: PlacedHotel) {
    if (!showBookButton) return openCallBack(hotelName);
    openHotelPage({ id, name: hotelName }, { fromList: true, isOverMap: true });
  }

  return (
    <View style={styles.page}>
      <Map
        ref={map}
        testID="map-view"
        initialRegion={regionAt(hotels[0] ?? noPlace, 1)}
        mapStyle={interfaceLight}
        markers={hotels.map(({ latitude, longitude, price }, place) => {
          const isSelected = hasCards && place === selected;
          return {
            id: String(place),
            latitude,
            longitude,
            view: <PriceMarker price={price} isSelected={isSelected} />,
            version: Number(isSelected),
            isInFront: isSelected,
            testID: `map-marker-${place}`,
          };
        })}
        onMarkerPress={(id) => pressMarker(Number(id))}
        onPress={() => setHasCards(false)}
        onRegionChange={({ latitudeDelta }) => {
          degreesHigh.current = latitudeDelta;
        }}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.foot, { paddingBottom: 16 + insets.bottom }]}>
        {hasCards && <CardStrip ref={strip} hotels={hotels} firstPage={selected} onTurn={select} onPress={press} />}
        <Touchable testID="map-show-list-button" onPress={onClose} style={styles.back}>
          <Text fontFamily="bold" color={colors.white}>
            Geri Dön
          </Text>
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    gap: 12,
    pointerEvents: 'box-none',
  },
  back: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    paddingHorizontal: 32,
    borderRadius: 22,
    backgroundColor: colors.chosen,
  },
});
