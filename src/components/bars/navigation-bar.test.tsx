import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { openRoute, press, renderScreen } from '@/testing/render-screen';

import { Header } from './header';
import { ModalHeader } from './modal-header';
import { NavigationBar } from './navigation-bar';

const show = (bar: ReactElement) => renderScreen(() => bar, undefined, { neighbours: ['Photos'] });
const route = () => openRoute().name;

test('the back button tells before and after, and a hasty second press goes no further', () => {
  const heard: unknown[] = [];
  show(
    <NavigationBar
      testID="list"
      onBackPress={() => heard.push(`before ${route()}`)}
      onBackPressAfter={() => heard.push(`after ${route()}`)}
    />,
  );
  const button = screen.getByTestId('list-back-button');
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(heard).toEqual(['before Screen', 'after Below']);
  expect(route()).toBe('Below');
});

test('a replaced back press stands alone', async () => {
  const [replace, before] = [jest.fn(), jest.fn()];
  show(<NavigationBar testID="list" onBackPressReplace={replace} onBackPress={before} />);
  await press('list-back-button');
  expect(replace).toHaveBeenCalledTimes(1);
  expect(before).not.toHaveBeenCalled();
  expect(route()).toBe('Screen');
});

const letters = 'abcdefghijklmnopqrstuvwxyzabcdefghi';

test.each([
  [<NavigationBar key="" title={letters.slice(0, 25)} />, letters.slice(0, 25)],
  [<NavigationBar key="" title={letters.slice(0, 26)} count={0} />, `${letters.slice(0, 25)}... (0)`],
  [<Header key="" text={letters.slice(0, 34)} />, letters.slice(0, 34)],
  [<ModalHeader key="" text={letters} />, `${letters.slice(0, 34)}...`],
])('titles are cut by their number of characters (%#)', (bar, title) => {
  show(bar);
  expect(screen.getByText(title)).toBeOnTheScreen();
});

test('a header goes back, or to the route it is given', async () => {
  show(<Header testID="photos" screen="Photos" />);
  await press('photos-back-button');
  expect(route()).toBe('Photos');
  screen.unmount();

  show(<ModalHeader />);
  await press('modal-header-close-button');
  expect(route()).toBe('Below');
});
