import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { interfaceLight } from '@/components/themes';
import { Touchable } from '@/components/touchable';
import { formatPrice } from '@/core/helpers/price';
import { Map } from '@/platform/map';
import type { MapHandle, Region } from '@/platform/map/types';

import { middleOfTurkey, type PlacedHotel } from '../../logic/map-hotels';

import { CardStrip, type CardStripHandle } from './card-strip';
import { PriceMarker } from './price-marker';

interface ResultsMapProps {
  hotels: readonly PlacedHotel[];
  stayText: string;
  onHotel: (hotel: PlacedHotel) => void;
  onClose: () => void;
}

export function ResultsMap({ hotels, stayText, onHotel, onClose }: ResultsMapProps) {
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const map = useRef<MapHandle>(null);
  const strip = useRef<CardStripHandle>(null);
  const degreesHigh = useRef(1);
  const [selected, setSelected] = useState(0);
  const [hasCards, setHasCards] = useState(false);
  const regionAt = ({ latitude, longitude }: typeof middleOfTurkey, latitudeDelta: number): Region => ({
    latitude,
    longitude,
    latitudeDelta,
    longitudeDelta: (latitudeDelta * width) / height,
  });

  function select(index: number) {
    const hotel = hotels[index];
    if (!hotel) return;
    setSelected(index);
    map.current?.animateTo(regionAt(hotel, degreesHigh.current));
  }

  function pressMarker(index: number) {
    if (hasCards && index === selected) return setHasCards(false);
    select(index);
    setHasCards(true);
    strip.current?.show(index);
  }

  return (
    <>
      <Map
        ref={map}
        testID="map-view"
        initialRegion={regionAt(hotels[0] ?? middleOfTurkey, 1)}
        mapStyle={interfaceLight}
        markers={hotels.map(({ hotelName, latitude, longitude, price }, index) => {
          const isSelected = hasCards && index === selected;
          return {
            id: String(index),
            latitude,
            longitude,
            view: <PriceMarker price={price} isSelected={isSelected} />,
            version: Number(isSelected),
            isInFront: isSelected,
            testID: `map-marker-${index}`,
            accessibilityLabel: `${hotelName}, ${formatPrice(price)}`,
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
        {hasCards && (
          <CardStrip
            ref={strip}
            hotels={hotels}
            stayText={stayText}
            firstPage={selected}
            onTurn={select}
            onPress={onHotel}
          />
        )}
        <Touchable testID="map-show-list-button" onPress={onClose} style={styles.back}>
          <Text look="emphasis" color={colors.white}>
            Geri Dön
          </Text>
        </Touchable>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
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
    backgroundColor: colors.selected,
  },
});
