/*
 * Mounts the loader with nothing loading, then turns it on through the store, which shows that the
 * keyboard closes with the overlay's appearance and not with the mounting of its parent.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store';
import { hideLoader, showLoader } from '@/core/store/loader';

import { LoaderContent } from './loader-content';

test('the overlay closes the keyboard, which it could not stop', () => {
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  render(
    <Provider store={store}>
      <LoaderContent />
    </Provider>,
  );
  expect(closeKeyboard).not.toHaveBeenCalled();
  act(() => void store.dispatch(showLoader()));
  expect(screen.getByTestId('loader-overlay')).toBeTruthy();
  expect(closeKeyboard).toHaveBeenCalledTimes(1);
  // Unmounts the overlay, whose cleanup clears its 200 ms timer.
  act(() => void store.dispatch(hideLoader()));
});
