/*
 * Shows the title, the close cross and the progress of the sign-up screens. The step comes in from
 * the screen, which takes it from the shared sign-up, and is compared with each entry of `steps`;
 * `StepMark` then picks the look of one mark. The component holds no state and reports a press on
 * the cross through `onClose`.
 */
import { StyleSheet, View } from 'react-native';

import { CloseCross } from '@/components/close-button';
import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Drawing } from '@/icons/drawing';

interface SignUpHeaderProps {
  title: string;
  /** Current step, from 1; with 0 no steps are shown. */
  step: number;
  onClose: () => void;
}

/**
 * Adding a number here adds a mark and also raises the total in the accessibility label.
 */
const steps = [1, 2, 3];

export function SignUpHeader({ title, step, onClose }: SignUpHeaderProps) {
  // With step 0 the whole row is left out, and the header is just the title row. A step of 3 ticks
  // marks 1 and 2 and fills mark 3.
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Text role="heading" look="heading" style={styles.title}>
          {title}
        </Text>
        <CloseCross testID="signinup-header-close-button" size={24} onPress={onClose} style={styles.close} />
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

function StepMark({ number, isDone, isCurrent }: { number: number; isDone: boolean; isCurrent: boolean }) {
  // A reached mark gets a coloured border, and so does the line leading to it; the fill is for the
  // current one alone. At step 2 the line from 1 to 2 is coloured and the line from 2 to 3 stays
  // plain.
  const isReached = isDone || isCurrent;
  return (
    <>
      {number > 1 && <View style={[styles.line, isReached && styles.reachedLine]} />}
      <View
        testID={`signinup-step-${number}`}
        style={[styles.mark, isReached && styles.reached, isCurrent && styles.current]}
      >
        {isDone ? (
          <Drawing name="check" width={14} color={colors.selected} />
        ) : (
          <Text look="row" color={isCurrent ? colors.white : colors.hint}>
            {number}
          </Text>
        )}
      </View>
    </>
  );
}

/**
 * A radius of 14 is half of the 28 wide mark, which makes it a circle; change them together.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: colors.white, borderBottomWidth: 1, borderBottomColor: colors.separator },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingLeft: 56, paddingRight: 16 },
  title: { flex: 1, paddingVertical: 8, lineHeight: 21, textAlign: 'center' },
  close: { padding: 8 },
  steps: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingBottom: 14 },
  line: { width: 40, height: 2, backgroundColor: colors.line },
  reachedLine: { backgroundColor: colors.selected },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderWidth: 2,
    borderColor: colors.line,
    borderRadius: 14,
  },
  reached: { borderColor: colors.selected },
  current: { backgroundColor: colors.selected },
});
