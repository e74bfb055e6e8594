import { fireEvent, render, screen } from '@testing-library/react-native';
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
  expect(onNumber).toHaveBeenCalledWith('0015112345678', '+34');
});

/** Holds what the field reports, as a form does. */
function Field({ report = (_: string) => {} }) {
  const [text, setText] = useState('');
  const [root, setRoot] = useState('+90');
  report(`${root} ${text}`);
  return (
    <CustomPhoneInput2
      value={text}
      onChangeFormattedText={setText}
      setSelectedCountryPrefix={setRoot}
      selectedCountryPrefix={root}
      testID="phone"
    />
  );
}

async function pick(country: RegExp) {
  fireEvent.press(screen.getByTestId('phone-country-button'));
  fireEvent.press(await screen.findByText(country));
}

test('a number that comes with its code sets the country in the same event; only the flag follows', async () => {
  const report = jest.fn();
  render(<Field report={report} />);
  fireEvent.changeText(screen.getByTestId('phone'), '+4915550000576');
  expect(new Set(report.mock.calls.flat())).toEqual(new Set(['+90 ', '+49 15550000576']));
  expect(screen.getByLabelText('Ülke kodu +49')).toBeOnTheScreen();
  await screen.findByText(flagOf('DE'));
});

test('a number whose end was refused is given up with another country, others stay', async () => {
  render(<Field />);
  const field = screen.getByTestId('phone');
  fireEvent.changeText(field, '1511234567');
  await pick(/Almanya/);
  expect(field).toHaveProp('value', '1511234567');
  await pick(/Türkiye/);
  fireEvent.changeText(field, '15112345678');
  expect(field).toHaveProp('value', '1511234567');
  fireEvent.changeText(field, '1511234567 ');
  await pick(/Türkiye/);
  expect(field).toHaveProp('value', '1511234567');
  await pick(/Almanya/);
  expect(field).toHaveProp('value', '');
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
  expect(onNumber).toHaveBeenCalledWith('151123456789', '+44');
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
