import { Platform, type GestureResponderEvent } from 'react-native';

/** Makes a link of a run of text. */
export const linkProps = (address: string, onPress: (address: string) => void) => ({
  accessibilityRole: 'link' as const,
  // A browser then knows it as a real link.
  ...(Platform.OS === 'web' && { href: address }),
  onPress(event: GestureResponderEvent) {
    event.preventDefault();
    onPress(address);
  },
});
