import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { navigationRef } from '@/core/navigation/reference';
import type { RootRoutes } from '@/core/navigation/routes';
import { reducer, store } from '@/core/store';

const Stack = createNativeStackNavigator<ParamListBase>();
const Blank = () => null;

const elsewhere: (keyof RootRoutes)[] = ['TabNavigator', 'FlightStack', 'FlightModal', 'HotelStack', 'HotelModal'];

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 24, right: 0, bottom: 48, left: 0 } };

interface Around {
  /** Further routes of the screen's own stack, drawn blank. */
  neighbours?: string[];
}

/**
 * Draws a screen as the app does: over the page "Below", with the store and the app's own navigation. Whatever it opens
 * is a blank page, whose name and params `openRoute` returns.
 */
export function renderScreen<Params = undefined>(
  Screen: (props: { route: { params: Params } }) => ReactNode,
  params?: Params,
  { neighbours = [] }: Around = {},
) {
  return render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={store}>
        <NavigationContainer
          ref={navigationRef}
          initialState={{ index: 1, routes: [{ name: 'Below' }, { name: 'Screen', params: params as object }] }}
        >
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Below" component={Blank} />
            <Stack.Screen name="Screen">
              {({ route }) => <Screen route={route as unknown as { params: Params }} />}
            </Stack.Screen>
            {[...elsewhere, ...neighbours].map((name) => (
              <Stack.Screen key={name} name={name} component={Blank} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </SafeAreaProvider>,
  );
}

/** Route in front: "Screen", "Below", or whatever was opened, with its params. */
export function openRoute() {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return { name: name as string | undefined, params };
}

/**
 * Presses the element with this test identifier; of several the one at `index`. Resolves once the effects of the press
 * have settled.
 */
export const press = (id: string, index = 0) =>
  act(async () => void fireEvent.press(screen.getAllByTestId(id)[index] ?? screen.getByTestId(id)));

export const type = (id: string, text: string) =>
  act(async () => void fireEvent.changeText(screen.getByTestId(id), text));

/** Sets the store to the state of a fresh start. */
export function resetStore() {
  store.replaceReducer((_, action) => reducer(undefined, action));
  store.replaceReducer(reducer);
  globalThis.platformCalls = [];
}
