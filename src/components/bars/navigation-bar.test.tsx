import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Header } from './header';
import { ModalHeader } from './modal-header';
import { NavigationBar } from './navigation-bar';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();
const route = () => navigation.getCurrentRoute()?.name;
const Page = () => null;

/** Draws the bar on the third of three open screens. */
function openUnder(bar: ReactElement) {
  const routes = ['First', 'Second', 'Third'].map((name) => ({ name }));
  render(
    <SafeAreaProvider initialMetrics={{ frame: zeroFrame, insets: zeroInsets }}>
      <NavigationContainer ref={navigation} initialState={{ index: 2, routes }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="First" component={Page} />
          <Stack.Screen name="Second" component={Page} />
          <Stack.Screen name="Third">{() => bar}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
}
const zeroFrame = { x: 0, y: 0, width: 390, height: 800 };
const zeroInsets = { top: 0, right: 0, bottom: 0, left: 0 };

const press = (id: string) => fireEvent.press(screen.getByTestId(id));

test('the back button tells before and after, and a hasty second press goes no further', () => {
  const heard: unknown[] = [];
  openUnder(
    <NavigationBar
      testID="list"
      onBackPress={() => heard.push(`before ${route()}`)}
      onBackPressAfter={() => heard.push(`after ${route()}`)}
    />,
  );
  act(() => {
    press('list-back-button');
    press('list-back-button');
  });
  expect(heard).toEqual(['before Third', 'after Second']);
  expect(route()).toBe('Second');
});

test('a replaced back press stands alone', () => {
  const [replace, before] = [jest.fn(), jest.fn()];
  openUnder(<NavigationBar testID="list" onBackPressReplace={replace} onBackPress={before} />);
  press('list-back-button');
  expect(replace).toHaveBeenCalledTimes(1);
  expect(before).not.toHaveBeenCalled();
  expect(route()).toBe('Third');
});

const letters = 'abcdefghijklmnopqrstuvwxyzabcdefghi';

test.each([
  [<NavigationBar key="" title={letters.slice(0, 25)} />, letters.slice(0, 25)],
  [<NavigationBar key="" title={letters.slice(0, 26)} count={0} />, `${letters.slice(0, 25)}... (0)`],
  [<Header key="" text={letters.slice(0, 34)} />, letters.slice(0, 34)],
  [<ModalHeader key="" text={letters} />, `${letters.slice(0, 34)}...`],
])('titles are cut by their number of characters (%#)', (bar, title) => {
  openUnder(bar);
  expect(screen.getByText(title)).toBeOnTheScreen();
});

test('a header goes back, or to the route it is given', () => {
  openUnder(<Header testID="photos" screen="First" />);
  press('photos-back-button');
  expect(route()).toBe('First');
  screen.unmount();

  openUnder(<ModalHeader />);
  press('modal-header-close-button');
  expect(route()).toBe('Second');
});
