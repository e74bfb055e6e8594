import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { SidewaysScrollProps } from './sideways-scroll';

/** Keeps a swipe past the start from taking the browser back a page. */
export function SidewaysScroll({ style, onScroll, ...rest }: SidewaysScrollProps) {
  const [isAtStart, setIsAtStart] = useState(true);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      {...rest}
      onScroll={(event) => {
        setIsAtStart(event.nativeEvent.contentOffset.x <= 0);
        onScroll?.(event);
      }}
      style={[styles.contained, isAtStart && styles.onwards, style]}
    />
  );
}

// The toolkit's types lack styles that only browsers have.
const styles = StyleSheet.create({
  contained: { overscrollBehaviorX: 'contain' } as object,
  onwards: { touchAction: 'pan-right pan-y' } as object,
});
