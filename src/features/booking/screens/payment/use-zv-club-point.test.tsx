import { act, fireEvent, screen } from '@testing-library/react-native';

import { accountAPI } from '@/core/services/account-api';
import { PaymentAPI } from '@/core/services/payment-api';
import { store } from '@/core/store';
import { setConfig } from '@/core/store/config';
import {
  selectReservationZvPoint,
  setBookingReservationCustomers,
  setReservationPriceSummary,
  setReservationTour,
  setReservationWholePrice,
} from '@/core/store/reservation';
import { press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { UseZVClubPoint } from './use-zv-club-point';

const { dispatch, getState } = store;

afterEach(() => jest.restoreAllMocks());

test.each([
  ['OK', { message: 'OK' }],
  ['nothing, but the price has fallen', {}],
])('a guest spends no more points than the price still allows; the answer is %s', async (_, answer) => {
  jest.useFakeTimers();
  resetStore();
  jest.spyOn(accountAPI, 'sendSmsVerificationCode').mockResolvedValue({ token: 't' });
  jest.spyOn(accountAPI, 'verifySmsCode').mockResolvedValue({ verified: true });
  const member = { id: 571, isLoyaltyMember: true, availablePoints: 1000 };
  jest.spyOn(accountAPI, 'getByPhoneNumber').mockResolvedValue({ member });
  const spend = jest.spyOn(PaymentAPI, 'applyZvClubPoint').mockResolvedValue(answer);

  const { config, reservation } = getState();
  const cost = (total: number) => ({ ...reservation.priceSummary, totalAmount: total, localTotalAmount: total });
  dispatch(
    setConfig({ ...config, loyaltyMinCart: 5000, loyaltyMaxUsablePoint: 10_000, loyaltyMaxUsablePointRate: 10 }),
  );
  dispatch(setReservationTour({ ...reservation, reservationType: 'tour' }));
  const booking = { ...reservation.booking, bookingId: 'B1' };
  dispatch(setBookingReservationCustomers({ booking, customers: [], priceSummary: cost(10_000) }));

  renderScreen(UseZVClubPoint);
  await act(async () => void fireEvent(screen.getByTestId('zv-club-points-switch'), 'valueChange', true));
  await type('zv-club-points-phone-input', '5550000571');
  await press('zv-club-points-verify-button');
  await type('otp-verify-modal-hidden-input', '123456');
  await press('otp-verify-modal-verify-button');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByTestId('zv-club-points-amount')).toHaveTextContent('1000 VA Rude Puan');

  await act(async () => void dispatch(setReservationWholePrice(cost(9000))));
  // The price with a plan.
  await act(async () => void dispatch(setReservationPriceSummary(cost(8550))));
  jest.spyOn(PaymentAPI, 'getInstallmentOptions').mockResolvedValue({ summary: cost(8100) });
  await press('zv-club-points-apply-button');
  expect(selectReservationZvPoint(getState())).toBe(900);
  expect(spend.mock.calls).toEqual([[{ bookingId: 'B1', memberId: 571, amount: 900 }]]);
});
