export interface Position {
  latitude: number;
  longitude: number;
}

export interface Location {
  requestPermission(): Promise<boolean>;
  /** One reading; fails when there is none. */
  readPosition(): Promise<Position>;
}
