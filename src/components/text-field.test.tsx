import { fireEvent, render, screen } from '@testing-library/react-native';

import { colors } from './colors';
import { TextField, TextFieldBox, type TextFieldProps } from './text-field';

test.each([
  [false, colors.selected],
  [true, colors.error],
])('the frame of the field that is typed in is blue, but one with an error (%s) stays red', (isWrong, whileTyping) => {
  const borderColor = isWrong ? colors.error : colors.line;
  render(
    <TextFieldBox testID="frame" isWrong={isWrong} style={{ borderColor }}>
      <TextField testID="field" />
    </TextFieldBox>,
  );
  fireEvent(screen.getByTestId('field'), 'focus');
  expect(screen.getByTestId('frame')).toHaveStyle({ borderColor: whileTyping });
  fireEvent(screen.getByTestId('field'), 'blur');
  expect(screen.getByTestId('frame')).toHaveStyle({ borderColor });
});

test.each<[string, TextFieldProps['keyboardType'], string, string]>([
  ['the digits of Arabic and Persian phones become 0 to 9', 'number-pad', '٠٥٣٢ ۱۹', '0532 19'],
  [
    'an e-mail address loses the blank that keyboards put behind it, and the dot of its capital i',
    'email-address',
    'ELİF.i\u0307nan@Example.com ',
    'ELiF.inan@Example.com',
  ],
])('%s', (_, keyboardType, typed, text) => {
  const onChangeText = jest.fn();
  render(<TextField testID="field" keyboardType={keyboardType} onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByTestId('field'), typed);
  expect(onChangeText).toHaveBeenCalledWith(text);
});
