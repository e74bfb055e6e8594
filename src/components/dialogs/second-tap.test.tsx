import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform, View } from 'react-native';

import { catchSecondTap, SecondTapCatcher, swipeWatch } from './second-tap';

test.each([
  ['ios', 0],
  ['android', 1],
] as const)('after a cancelled touch, %s has %s catchers over the page, and after the next touch one', (os, raised) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.useFakeTimers();
  const app = (page: string) => (
    <View testID="app" {...swipeWatch}>
      <SecondTapCatcher key={page} />
    </View>
  );
  const catchers = () => screen.queryAllByTestId('second-tap-catcher').length;
  const pass = () => act(() => jest.advanceTimersByTime(300));
  render(app('hotel'));
  pass();
  fireEvent(screen.getByTestId('app'), 'touchCancel');
  act(catchSecondTap);
  expect(catchers()).toBe(raised);
  pass();
  screen.rerender(app('list'));
  expect(catchers()).toBe(raised);
  pass();
  fireEvent(screen.getByTestId('app'), 'touchStart');
  act(catchSecondTap);
  expect(catchers()).toBe(1);
});
