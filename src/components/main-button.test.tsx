import { fireEvent, render, screen } from '@testing-library/react-native';

import { MainButton, MainButtonNew } from './main-button';

test.each([
  ['MainButton', MainButton],
  ['MainButtonNew', MainButtonNew],
])('%s takes no press while loading', (_, Button) => {
  const onPress = jest.fn();
  const button = (loading: boolean) => <Button label="Devam Et" onPress={onPress} loading={loading} testID="go" />;
  render(button(false));
  fireEvent.press(screen.getByTestId('go'));
  screen.rerender(button(true));
  fireEvent.press(screen.getByTestId('go'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Devam Et')).toBeNull();
  expect(screen.getByTestId('go')).toBeBusy();
});
