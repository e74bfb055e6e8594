import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable } from 'react-native';

import { flagOf } from './country-flag';
import { CustomPhoneInput2 } from './custom-phone-input';

test('tells the calling code at the start and at each choice, and lifts the Turkish limit abroad', async () => {
  const onNumber = jest.fn();
  const onRoot = jest.fn();
  render(
    <CustomPhoneInput2 value="" onChangeFormattedText={onNumber} setSelectedCountryPrefix={onRoot} testID="phone" />,
  );
  expect(onRoot.mock.calls).toEqual([['+90']]);

  fireEvent.changeText(screen.getByTestId('phone'), '0015112345678');
  expect(onNumber).not.toHaveBeenCalled();

  fireEvent.press(screen.getByTestId('phone-country-button'));
  await screen.findByText(/Türkiye/);
  fireEvent.changeText(screen.getByTestId('phone-countries-search-input'), 'ispanya');
  expect(screen.queryByText(/Türkiye/)).toBeNull();
  fireEvent.press(screen.getByText(/İspanya/));
  expect(onRoot).toHaveBeenLastCalledWith('+34');
  expect(screen.queryByTestId('phone-countries')).toBeNull();

  fireEvent.changeText(screen.getByTestId('phone'), '0015112345678');
  expect(onNumber).toHaveBeenCalledWith('0015112345678');
});

test.each([
  ['+4915550000576', '+49', '15550000576'],
  ['+905321234567', '+90', '5321234567'],
  ['+13401234567', '+1340', '1234567'],
])('takes %s apart', async (phone, root, national) => {
  const onNumber = jest.fn();
  const onRoot = jest.fn();
  render(<CustomPhoneInput2 value={phone} onChangeFormattedText={onNumber} setSelectedCountryPrefix={onRoot} />);
  await screen.findByLabelText(`Ülke kodu ${root}`);
  await waitFor(() => expect(onNumber.mock.calls).toEqual([[national]]));
  expect(onRoot).toHaveBeenLastCalledWith(root);
});

test('shown again, a number keeps its calling code', async () => {
  const onNumber = jest.fn();
  const onRoot = jest.fn();
  render(
    <CustomPhoneInput2
      value="15112345678"
      onChangeFormattedText={onNumber}
      setSelectedCountryPrefix={onRoot}
      selectedCountryPrefix="+44"
      testID="phone"
    />,
  );
  expect(onRoot.mock.calls).toEqual([['+44']]);
  await screen.findByText(flagOf('GB'));
  fireEvent.changeText(screen.getByTestId('phone'), '151123456789');
  expect(onNumber).toHaveBeenCalledWith('151123456789');
});

test('an emptied form brings the field back to Turkey', async () => {
  function Field() {
    const [root, setRoot] = useState('+90');
    return (
      <>
        <CustomPhoneInput2
          onChangeFormattedText={() => {}}
          setSelectedCountryPrefix={setRoot}
          selectedCountryPrefix={root}
          testID="phone"
        />
        <Pressable testID="reset" onPress={() => setRoot('+90')} />
      </>
    );
  }
  render(<Field />);
  fireEvent.press(screen.getByTestId('phone-country-button'));
  fireEvent.press(await screen.findByText(/Almanya/));
  expect(screen.getByText(flagOf('DE'))).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('reset'));
  expect(screen.getByLabelText('Ülke kodu +90')).toBeOnTheScreen();
  expect(screen.queryByText(flagOf('DE'))).toBeNull();
});
