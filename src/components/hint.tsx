import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { PopoverComp } from './popover-comp';
import { Text } from './text';

interface HintProps {
  /** What a press explains; without it nothing can be pressed. */
  content?: string | ReactElement;
  backgroundColor?: string;
  opacity?: number;
  testID: string;
  children: ReactElement;
}

export function Hint({ content, testID, children, ...popover }: HintProps) {
  if (!content) {
    return (
      <View testID={testID} accessibilityLabel={testID}>
        {children}
      </View>
    );
  }
  return (
    <PopoverComp
      {...popover}
      testID={testID}
      froms={children}
      content={
        typeof content === 'string' ? (
          <Text fontSize={12} color="#fff" style={styles.text}>
            {content}
          </Text>
        ) : (
          content
        )
      }
    />
  );
}

const styles = StyleSheet.create({ text: { maxWidth: 300, paddingVertical: 10, paddingHorizontal: 14 } });
