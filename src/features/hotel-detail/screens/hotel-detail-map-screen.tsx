/*
 * Shows the hotel held in the store as a single pin on a full-screen map, with a button to go back
 * floating above it. The position is read once on opening and serves both the first region and the
 * marker, so the pin starts in the centre.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/colors';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { interfaceLight } from '@/components/themes';
import { Touchable } from '@/components/touchable';
import { useCloseScreen } from '@/components/use-close-screen';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelDetail } from '@/core/store/hotel';
import { middleOfTurkey } from '@/features/hotel-search/logic/map-hotels';
import { Drawing } from '@/icons/drawing';
import { Map } from '@/platform/map';

/** Map of the open hotel. */
export function HotelDetailMapScreen() {
  // Added to the button's distance from the bottom: an inset of 34 puts it at 58, clear of the
  // home indicator.
  const insets = useSafeAreaInsets();
  // Wrapped in an arrow function at the button, so that the press event is not passed on as an
  // argument.
  const { closeByPress } = useCloseScreen();
  // The empty object lets the screen open while the store has no hotel; the pin then has no label.
  const { hotel = {} } = useAppSelector(selectHotelDetail);
  // Without coordinates the map opens on the middle of Turkey.
  const { name, latitude = middleOfTurkey.latitude, longitude = middleOfTurkey.longitude } = hotel;
  // Keeps the first position although the store may change while the map is open. The region spans
  // 0.04 degrees, about 4.4 km from north to south.
  const [position] = useState({ latitude, longitude });
  return (
    <Screen scrolls={false} edges="none" isDark={false} contentStyle={styles.page}>
      <Map
        testID="hotel-detail-map-view"
        initialRegion={{ ...position, latitudeDelta: 0.04, longitudeDelta: 0.04 }}
        mapStyle={interfaceLight}
        markers={[
          {
            ...position,
            id: 'hotel',
            view: <Drawing name="brand-pin" width={48} height={74} />,
            testID: 'hotel-detail-map-marker',
            accessibilityLabel: name,
          },
        ]}
        style={StyleSheet.absoluteFill}
      />
      <Touchable
        testID="hotel-detail-map-back-button"
        onPress={() => closeByPress()}
        style={[styles.back, { bottom: 24 + insets.bottom }]}
      >
        <Text look="strong">Geri Dön</Text>
      </Touchable>
    </Screen>
  );
}

/**
 * The button is absolute and sets neither left nor right, so alignItems of the page centres it.
 * Its radius is half its height, which makes the ends round.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  back: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: 220,
    height: 50,
    borderRadius: 25,
    backgroundColor: colors.white,
    boxShadow: `0 2px 10px ${colors.shadow}`,
  },
});
