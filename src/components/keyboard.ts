import { useEffect, useState } from 'react';
import { Keyboard, type LayoutChangeEvent } from 'react-native';

/**
 * How much of a view the keyboard covers: on phones the window stays as high as it is. `onLayout` belongs to the view,
 * which must reach down from the window's top. A browser makes room by itself.
 */
export function useKeyboardCover() {
  const [keyboardTop, setKeyboardTop] = useState(
    () => (Keyboard.isVisible() && Keyboard.metrics()?.screenY) || Infinity,
  );
  const [bottom, setBottom] = useState(0);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setKeyboardTop(endCoordinates.screenY)),
      Keyboard.addListener('keyboardDidHide', () => setKeyboardTop(Infinity)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return {
    cover: Math.max(0, bottom - keyboardTop),
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => setBottom(layout.y + layout.height),
  };
}
