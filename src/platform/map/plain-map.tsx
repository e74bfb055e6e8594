import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Path, Svg } from '../svg';

import { LAND_PATH } from './land';
import { between, dragged, fitted, gridPath, project, regionAround, zoomed, zoomOf, type Size } from './projection';
import type { MapMarker, MapProps, Region } from './types';

const DRAG_STARTS_AT = 6;

interface Drag {
  x: number;
  y: number;
  from: Region;
  to?: Region;
}

/** Map that shows only coasts, for browsers and for phones whose build has no key for the map service. */
export function PlainMap({
  initialRegion,
  markers,
  hidesZoomButtons = false,
  onMarkerPress,
  onPress,
  onRegionChange,
  ref,
  style,
  testID,
}: MapProps) {
  const [wanted, setWanted] = useState(initialRegion);
  const [size, setSize] = useState<Size>();
  /** Marker whose title shows. */
  const [named, setNamed] = useState('');
  const region = fitted(wanted, size);
  const drag = useRef<Drag | null>(null);
  const frame = useRef(0);

  const stopGliding = () => cancelAnimationFrame(frame.current);
  useEffect(() => stopGliding, []);

  function glide(to: Region, durationMs = 300) {
    stopGliding();
    const start = Date.now();
    const step = () => {
      const share = durationMs > 0 ? Math.min((Date.now() - start) / durationMs, 1) : 1;
      setWanted(between(region, to, share * (2 - share)));
      if (share < 1) frame.current = requestAnimationFrame(step);
      else onRegionChange?.(fitted(to, size));
    };
    step();
  }

  useImperativeHandle(ref, () => ({
    animateTo: glide,
    fitTo(points, margin, covered) {
      const around = size && regionAround(points, size, margin, covered);
      if (around) glide(around);
    },
    getCamera: async () => ({ center: region, zoom: size && zoomOf(region, size) }),
    moveCamera({ center: { latitude, longitude }, zoom }, durationMs) {
      if (size) glide(zoomed({ ...region, latitude, longitude }, 2 ** (zoomOf(region, size) - zoom)), durationMs);
    },
  }));

  function touch({ nativeEvent }: GestureResponderEvent) {
    drag.current = { x: nativeEvent.pageX, y: nativeEvent.pageY, from: region };
    return false;
  }

  function startsDragging({ nativeEvent }: GestureResponderEvent) {
    const start = drag.current;
    return start !== null && Math.hypot(nativeEvent.pageX - start.x, nativeEvent.pageY - start.y) > DRAG_STARTS_AT;
  }

  function move({ nativeEvent }: GestureResponderEvent) {
    const start = drag.current;
    if (!start || !size) return;
    stopGliding();
    start.to = dragged(
      start.from,
      (nativeEvent.pageX - start.x) / size.width,
      (nativeEvent.pageY - start.y) / size.height,
    );
    setWanted(start.to);
  }

  function release() {
    if (drag.current?.to) onRegionChange?.(drag.current.to);
    // A browser still reports a click on what lay under the finger.
    setTimeout(() => (drag.current = null));
  }

  const unlessDragged = (press: (() => void) | undefined) => () => {
    if (!drag.current?.to) press?.();
  };

  const id = testID ?? 'map';
  const [west, north] = [region.longitude - region.longitudeDelta / 2, region.latitude + region.latitudeDelta / 2];
  const viewBox = [west, -north, region.longitudeDelta, region.latitudeDelta].map((degrees) => degrees * 100).join(' ');
  return (
    <View
      style={[styles.map, style]}
      testID={testID}
      // A covered page reports a size of 0 in a browser.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setSize(layout)}
      onStartShouldSetResponderCapture={touch}
      onMoveShouldSetResponderCapture={startsDragging}
      onResponderMove={move}
      onResponderRelease={release}
      onResponderTerminate={release}
    >
      <Svg width="100%" height="100%" style={StyleSheet.absoluteFill} viewBox={viewBox} preserveAspectRatio="none">
        <Path d={LAND_PATH} fill="#f5f2ea" stroke="#a9cbd6" strokeWidth={1.5} vectorEffect="non-scaling-stroke" />
        <Path
          d={gridPath(region)}
          stroke="#3f536c"
          strokeOpacity={0.08}
          strokeWidth={1}
          vectorEffect="non-scaling-stroke"
        />
      </Svg>
      <Pressable
        style={StyleSheet.absoluteFill}
        focusable={false}
        testID={`${id}-surface`}
        accessibilityLabel="Harita"
        onPress={unlessDragged(() => {
          setNamed('');
          onPress?.();
        })}
      />
      {markers.map((marker) => (
        <Pin
          key={marker.id}
          marker={marker}
          region={region}
          isNamed={marker.id === named}
          onPress={unlessDragged(() => {
            setNamed(marker.id);
            onMarkerPress?.(marker.id);
          })}
        />
      ))}
      {!hidesZoomButtons && (
        <View style={styles.zoom}>
          <ZoomButton
            sign="+"
            label="Yakınlaştır"
            testID={`${id}-zoom-in`}
            onPress={() => glide(zoomed(region, 0.5))}
          />
          <ZoomButton sign="−" label="Uzaklaştır" testID={`${id}-zoom-out`} onPress={() => glide(zoomed(region, 2))} />
        </View>
      )}
    </View>
  );
}

interface PinProps {
  marker: MapMarker;
  region: Region;
  isNamed: boolean;
  onPress(): void;
}

function Pin({ marker, region, isNamed, onPress }: PinProps) {
  const { x, y } = project(marker, region);
  const isInView = x >= 0 && x <= 1 && y >= 0 && y <= 1;
  const order = marker.isInFront || isNamed ? 1000 : Math.round(y * 1000);
  const { title, testID, accessibilityLabel = title ?? testID } = marker;
  return (
    // The marker's foot marks its position; markers further south are drawn in front.
    <View style={[styles.pin, { left: `${x * 100}%`, bottom: `${(1 - y) * 100}%`, zIndex: isInView ? order : 0 }]}>
      <Pressable
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="button"
        focusable={isInView}
        onPress={onPress}
      >
        {marker.view}
      </Pressable>
      {isNamed && title && (
        <Text allowFontScaling={false} numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      )}
    </View>
  );
}

function ZoomButton({
  sign,
  label,
  testID,
  onPress,
}: {
  sign: string;
  label: string;
  testID: string;
  onPress(): void;
}) {
  return (
    <Pressable
      testID={testID}
      accessibilityLabel={label}
      accessibilityRole="button"
      style={styles.zoomButton}
      onPress={onPress}
    >
      <Text allowFontScaling={false} style={styles.zoomSign}>
        {sign}
      </Text>
    </Pressable>
  );
}

const PIN_ROOM = 240;

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden', backgroundColor: '#d3e8ef', userSelect: 'none' },
  pin: {
    position: 'absolute',
    width: PIN_ROOM,
    marginLeft: -PIN_ROOM / 2,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  // Below the marker, where the map's upper edge never cuts it off.
  title: {
    position: 'absolute',
    top: '100%',
    marginTop: 4,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: '#fff',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
    fontFamily: 'Poppins-Medium',
    fontSize: 12,
    color: '#3f536c',
    pointerEvents: 'none',
  },
  zoom: {
    position: 'absolute',
    right: 12,
    top: '12%',
    zIndex: 1001,
    borderRadius: 10,
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
  zoomButton: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  zoomSign: { fontFamily: 'Poppins-Medium', fontSize: 20, color: '#3f536c' },
});
