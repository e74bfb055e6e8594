import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AccessibilityInfo, Modal, Platform, View } from 'react-native';

import { Text } from '@/components/text';
import { navigate, navigationRef } from '@/core/navigation/reference';
import { renderScreen } from '@/testing/render-screen';

import { ModalWindow } from './modal-window';
import { SecondTapCatcher } from './second-tap';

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

test.each([
  ['a window', false],
  ['a sheet, which has slid out by then,', true],
])('touches are taken for a moment when %s opens or closes over another window', (_, hasSlidOut) => {
  jest.useFakeTimers();
  const app = (isOpen: boolean) => (
    <View>
      <ModalWindow label="Doğrulama" />
      {isOpen && <ModalWindow label="Yaş" hasSlidOut={hasSlidOut} />}
      <SecondTapCatcher />
    </View>
  );
  const catchers = () => screen.queryAllByTestId('second-tap-catcher').length;
  const pass = () => act(() => jest.advanceTimersByTime(300));
  render(app(false));
  pass();
  screen.rerender(app(true));
  expect(catchers()).toBe(1);
  pass();
  expect(catchers()).toBe(0);
  screen.rerender(app(false));
  expect(catchers()).toBe(hasSlidOut ? 0 : 2);
  pass();
  expect(catchers()).toBe(0);
  jest.useRealTimers();
});

describe('on an iPhone, which refuses a window while another one is open', () => {
  const opened = jest.fn();
  function Content() {
    useEffect(opened, []);
    return <Text>Kod</Text>;
  }

  beforeEach(() => {
    jest.replaceProperty(Platform, 'OS', 'ios');
    jest.useFakeTimers();
  });
  afterEach(() => {
    jest.restoreAllMocks();
    jest.useRealTimers();
  });

  test('a refused window is opened anew, until it begins to open', () => {
    render(
      <ModalWindow label="Doğrulama">
        <Content />
      </ModalWindow>,
    );
    act(() => jest.advanceTimersByTime(1000));
    act(() => jest.advanceTimersByTime(1000));
    expect(opened).toHaveBeenCalledTimes(3);
    act(() => screen.UNSAFE_getByType(Modal).props.onOrientationChange());
    act(() => jest.advanceTimersByTime(10_000));
    expect(opened).toHaveBeenCalledTimes(3);
  });

  test('a message needs no window', () => {
    render(
      <ModalWindow isMessage label="Uyarı">
        <Content />
      </ModalWindow>,
    );
    expect(screen.getByText('Kod')).toBeTruthy();
    expect(screen.UNSAFE_queryByType(Modal)).toBeNull();
  });
});
