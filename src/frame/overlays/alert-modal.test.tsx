/*
 * Checks where navigation ends up after an alert is closed, with a real navigation container and
 * the app's own store in place of mocks. Each case builds a root stack holding a second stack,
 * walks it down to the payment page, raises an alert through the store and presses its button. The
 * final route, the depth of the root stack, the callback and the cleared alert are then compared.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { navigate, navigationRef } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { selectAlert, showAlert } from '@/core/store/alert';

import { AlertModal } from './alert-modal';

const Root = createNativeStackNavigator();
const Checkout = createNativeStackNavigator();
const Page = () => null;

function HotelStack() {
  return (
    <Checkout.Navigator>
      <Checkout.Screen name="HotelDetailScreen" component={Page} />
      <Checkout.Screen name="CheckoutCustomer" component={Page} />
      <Checkout.Screen name="CheckoutPayment" component={Page} />
    </Checkout.Navigator>
  );
}

const onPress = jest.fn();
/**
 * `as const` keeps the type as the literal 'warning' rather than any string; each case spreads its
 * own way on over these fields.
 */
const warning = { type: 'warning', msg: 'Süre doldu', onPress } as const;

// The inner stack stands at detail, customer, payment when the alert closes, so two steps back end
// on HotelDetailScreen and one on CheckoutCustomer.
test.each([
  ['goes back as many screens as asked for', { shouldGoBack: true, goBackCount: 2 }, 'HotelDetailScreen'],
  ['goes back one', { shouldGoBack: true }, 'CheckoutCustomer'],
  ['returns to a route that lies below', { hasRoute: true, route: 'TabNavigator' }, 'TabNavigator'],
  ['stays', {}, 'CheckoutPayment'],
])('after closing it %s, and acts once', async (_, wayOn, route) => {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Root.Navigator>
          <Root.Screen name="TabNavigator" component={Page} />
          <Root.Screen name="HotelStack" component={HotelStack} />
        </Root.Navigator>
        <AlertModal />
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => navigate('HotelStack'));
  // Only the inner stack has this screen, so the push deepens that one and the root stack keeps
  // its two entries.
  await act(async () => navigationRef.dispatch({ type: 'PUSH', payload: { name: 'CheckoutCustomer' } }));
  await act(async () => navigationRef.dispatch({ type: 'PUSH', payload: { name: 'CheckoutPayment' } }));

  await act(async () => void store.dispatch(showAlert({ ...warning, ...wayOn })));
  await act(async () => void fireEvent.press(screen.getByTestId('alert-modal-ok-button')));
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
  // The name alone would also match a second TabNavigator pushed on top; a length of 1 proves that
  // HotelStack was popped.
  expect(navigationRef.getRootState()?.routes).toHaveLength(route === 'TabNavigator' ? 1 : 2);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(selectAlert(store.getState()).show).toBe(false);
});
