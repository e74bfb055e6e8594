import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { PopoverComp } from '@/components/dialogs/popover-comp';
import { Text } from '@/components/text';

export interface HintProps {
  /** Shown by a press; without it nothing can be pressed. */
  explanation?: string | ReactElement;
  /** Background of the explanation. */
  backgroundColor?: string;
  opacity?: number;
  testID?: string;
}

interface Props extends HintProps {
  style?: StyleProp<ViewStyle>;
  children: ReactElement;
}

/** Part of a card that shows an explanation when pressed. */
export function Hint({ explanation, style, testID, children, ...bubble }: Props) {
  if (!explanation) {
    return (
      <View testID={testID} style={style}>
        {children}
      </View>
    );
  }
  return (
    <PopoverComp
      {...bubble}
      testID={testID}
      style={style}
      froms={children}
      content={
        typeof explanation === 'string' ? (
          <Text look="caption" color={colors.white} style={styles.text}>
            {explanation}
          </Text>
        ) : (
          explanation
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  text: { minWidth: 250, maxWidth: 300, paddingVertical: 10, paddingHorizontal: 14 },
});
