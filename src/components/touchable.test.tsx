import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { Text } from './text';
import { Touchable } from './touchable';

const Value = (_: { label: string; value: string }) => null;

test('a screen reader is told what stands on a control that is called by its test identifier', () => {
  const content = [
    <View key="icon" />,
    <Text key="text">
      {3} {'gece'}
    </Text>,
    <Value key="value" label="Giriş" value="2 Ocak" />,
  ];
  render(<Touchable testID="stay">{content}</Touchable>);
  expect(screen.getByLabelText('stay')).toBe(screen.getByHintText('3 gece Giriş 2 Ocak'));

  screen.rerender(
    <Touchable testID="stay" accessibilityLabel="Konaklama">
      {content}
    </Touchable>,
  );
  expect(screen.getByLabelText('Konaklama').props.accessibilityHint).toBeUndefined();
});

test('a word that the server sent as a flag disables as a boolean, the only kind that Android takes', () => {
  render(<Touchable testID="insurance" disabled={'zorunlu' as never} />);
  expect(screen.getByTestId('insurance').props.accessibilityState.disabled).toBe(true);
});
