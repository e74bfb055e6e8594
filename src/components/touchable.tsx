import type { Ref } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style'> {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** Opacity while a finger is on it. */
  dim?: number;
}

interface KeyPress {
  key: string;
  repeat: boolean;
  target: unknown;
  currentTarget: unknown;
  preventDefault(): void;
}

/**
 * In a browser the toolkit leaves Enter to real links and the space bar to real boxes and switches; what only plays
 * one has to listen by itself. A chosen button is "pressed" there.
 */
function browserProps({ accessibilityRole = 'button', disabled, onPress, ...rest }: TouchableProps) {
  if (Platform.OS !== 'web') return null;
  if (accessibilityRole === 'button') return { 'aria-selected': undefined, 'aria-pressed': rest['aria-selected'] };
  const ownKey = accessibilityRole === 'link' ? 'Enter' : ' ';
  return {
    onKeyDown(event: KeyPress) {
      if (disabled || event.key !== ownKey || event.target !== event.currentTarget) return;
      event.preventDefault();
      if (!event.repeat) onPress?.(event as never);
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
      {...browserProps(rest)}
      style={({ pressed }) => [style, pressed && { opacity: dim }]}
    />
  );
}
