import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';

/** Only a swipe from the edge leads back: elsewhere a finger turns photos and moves maps. */
export const pageOptions: NativeStackNavigationOptions = { headerShown: false, fullScreenGestureEnabled: false };

/**
 * For pages that rise from below, as they do on an iPhone. They are cards like the others: a page that is presented over
 * the app would hide its messages, and one pull would throw it away.
 */
export const risingOptions: NativeStackNavigationOptions = {
  gestureEnabled: false,
  animation: Platform.OS === 'ios' ? 'slide_from_bottom' : undefined,
};
