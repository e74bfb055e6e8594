import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import MapView, { Marker, PROVIDER_GOOGLE, type MapStyleElement } from 'react-native-maps';

import { regionAround } from './projection';
import type { MapMarker, MapProps, Region } from './types';

const DRAWING_MS = 500;

export function GoogleMap(props: MapProps) {
  const { initialRegion, markers, mapStyle, onMarkerPress, onPress, onRegionChange, ref, style, testID } = props;
  const map = useRef<MapView>(null);
  const animateTo = (region: Region, durationMs?: number) => map.current?.animateToRegion(region, durationMs);
  useImperativeHandle(ref, () => ({
    animateTo,
    fitTo(points) {
      const around = regionAround(points);
      if (around) animateTo(around);
    },
  }));

  return (
    <MapView
      ref={map}
      provider={PROVIDER_GOOGLE}
      initialRegion={initialRegion}
      customMapStyle={mapStyle as MapStyleElement[] | undefined}
      toolbarEnabled={false}
      onPress={({ nativeEvent }) => nativeEvent.action !== 'marker-press' && onPress?.()}
      onRegionChangeComplete={onRegionChange}
      style={style}
      testID={testID}
    >
      {markers.map((marker) => (
        <Pin key={marker.id} marker={marker} onPress={() => onMarkerPress?.(marker.id)} />
      ))}
    </MapView>
  );
}

/** The map keeps a picture of each marker; it takes a new one only for a while after the marker changed its look. */
function Pin({ marker, onPress }: { marker: MapMarker; onPress(): void }) {
  const { latitude, longitude, view, version = 0, isInFront, accessibilityLabel, testID } = marker;
  const [drawnVersion, setDrawnVersion] = useState<string | number>();
  useEffect(() => {
    const timer = setTimeout(() => setDrawnVersion(version), DRAWING_MS);
    return () => clearTimeout(timer);
  }, [version]);

  return (
    <Marker
      coordinate={{ latitude, longitude }}
      tracksViewChanges={drawnVersion !== version}
      zIndex={Number(isInFront ?? false)}
      onPress={(event) => {
        event.stopPropagation();
        onPress();
      }}
      accessibilityLabel={accessibilityLabel ?? testID}
      testID={testID}
    >
      {view}
    </Marker>
  );
}
