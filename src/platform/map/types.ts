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

/** Centre and zoom of a map: each step of `zoom` shows half as much. */
export interface Camera {
  center: Point;
  zoom: number;
}

export interface MapMarker extends Point {
  id: string;
  /** Look of the marker; redrawn when `version` changes. */
  view: ReactNode;
  version?: string | number;
  /** Draws the marker over all others. */
  isInFront?: boolean;
  /** Shown beside the marker once that is pressed. */
  title?: string;
  accessibilityLabel?: string;
  testID?: string;
}

export interface MapHandle {
  animateTo(region: Region, durationMs?: number): void;
  /** Shows all the points, with a margin on each side. `covered` is the width of whatever lies over the map's left. */
  fitTo(points: Point[], margin: number, covered?: number): void;
  /** Leaves out what the map doesn't know. */
  getCamera(): Promise<Partial<Camera>>;
  moveCamera(camera: Camera, durationMs: number): void;
}

export interface MapProps {
  initialRegion: Region;
  markers: MapMarker[];
  /** Hides the map's zoom buttons, for a screen that draws its own. */
  hidesZoomButtons?: boolean;
  /** A list of style rules in the map provider's own form. */
  mapStyle?: object[];
  onMarkerPress?(id: string): void;
  /** Called by a press beside the markers. */
  onPress?(): void;
  onRegionChange?(region: Region): void;
  ref?: Ref<MapHandle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
