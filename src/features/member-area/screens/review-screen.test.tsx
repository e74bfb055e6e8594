import { act, screen } from '@testing-library/react-native';

import { accountAPI } from '@/core/services/account-api';
import { store } from '@/core/store';
import { updateLastTwoComments } from '@/core/store/account';
import { renderScreen } from '@/testing/render-screen';

import { ReviewScreen } from './review-screen';

test('a stay whose review arrives after its form was left is offered no longer', async () => {
  const Basket = [{ productName: 'Deniz Otel', checkOutDate: '2020-05-13' }];
  const stay = { bkNumber: '4098310', bookings: { Booking: { Status: 'OK', Basket } } };
  const load = jest.spyOn(accountAPI, 'getComments').mockResolvedValue([stay]);
  renderScreen(ReviewScreen);
  expect(await screen.findByTestId('review-item-0-review-button')).toBeOnTheScreen();

  load.mockResolvedValue([{ ...stay, comment: 'Güzel' }]);
  await act(async () => void store.dispatch(updateLastTwoComments({ productName: 'Deniz Otel' })));
  expect(screen.queryByTestId('review-item-0')).toBeNull();
});
