/*
 * Draws offices as pins on a map and lays a title block and two zoom buttons over it. The caller
 * owns the map ref, so it can move the camera through the same handle that the zoom buttons use
 * here. A still map lies under one pressable surface that opens the larger map, while a movable
 * one takes touches itself and leaves only the title block as the link. The frame clips its
 * layers, and since they are all absolutely positioned, its height has to come from the caller's
 * style.
 */
import type { RefObject } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { interfaceLight } from '@/components/themes';
import { Touchable, wordsIn, type TouchableProps } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';
import { Map } from '@/platform/map';
import type { Camera, MapHandle, MapMarker, Region } from '@/platform/map/types';

interface OfficeMapProps {
  map: RefObject<MapHandle | null>;
  title: string;
  initialRegion: Region;
  /**
   * Pins come without a view because this component gives each of them the same drawing.
   */
  offices: Omit<MapMarker, 'view'>[];
  /** Camera for the zoom buttons where the map doesn't report one. */
  home: Camera;
  /** Makes the map immovable: a press anywhere opens the larger map. */
  isStill?: boolean;
  onOpen: () => void;
  testID: string;
  style: StyleProp<ViewStyle>;
}

const ZOOM_MS = 250;
/**
 * Used both for the title block's position and in titleCover, so the two stay in step. A map 300
 * wide gives 8 + 120 = 128, and one 600 wide gives 8 + 190 = 198, as 40% would exceed the cap.
 */
const INSET = 8;

/** Greatest width of the title over a map's upper left. A pin in the middle stays in view. */
export const titleCover = (mapWidth: number) => INSET + Math.min(0.4 * mapWidth, 190);

/** Offices on a map, with a button that opens a larger one. */
export function OfficeMap({
  map,
  title,
  initialRegion,
  offices,
  home,
  isStill = false,
  onOpen,
  testID,
  style,
}: OfficeMapProps) {
  // Zooms relative to the camera the map reports. A missing map or a rejected getCamera both end
  // as undefined, and then home stands in: with a home zoom of 5, "+" moves to 6, and pressing it
  // again without a reported camera gives 6 again.
  async function zoomBy(step: number) {
    const camera = await map.current?.getCamera().catch(() => undefined);
    // A still map can't be panned, so it zooms around its home centre whatever the camera reports.
    // A movable one keeps the place the traveller has dragged it to.
    const center = isStill ? home.center : (camera?.center ?? home.center);
    // The ref is read again because the map may have gone while the camera was awaited.
    map.current?.moveCamera({ center, zoom: (camera?.zoom ?? home.zoom) + step }, ZOOM_MS);
  }

  const view = (
    <Map
      ref={map}
      testID={`${testID}-view`}
      initialRegion={initialRegion}
      mapStyle={interfaceLight}
      markers={offices.map((office) => ({ ...office, view: <Drawing name="brand-pin" width={32} height={49} /> }))}
      hidesZoomButtons
      style={StyleSheet.absoluteFill}
    />
  );
  // Shared by both layouts. In the still one it also feeds the accessibility hint, so what is read
  // out follows what is shown.
  const words = (
    <>
      <Text look="label">{title}</Text>
      <Text look="note" fontSize={11} color={colors.accent}>
        Daha büyük haritayı görüntüle
      </Text>
    </>
  );

  // In the still layout the map sits in a wrapper with pointerEvents 'none', so presses on it
  // reach the Touchable around it. Without that the map could take the gestures itself.
  return (
    <View style={[styles.frame, style]}>
      {isStill ? (
        <Touchable
          testID={`${testID}-link`}
          accessibilityRole="link"
          accessibilityHint={wordsIn(words)}
          dim={0.9}
          onPress={onOpen}
          style={styles.surface}
        >
          <View style={styles.untouched}>{view}</View>
          <View style={styles.words}>{words}</View>
        </Touchable>
      ) : (
        <>
          {view}
          <Touchable testID={`${testID}-link`} accessibilityRole="link" onPress={onOpen} style={styles.words}>
            {words}
          </Touchable>
        </>
      )}
      {/* Outside the pressable surface, which would otherwise be pressed with them. */}
      <View style={styles.zoom}>
        <ZoomButton
          sign="+"
          accessibilityHint="Yakınlaştır"
          testID={`${testID}-zoom-in-button`}
          onPress={() => void zoomBy(1)}
        />
        <View style={styles.divider} />
        <ZoomButton
          sign="−"
          accessibilityHint="Uzaklaştır"
          testID={`${testID}-zoom-out-button`}
          onPress={() => void zoomBy(-1)}
        />
      </View>
    </View>
  );
}

/**
 * The style comes after the spread, so one passed by a caller would be overridden.
 */
function ZoomButton({ sign, ...rest }: { sign: string } & TouchableProps) {
  return (
    <Touchable {...rest} style={styles.zoomButton}>
      <Text look="heading">{sign}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  surface: StyleSheet.absoluteFill,
  untouched: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  words: {
    position: 'absolute',
    top: INSET,
    left: INSET,
    maxWidth: '40%',
    gap: 2,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.shadow}`,
  },
  zoom: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    borderRadius: 6,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.shadow}`,
  },
  zoomButton: { alignItems: 'center', justifyContent: 'center', width: 32, height: 28 },
  divider: { height: 1, backgroundColor: colors.separator },
});
