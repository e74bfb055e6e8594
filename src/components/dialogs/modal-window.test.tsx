import { act, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { Text } from '@/components/text';
import { navigate, navigationRef } from '@/core/navigation/reference';
import { renderScreen } from '@/testing/render-screen';

import { ModalWindow } from './modal-window';

test('a page that opens over the screen hides its window until the traveller is back, who hears its name', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  renderScreen(() => (
    <ModalWindow label="Doğrulama">
      <Text>Kod</Text>
    </ModalWindow>
  ));
  expect(screen.getByText('Kod')).toBeTruthy();
  await act(async () => navigate('HotelStack'));
  expect(screen.queryByText('Kod')).toBeNull();
  await act(async () => navigationRef.goBack());
  expect(screen.getByText('Kod')).toBeTruthy();
  expect(say.mock.calls).toEqual([['Doğrulama'], ['Doğrulama']]);
});
