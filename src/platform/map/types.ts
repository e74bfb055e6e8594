import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface Point {
  latitude: number;
  longitude: number;
}

export interface Region extends Point {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** Where a map looks, and how near: each step of `zoom` shows half as much. */
export interface Camera {
  center: Point;
  zoom: number;
}

export interface MapMarker extends Point {
  id: string;
  /** How the marker looks; redrawn when `version` changes. */
  view: ReactNode;
  version?: string | number;
  /** Over all others. */
  isInFront?: boolean;
  /** Shows beside the marker once that is pressed. */
  title?: string;
  accessibilityLabel?: string;
  testID?: string;
}

export interface MapHandle {
  animateTo(region: Region, durationMs?: number): void;
  /** Shows all the points, with a margin on each side. `covered` is how wide something lies over the map's left. */
  fitTo(points: Point[], margin: number, covered?: number): void;
  /** What the map doesn't know is missing. */
  getCamera(): Promise<Partial<Camera>>;
  moveCamera(camera: Camera, durationMs: number): void;
}

export interface MapProps {
  initialRegion: Region;
  markers: MapMarker[];
  /** For a screen that draws its own. */
  hidesZoomButtons?: boolean;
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
