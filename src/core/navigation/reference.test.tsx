import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type NavigationState, type PartialState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { backToOpener, navigate, navigationRef, openInTabs } from './reference';

const Root = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Inner = createNativeStackNavigator();

const Page = () => null;

function AccountStack() {
  return (
    <Inner.Navigator screenListeners={backToOpener}>
      <Inner.Screen name="AccountMain" component={Page} />
      <Inner.Screen name="SignInUp" component={Page} />
      <Inner.Screen name="AboutUs" component={Page} />
    </Inner.Navigator>
  );
}

function HotelStack() {
  return (
    <Inner.Navigator>
      <Inner.Screen name="HotelListScreen" component={Page} />
      <Inner.Screen name="HotelDetailScreen" component={Page} />
    </Inner.Navigator>
  );
}

function TabNavigator() {
  return (
    <Tabs.Navigator initialRouteName="Home">
      <Tabs.Screen name="Home" component={Page} />
      <Tabs.Screen name="AccountStack" component={AccountStack} />
    </Tabs.Navigator>
  );
}

/** "TabNavigator>AccountStack>AccountMain,SignInUp": the routes of each level, going on in the focused one. */
function trail(state: NavigationState | PartialState<NavigationState> | undefined): string {
  if (!state) return '';
  const focused = state.routes[state.index ?? 0];
  const names = state.type === 'tab' ? focused?.name : state.routes.map(({ name }) => name).join();
  return [names, trail(focused?.state)].filter(Boolean).join('>');
}

const go = async (action: () => void) => {
  await act(async () => action());
  return trail(navigationRef.getRootState());
};

test('does nothing before the container is ready', () => {
  expect(() => navigate('HotelStack')).not.toThrow();
});

function renderApp() {
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="TabNavigator" component={TabNavigator} />
        <Root.Screen name="HotelStack" component={HotelStack} />
        <Root.Screen name="HotelModal" component={Page} />
      </Root.Navigator>
    </NavigationContainer>,
  );
}

test('the hotel list stands once, whatever has opened above it', async () => {
  renderApp();
  const openList = () => navigate('HotelStack', { screen: 'HotelListScreen' });
  const openHotel = () => navigate('HotelStack', { screen: 'HotelDetailScreen', params: { id: 1, hotelName: '' } });

  expect(await go(openList)).toBe('TabNavigator,HotelStack>HotelListScreen');
  expect(await go(openHotel)).toBe('TabNavigator,HotelStack>HotelListScreen,HotelDetailScreen');
  expect(await go(openList)).toBe('TabNavigator,HotelStack>HotelListScreen');

  await go(openHotel);
  expect(await go(() => navigate('HotelModal'))).toBe('TabNavigator,HotelStack,HotelModal');
  expect(await go(openList)).toBe('TabNavigator,HotelStack>HotelListScreen');
});

test('the tabs stand once, and their stacks keep their first screen', async () => {
  renderApp();
  await go(() => navigate('HotelStack'));
  expect(await go(() => navigate('HotelModal'))).toBe('TabNavigator,HotelStack,HotelModal');

  expect(await go(() => openInTabs('AccountStack', 'SignInUp'))).toBe('TabNavigator>AccountStack>AccountMain,SignInUp');
  expect(await go(() => openInTabs('AccountStack', 'AboutUs'))).toBe(
    'TabNavigator>AccountStack>AccountMain,SignInUp,AboutUs',
  );
  expect(await go(() => openInTabs('AccountStack', 'AccountMain'))).toBe('TabNavigator>AccountStack>AccountMain');
  expect(await go(() => openInTabs('Home'))).toBe('TabNavigator>Home');
  expect(await go(() => openInTabs('AccountStack', 'SignInUp'))).toBe('TabNavigator>AccountStack>AccountMain,SignInUp');
});

test('back from a page that another tab opened leads to that tab', async () => {
  renderApp();
  const goBack = () => navigationRef.goBack();
  expect(await go(() => openInTabs('AccountStack', 'AboutUs'))).toBe('TabNavigator>AccountStack>AccountMain,AboutUs');
  expect(await go(goBack)).toBe('TabNavigator>Home');
  expect(await go(() => openInTabs('AccountStack'))).toBe('TabNavigator>AccountStack>AccountMain');

  await go(() => openInTabs('AccountStack', 'AboutUs'));
  expect(await go(goBack)).toBe('TabNavigator>AccountStack>AccountMain');
});

test('the same record opens the same screen again', async () => {
  renderApp();
  const target = { screen: 'HotelDetailScreen', params: { id: 1, hotelName: '' } } as const;
  for (let times = 0; times < 2; times++) {
    expect(await go(() => navigate('HotelStack', target))).toBe('TabNavigator,HotelStack>HotelDetailScreen');
    await go(() => navigationRef.goBack());
  }
});
