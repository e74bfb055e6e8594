import { isValidElement, type ReactNode, type Ref } from 'react';
import { Platform, Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

import { browserName } from './browser-name';

export interface TouchableProps extends Omit<PressableProps, 'style'> {
  testID: string;
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** Opacity while a finger is on it. */
  dim?: number;
}

/**
 * Time that a press stays visible, as on phones. Removing the mark earlier would also hold up what the press leads to.
 */
const MARKED_MS = 130;

interface KeyPress {
  key: string;
  repeat: boolean;
  target: unknown;
  currentTarget: unknown;
  preventDefault(): void;
}

/**
 * The browser's toolkit handles Enter only for real links and the space bar only for real boxes and switches; other
 * elements with such a role need their own listener. A chosen button is "pressed" there.
 */
function browserProps({ accessibilityRole = 'button', disabled, onPress, ...rest }: TouchableProps) {
  if (Platform.OS !== 'web') return null;
  const common = { delayPressOut: MARKED_MS, accessibilityLabel: browserName(rest) };
  if (accessibilityRole === 'button') {
    return { ...common, 'aria-selected': undefined, 'aria-pressed': rest['aria-selected'] };
  }
  const ownKey = accessibilityRole === 'link' ? 'Enter' : ' ';
  return {
    ...common,
    onKeyDown(event: KeyPress) {
      if (disabled || event.key !== ownKey || event.target !== event.currentTarget) return;
      event.preventDefault();
      if (!event.repeat) onPress?.(event as never);
    },
  };
}

interface Worded {
  children?: ReactNode;
  label?: unknown;
  value?: unknown;
}

/** Text inside a node, with `gap` between its parts. Components are taken by their `label` and `value`. */
export const wordsIn = (node: ReactNode, gap = ' '): string => {
  if (Array.isArray(node))
    return node
      .map((part: ReactNode) => wordsIn(part, gap))
      .filter(Boolean)
      .join(gap);
  if (isValidElement<Worded>(node)) {
    const { label, value, children = [label, value] } = node.props;
    return wordsIn(children as ReactNode, gap);
  }
  return typeof node === 'string' || typeof node === 'number' ? String(node) : '';
};

/**
 * Base of everything that can be pressed. Its test identifier is its label, too, so screen readers get the text as a
 * hint.
 */
export function Touchable({ dim = 0.8, style, ...rest }: TouchableProps) {
  const { testID, accessibilityLabel = testID, children } = rest;
  const words = testID && accessibilityLabel === testID && typeof children !== 'function' && wordsIn(children);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint={words || undefined}
      {...rest}
      // The server may have sent a word, with which Android would close the app.
      disabled={Boolean(rest.disabled)}
      accessibilityLabel={accessibilityLabel}
      {...browserProps(rest)}
      style={({ pressed }) => [style, pressed && { opacity: dim }]}
    />
  );
}
