import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { Text } from '@/components/text';
import { navigationRef } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { setSplashVisible } from '@/core/store/app-navigation';

import { createStack } from './create-stack';

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };

test('a screen that fails while drawing leaves a way back to the one below', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const Navigator = createStack<{ List: undefined; Page: { hotel: { name: string } | null } }>({
    List: () => <Text>Liste</Text>,
    Page: ({ route }) => <Text>{route.params.hotel!.name}</Text>,
  });
  const routes = [{ name: 'List' }, { name: 'Page', params: { hotel: null } }];
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <NavigationContainer ref={navigationRef} initialState={{ index: 1, routes }}>
        <Navigator />
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  expect(screen.getByText('Beklenmedik bir hata oluştu.')).toBeTruthy();
  await act(async () => void fireEvent.press(screen.getByTestId('broken-back-button')));
  expect(screen.getByText('Liste')).toBeTruthy();
  expect(navigationRef.getCurrentRoute()?.name).toBe('List');
});

test('a screen that rests fetches those that its row names, one that is left does not', async () => {
  jest.useFakeTimers();
  const [near, far] = [jest.fn(async () => {}), jest.fn(async () => {})];
  const Search = () => <Text>Ara</Text>;
  const Near = Object.assign(() => <Text>Sırala</Text>, { preload: near });
  const Far = Object.assign(() => <Text>Harita</Text>, { preload: far });
  const Navigator = createStack<{ SearchScreen: undefined; SortScreen: undefined; MapScreen: undefined }>({
    SearchScreen: { screen: Search, next: ['SortScreen'] },
    SortScreen: { screen: Near, next: ['MapScreen'] },
    MapScreen: Far,
  });
  store.dispatch(setSplashVisible(false));
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={metrics}>
        <NavigationContainer ref={navigationRef}>
          <Navigator />
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>,
  );
  expect(near).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(near).toHaveBeenCalledTimes(1);
  act(() => navigationRef.dispatch(StackActions.push('SortScreen')));
  act(() => navigationRef.goBack());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(far).not.toHaveBeenCalled();
  jest.useRealTimers();
});
