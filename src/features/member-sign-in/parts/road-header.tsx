/*
 * Draws the top of a stepped flow: a title row with a close button and, under it, three numbered
 * marks joined by lines. The caller owns the step number. `RoadHeader` compares it with each entry
 * of `steps`, and `StepMark` turns the outcome into colours and a tick or a digit. No state is
 * kept here, so a new `step` is enough to redraw the progress.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';
import { FeaturesSvg } from '@/icons/features-svg';

interface RoadHeaderProps {
  title: string;
  /** From 1; the steps are only shown once the first one is reached. */
  step: number;
  onClose: () => void;
}

/**
 * The marks and the spoken total both come from this list, so the label "2 / 3" stays in line with
 * what is drawn.
 */
const steps = [1, 2, 3];

/** What the traveller is asked for, how far it is, and the way out. */
export function RoadHeader({ title, step, onClose }: RoadHeaderProps) {
  // At step 2, mark 1 is done, mark 2 is current and mark 3 is neither. `accessible` joins the
  // marks into one element, so a screen reader says "2 / 3" instead of reading single digits.
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Text role="heading" fontFamily="semibold" fontSize={16} style={styles.title}>
          {title}
        </Text>
        <Touchable
          testID="signinup-header-close-button"
          accessibilityHint="Kapat"
          hitSlop={12}
          onPress={onClose}
          style={styles.close}
        >
          <FeaturesSvg icon="close-modal" width={24} height={24} color={colors.ink} />
        </Touchable>
      </View>
      {step > 0 && (
        <View accessible accessibilityLabel={`${step} / ${steps.length}`} style={styles.steps}>
          {steps.map((each) => (
            <StepMark key={each} number={each} isDone={each < step} isCurrent={each === step} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The line belongs to the mark on its right, so mark 1 has none. The fragment makes line and mark
 * direct children of the row, which lays them out side by side.
 */
function StepMark({ number, isDone, isCurrent }: { number: number; isDone: boolean; isCurrent: boolean }) {
  const isReached = isDone || isCurrent;
  return (
    <>
      {number > 1 && <View style={[styles.line, isReached && styles.reachedLine]} />}
      <View
        testID={`signinup-step-${number}`}
        style={[styles.mark, isReached && styles.reached, isCurrent && styles.current]}
      >
        {isDone ? (
          <Drawing name="check" width={14} color={colors.chosen} />
        ) : (
          <Text fontFamily="semibold" fontSize={13} color={isCurrent ? colors.white : colors.hint}>
            {number}
          </Text>
        )}
      </View>
    </>
  );
}

/**
 * The left padding of 56 balances the right side, where the 24 wide icon, its padding of 8 on both
 * sides and the row's 16 also make 56; this keeps the title centred.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: colors.white, borderBottomWidth: 1, borderBottomColor: colors.separator },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingLeft: 56, paddingRight: 16 },
  title: { flex: 1, paddingVertical: 8, lineHeight: 21, textAlign: 'center' },
  close: { padding: 8 },
  steps: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingBottom: 14 },
  line: { width: 40, height: 2, backgroundColor: colors.line },
  reachedLine: { backgroundColor: colors.chosen },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderWidth: 2,
    borderColor: colors.line,
    borderRadius: 14,
  },
  reached: { borderColor: colors.chosen },
  current: { backgroundColor: colors.chosen },
});
