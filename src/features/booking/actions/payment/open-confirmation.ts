import { CommonActions } from '@react-navigation/native';

import { navigate, navigationRef } from '@/core/navigation/reference';

const steps = ['CheckoutCustomer', 'CheckoutPayment'];

const hotelStack = () => navigationRef.getRootState()?.routes.findLast(({ name }) => name === 'HotelStack')?.state;

/** Replaces both steps by the confirmation in one change, so that neither is seen, or returned to. */
export function openConfirmation(roomId: string | number) {
  const stack = hotelStack();
  const confirmation = { name: 'CheckoutConfirm', params: { roomId } };
  const below = stack?.routes.filter(({ name }) => !steps.includes(name));
  // Something else may have taken the traveller away from the steps meanwhile.
  if (!below || below.length === stack?.routes.length) {
    return navigate('HotelStack', { screen: 'CheckoutConfirm', params: { roomId } });
  }
  const routes = [...below, confirmation] as { name: string }[];
  navigationRef.dispatch({ ...CommonActions.reset({ index: below.length, routes }), target: stack?.key });
}
