import type { StyleProp, ViewStyle } from 'react-native';

/** Plays a file at once, with the player's own controls; what goes wrong is told in the player. */
export interface VideoProps {
  address: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
