import type { Ref } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style'> {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** Opacity while a finger is on it. */
  dim?: number;
}

/** A browser presses only buttons with the space bar; marks and switches need it too. */
function pressWithSpace({ accessibilityRole = 'button', disabled, onPress }: TouchableProps) {
  if (Platform.OS !== 'web' || accessibilityRole === 'button' || disabled) return null;
  return {
    onKeyDown(event: { key: string; preventDefault(): void }) {
      if (event.key !== ' ') return;
      event.preventDefault();
      onPress?.(event as never);
    },
  };
}

/** Whatever can be pressed. A control without a test identifier is called by the words it shows. */
export function Touchable({ dim = 0.8, style, ...rest }: TouchableProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={rest.testID}
      {...rest}
      {...pressWithSpace(rest)}
      style={({ pressed }) => [style, pressed && { opacity: dim }]}
    />
  );
}
