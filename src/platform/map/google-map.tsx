import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import MapView, { Marker, PROVIDER_GOOGLE, type MapStyleElement } from 'react-native-maps';

import type { MapMarker, MapProps } from './types';

const DRAWING_MS = 500;

export function GoogleMap(props: MapProps) {
  const { initialRegion, markers, hidesZoomButtons, mapStyle, onMarkerPress, onPress, onRegionChange } = props;
  const { ref, style, testID } = props;
  const map = useRef<MapView>(null);
  useImperativeHandle(ref, () => ({
    animateTo: (region, durationMs) => map.current?.animateToRegion(region, durationMs),
    fitTo(points, margin, covered = 0) {
      const edgePadding = { top: margin, right: margin, bottom: margin, left: covered + margin };
      map.current?.fitToCoordinates(points, { edgePadding, animated: true });
    },
    getCamera: async () => (await map.current?.getCamera()) ?? {},
    moveCamera: (camera, duration) => map.current?.animateCamera(camera, { duration }),
  }));

  return (
    <MapView
      ref={map}
      provider={PROVIDER_GOOGLE}
      initialRegion={initialRegion}
      customMapStyle={mapStyle as MapStyleElement[] | undefined}
      toolbarEnabled={false}
      zoomControlEnabled={!hidesZoomButtons}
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

/**
 * Marker of the map, which keeps a picture of each one and takes a new one only for a while after its look has changed.
 */
function Pin({ marker, onPress }: { marker: MapMarker; onPress(): void }) {
  const { latitude, longitude, view, version = 0, isInFront, title, testID } = marker;
  const { accessibilityLabel = title ?? testID } = marker;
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
      title={title}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    >
      {view}
    </Marker>
  );
}
