/*
 * Sets the platform to iOS and a store address in the configuration, raises a forced update, and
 * follows a press on the button to the link that is opened.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { store } from '@/core/store';
import { setConfig } from '@/core/store/config';
import { showVersionAlert } from '@/core/store/version-alert';
import { links } from '@/platform/links';
import { renderScreen } from '@/testing/render-screen';

import { VersionAlertModal } from './version-alert-modal';

test('an iPhone is led to its own store alone', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const openAddress = jest.spyOn(links, 'openAddress').mockResolvedValue();
  store.dispatch(setConfig({ ...store.getState().config, appDownloadIOS: 'https://apps.example/1' }));
  store.dispatch(showVersionAlert({ type: 'force', message: 'Yenilendi' }));
  renderScreen(VersionAlertModal);
  // `getByText` throws on more than one match, so this also proves that a single store button is
  // drawn.
  fireEvent.press(screen.getByText('Güncelle'));
  // Compares the whole list of calls: a second address would fail it too.
  expect(openAddress.mock.calls).toEqual([['https://apps.example/1']]);
});
