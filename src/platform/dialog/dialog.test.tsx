import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { DialogHost, showDialog } from './index.web';

const pressBack = () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose());

test('dialogs wait for the host and then for each other', () => {
  showDialog('Uyarı', 'Önce bu');
  showDialog('Uyarı', 'Sonra bu');
  render(<DialogHost />);

  expect(screen.getByText('Önce bu')).toBeTruthy();
  expect(screen.queryByText('Sonra bu')).toBeNull();
  fireEvent.press(screen.getByText('Tamam'));
  expect(screen.getByText('Sonra bu')).toBeTruthy();
  fireEvent.press(screen.getByTestId('dialog-button-0'));
  expect(screen.queryByTestId('dialog')).toBeNull();
});

test('a button may ask the next question, and the way back is the cancel button', () => {
  const cancel = jest.fn();
  const settings = jest.fn(() => showDialog('Emin misiniz?', ''));
  render(<DialogHost />);
  const ask = () =>
    act(() =>
      showDialog('Konum', 'İzin gerekli', [
        { text: 'Ayarlar', onPress: settings },
        { text: 'Vazgeç', style: 'cancel', onPress: cancel },
      ]),
    );

  ask();
  pressBack();
  expect(cancel).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('dialog')).toBeNull();

  ask();
  fireEvent.press(screen.getByText('Ayarlar'));
  expect(screen.getByText('Emin misiniz?')).toBeTruthy();
  expect(cancel).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Tamam'));
});

test('a choice without a cancel button has to be made', () => {
  render(<DialogHost />);
  act(() => showDialog('Seçiniz', '', [{ text: 'Bir' }, { text: 'İki' }]));
  pressBack();
  expect(screen.getByText('Seçiniz')).toBeTruthy();
  fireEvent.press(screen.getByText('Bir'));
  expect(screen.queryByTestId('dialog')).toBeNull();
});
