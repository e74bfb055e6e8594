import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { ErrorText } from '@/components/error-text';
import { Text } from '@/components/text';
import { TextFieldBox } from '@/components/text-field';
import { Touchable, type TouchableProps } from '@/components/touchable';

export interface FieldFrameProps extends Omit<TouchableProps, 'children' | 'style' | 'testID'> {
  testID?: string;
  icon?: ReactNode;
  /** A small line above the content, inside the border. */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  children: ReactNode;
  /** Stands after the content. */
  end?: ReactNode;
  error?: boolean;
  errorColor?: string;
  errorText?: string;
  errorStyle?: StyleProp<TextStyle>;
  /** Style of the bordered row; wins over the red border. */
  style?: StyleProp<ViewStyle>;
}

/** The bordered box of every form field, with its error line. Given `onPress`, the whole box is pressed. */
export function FieldFrame({
  icon,
  title,
  titleStyle,
  children,
  end,
  error,
  errorColor = colors.error,
  errorText,
  errorStyle,
  style,
  onPress,
  testID = 'field',
  ...press
}: FieldFrameProps) {
  const rowStyle = [styles.row, error && { borderColor: errorColor }, style];
  const content = (
    <>
      {icon && <View style={styles.icon}>{icon}</View>}
      <View style={styles.content}>
        {!!title && (
          <Text aria-hidden={Boolean(onPress)} numberOfLines={1} fontFamily="bold" fontSize={11} style={titleStyle}>
            {title}
          </Text>
        )}
        {children}
      </View>
      {end}
    </>
  );
  return (
    <View>
      {onPress ? (
        <Touchable {...press} testID={testID} onPress={onPress} style={rowStyle}>
          {content}
        </Touchable>
      ) : (
        <TextFieldBox isWrong={error} style={rowStyle}>
          {content}
        </TextFieldBox>
      )}
      <ErrorText role={error ? 'alert' : undefined} style={[styles.error, errorStyle]}>
        {errorText}
      </ErrorText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    marginVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: 6,
  },
  icon: { marginRight: 10 },
  content: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  error: { marginTop: 0, marginLeft: 0, marginBottom: 8 },
});
