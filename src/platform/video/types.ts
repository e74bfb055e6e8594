import type { StyleProp, ViewStyle } from 'react-native';

/** Plays a file at once, with the player's own controls, which also show its errors. */
export interface VideoProps {
  address: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
