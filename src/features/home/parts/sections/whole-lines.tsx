import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';

/** Tag styles for HTML inside `WholeLines`. */
export const closeParagraphs = { p: { marginTop: 0, marginBottom: 0 } };

interface WholeLinesProps {
  lineHeight: number;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Cuts a text that is too long for its box between two lines, not through one. */
export function WholeLines({ lineHeight, style, children }: WholeLinesProps) {
  const [maxHeight, setMaxHeight] = useState<number>();
  const heights = useRef({ box: 0, text: 0 });

  function measure(part: 'box' | 'text', { nativeEvent }: LayoutChangeEvent) {
    heights.current[part] = nativeEvent.layout.height;
    const { box, text } = heights.current;
    // Measured sizes are rounded.
    if (box && text > box + 1) setMaxHeight(Math.floor((box + 1) / lineHeight) * lineHeight);
  }
  return (
    <View onLayout={(event) => measure('box', event)} style={[styles.box, style]}>
      <View style={[styles.box, { maxHeight }]}>
        <View onLayout={(event) => measure('text', event)}>{children}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
