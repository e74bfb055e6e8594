import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorText } from '@/components/error-text';
import { CustomCheckBox } from '@/components/fields/custom-check-box';
import { useHotelTheme } from '@/components/hotel-look';
import { wordsIn } from '@/components/touchable';

import { LegalText } from './legal-text';

interface ConsentBoxProps {
  isChecked: boolean;
  onValueChange: (isChecked: boolean) => void;
  shape?: 'circle' | 'square';
  /** Colour of the tick, where it isn't the theme's. */
  fillColor?: string;
  /** Error below the box. */
  error?: string;
  /** Keeps a line free for the error, so that nothing moves when one comes. */
  hasErrorLine?: boolean;
  testID: string;
  textTestID?: string;
  /** Whether a press on the text ticks the box. */
  wordsTick?: boolean;
  /** Text of the consent, with a `LegalLink` to each document. */
  children: ReactNode;
}

/** Check box with a text whose links open their page. */
export function ConsentBox({
  isChecked,
  onValueChange,
  shape = 'square',
  fillColor,
  error,
  hasErrorLine = false,
  testID,
  textTestID,
  wordsTick = true,
  children,
}: ConsentBoxProps) {
  const { checkDefColor } = useHotelTheme();
  return (
    <View>
      <View style={styles.row}>
        <CustomCheckBox
          testID={testID}
          accessibilityLabel={wordsIn(children, '')}
          isChecked={isChecked}
          onValueChange={onValueChange}
          shape={shape}
          fillColor={fillColor ?? checkDefColor}
        />
        <LegalText
          testID={textTestID}
          onPress={wordsTick ? () => onValueChange(!isChecked) : undefined}
          style={styles.words}
        >
          {children}
        </LegalText>
      </View>
      <View style={hasErrorLine && styles.errorLine}>
        <ErrorText>{error}</ErrorText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  words: { flex: 1 },
  errorLine: { minHeight: 22 },
});
