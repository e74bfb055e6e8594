/*
 * Checks the price summary through its badges, its charge row and its discount code field. Each
 * test puts prices or a code into the real store and renders the summary with a step and the
 * callbacks it needs. Since the parts of the price show up only once unfolded, the tests that look
 * at them press the header first.
 */
import { act, screen } from '@testing-library/react-native';

import { store } from '@/core/store';
import { setReservationCouponCode, setReservationPriceSummary } from '@/core/store/reservation';
import { press, renderScreen, resetStore, type } from '@/testing/render-screen';

import { PriceSummary } from './price-summary';

/**
 * The name equals the id, and `canRemove` is what sets the two test discounts apart.
 */
const discount = (id: string, canRemove: boolean) => ({ id, name: id, amount: 50, localAmount: 50, canRemove });

beforeEach(() => {
  resetStore();
  // Spreading the summary of the fresh store keeps its other fields valid while the discounts are
  // replaced.
  const { priceSummary } = store.getState().reservation;
  const discounts = [discount('YAZ10', true), discount('points', false)];
  store.dispatch(setReservationPriceSummary({ ...priceSummary, discounts }));
});

test('a discount is taken off by its badge where the server and the step allow it', async () => {
  const onRemove = jest.fn();
  const { unmount } = renderScreen(() => <PriceSummary step={1} onRemoveDiscount={onRemove} />);
  await press('price-summary-header');
  await press('price-summary-discount-badge-0');
  await press('price-summary-discount-badge-1');
  // Both badges were pressed, but 'points' has `canRemove: false`, so one call is expected, with
  // the id of the other.
  expect(onRemove.mock.calls).toEqual([['YAZ10']]);
  unmount();

  // Without `onRemoveDiscount` the badge is still drawn but can't be pressed, even for the
  // removable discount.
  renderScreen(() => <PriceSummary step={3} />);
  await press('price-summary-header');
  expect(screen.getByTestId('price-summary-discount-badge-0')).toBeDisabled();
});

test('only the payment step tells what will be charged', async () => {
  const { priceSummary } = store.getState().reservation;
  // The amount is in the store for all three steps, so the step alone decides whether the row
  // appears.
  const charge = { transactionAmount: 4500, partialPaymentInfo: undefined };
  store.dispatch(setReservationPriceSummary({ ...priceSummary, ...charge }));
  for (const step of [1, 2, 3] as const) {
    const { unmount } = renderScreen(() => <PriceSummary step={step} />);
    await press('price-summary-header');
    expect(screen.queryAllByText('ÇEKİLECEK TUTAR').length).toBe(step === 2 ? 1 : 0);
    unmount();
  }
});

test('a code is sent as it was typed, from four characters on, one at a time', async () => {
  const onApply = jest.fn();
  renderScreen(() => <PriceSummary step={2} onApplyCode={onApply} />);
  // Three characters are one too few, so this press must not reach `onApply`. 'yaz 10' has six and
  // must keep its small letters and its blank.
  await type('price-summary-coupon-input', 'YAZ');
  await press('price-summary-coupon-apply-button');
  await type('price-summary-coupon-input', 'yaz 10');
  await press('price-summary-coupon-apply-button');
  expect(onApply.mock.calls).toEqual([['yaz 10']]);

  // The mocked `onApply` stores nothing, so the test puts the code in place itself. That locks the
  // field and turns the button into its applied form.
  await act(async () => void store.dispatch(setReservationCouponCode('yaz 10')));
  expect(screen.getByTestId('price-summary-coupon-applied-button')).toBeDisabled();
  expect(screen.getByTestId('price-summary-coupon-input').props.editable).toBe(false);
});
