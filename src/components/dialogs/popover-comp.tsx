import { useRef, useState, type ReactElement } from 'react';
import { ScrollView, StyleSheet, type StyleProp, type View, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { Touchable, wordsIn } from '@/components/touchable';

import { measure, MeasuredOverlay, type Frame } from './measured-overlay';

interface PopoverCompProps {
  /** Trigger of the bubble; may be a bare drawing. */
  froms: ReactElement;
  content: ReactElement;
  placement?: string;
  backgroundColor?: string;
  opacity?: number;
  /** Words on the trigger, where they aren't to be read from it. */
  accessibilityHint?: string;
  /** Style of the view around the trigger. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Black without a colour; a colour that isn't hex is drawn as it came. */
export function getBubbleColor(color?: string, opacity = 0.9) {
  if (!color) return colors.black;
  const digits = /^#?([\da-f]{3}|[\da-f]{6})(?:[\da-f]{2})?$/i.exec(color)?.[1];
  if (!digits) return color;
  const pairs = digits.length === 3 ? [...digits].map((digit) => digit + digit) : digits.match(/../g)!;
  // eslint-disable-next-line no-restricted-syntax -- the colour that was given
  return `rgba(${pairs.map((pair) => parseInt(pair, 16)).join(', ')}, ${opacity})`;
}

export function PopoverComp(props: PopoverCompProps) {
  const { froms, content, placement, backgroundColor, opacity, style, testID = 'popover', accessibilityHint } = props;
  const anchor = useRef<View>(null);
  const [trigger, setTrigger] = useState<Frame | null>(null);
  return (
    <>
      <Touchable
        ref={anchor}
        testID={testID}
        accessibilityHint={accessibilityHint ?? (wordsIn(froms) || 'Açıklama')}
        hitSlop={{ top: 10, right: 4, bottom: 10, left: 4 }}
        onPress={() => measure(anchor.current, setTrigger)}
        style={style}
      >
        {froms}
      </Touchable>
      {trigger && (
        <MeasuredOverlay
          testID={`${testID}-content`}
          trigger={trigger}
          side={placement === 'top' ? 'top' : 'bottom'}
          label="Açıklama"
          onClose={() => setTrigger(null)}
          style={[styles.bubble, { backgroundColor: getBubbleColor(backgroundColor, opacity) }]}
        >
          <ScrollView style={styles.content}>{content}</ScrollView>
        </MeasuredOverlay>
      )}
    </>
  );
}

const bubbleColors = { shadow: 'rgba(0, 0, 0, 0.2)' };

const styles = StyleSheet.create({
  // As high as what it holds, until that no longer fits the window.
  content: { flexGrow: 0, flexShrink: 1 },
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    overflow: 'hidden',
    boxShadow: `0 2px 12px ${bubbleColors.shadow}`,
  },
});
