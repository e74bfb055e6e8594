/*
 * Draws offer bars in a swiper, one bar to a page, with ten seconds as the interval between turns.
 * A bar has a text over a colour or picture, and a countdown and a button if its data asks for
 * them. The first bar gets its countdown at once; the others hold a spacer in its place until a
 * delayed, low-priority update swaps them all together.
 */
import { startTransition, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/components/colors';
import { Swiper } from '@/components/lists/swiper';
import { Picture } from '@/components/picture';
import { getSmallScreenSize } from '@/components/size-classes';
import { Text, type TextProps } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { BarCounter } from '@/core/records/start-up';

import { Countdown, CountdownSpacer } from './countdown';

const TURNS_EVERY_MS = 10_000;
/** Delay of the countdowns that are out of sight: at first the page has more urgent things to draw. */
const OTHERS_AFTER_MS = 500;

interface BarStripProps {
  bars: BarCounter[];
  /**
   * Receives the link just as the bar holds it, so a handler must accept `undefined`.
   */
  onButton: (link?: string) => void;
}

/** Offers for a short time, one at a time. */
export function BarStrip({ bars, onButton }: BarStripProps) {
  const { width } = useWindowDimensions();
  // One flag serves every page except page 0, which never waits for it.
  const [areOthersDue, setOthersDue] = useState(false);
  useEffect(() => {
    // As a transition, drawing the other countdowns can be interrupted by more urgent updates such
    // as a touch. Clearing the timer keeps it from firing after the strip is gone.
    const timer = setTimeout(() => startTransition(() => setOthersDue(true)), OTHERS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Swiper
      testID="home-bars"
      pageCount={bars.length}
      width={width}
      turnsEvery={TURNS_EVERY_MS}
      reach={bars.length}
      drawPage={(page) => {
        // An index with no bar behind it draws nothing.
        const bar = bars[page];
        return (
          bar && (
            <Bar
              bar={bar}
              hasCountdown={page === 0 || areOthersDue}
              onButton={() => onButton(bar.buttonLink)}
              testID={`home-bar-${page}`}
            />
          )
        );
      }}
    />
  );
}

/** Each weight is a font of its own: `fontWeight` on top of one would blur it. */
function faceOf(weight: string): TextProps['fontFamily'] {
  // '600' is read as a number and gives semibold. 'bold' is not a number and becomes 700, while
  // other words and an empty text become 400, the regular face.
  const value = Number(weight) || (weight === 'bold' ? 700 : 400);
  if (value >= 700) return 'bold';
  if (value >= 600) return 'semibold';
  return value >= 500 ? 'medium' : 'regular';
}

interface BarProps {
  bar: BarCounter;
  hasCountdown: boolean;
  onButton: () => void;
  testID: string;
}

function Bar({ bar, hasCountdown, onButton, testID }: BarProps) {
  // Both components take the same props, so they can stand in for each other. Swapping them mounts
  // a new `Countdown`, whose clock starts from the current time and not from when the strip was
  // first drawn.
  const Time = hasCountdown ? Countdown : CountdownSpacer;
  // The button's label takes the colour of the bar's text unless it has its own. `expiresAt` is
  // compared with `undefined` below, so a bar without an end shows neither countdown nor spacer.
  const { textColor, backgroundImage, buttonText, buttonTextColor = textColor, expiresAt } = bar;
  return (
    <View
      testID={testID}
      style={[styles.bar, { backgroundColor: backgroundImage ? colors.white : bar.backgroundColor }]}
    >
      {!!backgroundImage && <Picture source={backgroundImage} contentFit="cover" style={StyleSheet.absoluteFill} />}
      <Text
        numberOfLines={2}
        fontSize={bar.textSize ?? 13}
        color={textColor}
        fontFamily={faceOf(bar.textWeight)}
        style={styles.description}
      >
        {bar.description}
      </Text>
      <View style={styles.row}>
        {expiresAt !== undefined && <Time bar={bar} end={expiresAt} />}
        {!!buttonText && (
          <Touchable
            testID={`${testID}-button`}
            hitSlop={8}
            onPress={onButton}
            style={[styles.button, { backgroundColor: bar.buttonBgColor }]}
          >
            <Text fontFamily="semibold" fontSize={bar.buttonTextSize} color={buttonTextColor} style={styles.label}>
              {buttonText}
            </Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The sizes that depend on the screen are worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, paddingVertical: 10, paddingHorizontal: 16 },
  description: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: getSmallScreenSize(20, 10) },
  // A long label takes two lines beside the time.
  button: { flexShrink: 1, paddingVertical: 8, paddingHorizontal: getSmallScreenSize(14, 8), borderRadius: 8 },
  label: { textAlign: 'center' },
});
