import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface Region {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker {
  id: string;
  latitude: number;
  longitude: number;
  /** How the marker looks; redrawn when `version` changes. */
  view: ReactNode;
  version?: string | number;
  /** Over all others. */
  isInFront?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

export interface MapHandle {
  animateTo(region: Region, durationMs?: number): void;
  fitTo(points: { latitude: number; longitude: number }[]): void;
}

export interface MapProps {
  initialRegion: Region;
  markers: MapMarker[];
  /** A list of style rules in the map provider's own form. */
  mapStyle?: object[];
  onMarkerPress?(id: string): void;
  /** A press beside the markers. */
  onPress?(): void;
  onRegionChange?(region: Region): void;
  ref?: Ref<MapHandle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
