/*
 * Draws a bar of three columns: a back button, the progress of the booking and a close button.
 * `currentStep` drives the whole middle column: it colours the bubbles, chooses the spoken label
 * and places the filled half of the track. Each button exists only if its handler is given, but
 * its column keeps its width, so the progress stays centred.
 */
import { StyleSheet, View } from 'react-native';

import { CloseCross } from '@/components/close-button';
import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

/**
 * Ids must run from 1 without gaps and in this order, because the spoken label finds its title at
 * `currentStep - 1`. Another step would also need a new width and position for the filled part of
 * the track, which assume two.
 */
const steps = [
  { id: 1, title: 'Kişi Bilgileri & Ödeme' },
  { id: 2, title: 'Rezervasyon Onayı' },
] as const;

interface ProgressHeaderProps {
  /**
   * Taken from `steps`, so it is 1 | 2; this is what makes the non-null lookup of the title hold.
   */
  currentStep: (typeof steps)[number]['id'];
  onBackPress?: () => void;
  onClosePress?: () => void;
}

/** Steps of a flight booking, with the current one. */
export function ProgressHeader({ currentStep, onBackPress, onClosePress }: ProgressHeaderProps) {
  // The middle column is a single accessible element. A screen reader gets one sentence, at step 1
  // "2 adımdan 1. Kişi Bilgileri & Ödeme", instead of loose numbers and titles.
  return (
    <View style={styles.bar}>
      <View style={styles.side}>
        {onBackPress && (
          <Touchable
            testID="flight-payment-back-button"
            accessibilityHint="Geri"
            onPress={onBackPress}
            style={styles.button}
          >
            <Drawing name="arrow-left" width={20} height={20} />
          </Touchable>
        )}
      </View>
      <View
        testID="flight-payment-progress"
        accessible
        accessibilityLabel={`${steps.length} adımdan ${currentStep}. ${steps[currentStep - 1]!.title}`}
        style={styles.middle}
      >
        <View style={styles.steps}>
          {steps.map(({ id, title }) => {
            // Steps already passed stay coloured: at step 2 both bubbles are filled, at step 1
            // only the first.
            const isReached = id <= currentStep;
            return (
              <View key={id} style={styles.step}>
                <View style={[styles.bubble, isReached && styles.reached]}>
                  <Text look="label" color={isReached ? colors.white : colors.hint}>
                    {id}
                  </Text>
                </View>
                <Text
                  fontFamily="medium"
                  fontSize={11}
                  color={isReached ? colors.step : colors.hint}
                  style={styles.title}
                >
                  {title}
                </Text>
              </View>
            );
          })}
        </View>
        <View style={styles.track}>
          <View style={[styles.run, currentStep > 1 && styles.atEnd]} />
        </View>
      </View>
      <View style={styles.side}>
        {onClosePress && (
          <CloseCross testID="flight-success-close-button" onPress={onClosePress} style={styles.button} />
        )}
      </View>
    </View>
  );
}

/**
 * `side` is as wide as `button`, so a button fills its column exactly. `run` covers 50% of the
 * track, one step of two; `atEnd` moves it to the right half for step 2. A `bubble` is a circle
 * because its radius is half its size.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingHorizontal: 8 },
  side: { width: 44 },
  button: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  middle: { flex: 1, gap: 8 },
  steps: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: 4 },
  bubble: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 12,
    backgroundColor: colors.pale,
  },
  reached: { borderColor: colors.step, backgroundColor: colors.step },
  title: { textAlign: 'center' },
  track: { height: 3, borderRadius: 2, backgroundColor: colors.track },
  run: { width: '50%', height: 3, borderRadius: 2, backgroundColor: colors.step },
  atEnd: { alignSelf: 'flex-end' },
});
