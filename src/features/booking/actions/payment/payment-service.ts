/*
 * Turns the server's payment options into the state objects of the methods, and a bank's plans
 * into installment choices. Each method builder makes a fresh state object, looks up the option by
 * that object's own `paymentOption`, and switches `status` on when it is found. Only the
 * installment lookup calls the API.
 */
import type {
  InstallmentListRequest,
  PaymentAction,
  PaymentOptionCode,
  PaymentOptionRecord,
  PaymentType,
} from '@/core/records/payment-calls';
import { PaymentAPI } from '@/core/services/payment-api';
import {
  ReservationPayWithCardOption,
  ReservationPayWithCardState,
  ReservationPayWithHepsiState,
  ReservationPayWithNoCreditCardState,
  ReservationPayWithWorldState,
} from '@/core/store/payment-methods';

import { plansOf, toInstallmentOption } from '../../logic/payment/installment-option';

type Options = PaymentOptionRecord[];

const find = (options: Options, code: PaymentOptionCode) => options.find((option) => option.code === code);

/**
 * An action that isn't offered gives the variant with its defaults, so a card that takes just the
 * whole sum still has a partial variant, without `status: true`.
 */
function getVariant(actions: PaymentAction[], code: PaymentType) {
  const variant = new ReservationPayWithCardOption();
  const action = actions.find((each) => each.code === code);
  if (!action) return variant;
  const { price, priceText, currency, currencyCode, priceInfo = null, description = null } = action;
  // Two names cross over here: the action's `currency` becomes the symbol, and its `currencyCode`
  // becomes the variant's `currency`.
  const sums = { price, priceText, currencySymbol: currency, currency: currencyCode };
  return Object.assign(variant, { status: true, ...sums, priceInfo, description });
}

/** Makes the payment methods of the step from the options that the server offers. Others keep `status` false. */
export const PaymentService = {
  getPayWithCard(options: Options) {
    const method = new ReservationPayWithCardState();
    const option = find(options, method.paymentOption);
    if (!option) return method;
    // A missing action list throws, while an empty one gives a card whose two variants are both
    // not offered.
    if (!option.actions) throw new Error('A card that can pay neither all nor a part');
    const totalPayment = getVariant(option.actions, 'total');
    return Object.assign(method, {
      status: true,
      totalPayment,
      partialPayment: getVariant(option.actions, 'partial'),
    });
  },

  getPayWithHepsi(options: Options, phone: string) {
    const method = new ReservationPayWithHepsiState();
    const option = find(options, method.paymentOption);
    return option ? Object.assign(method, { status: true, phone, alertText: option.alertText ?? '' }) : method;
  },

  getPayWithWorld(options: Options) {
    const method = new ReservationPayWithWorldState();
    return Object.assign(method, { status: !!find(options, method.paymentOption) });
  },

  getPayWithNoCreditCard(options: Options) {
    const method = new ReservationPayWithNoCreditCardState();
    return Object.assign(method, { status: !!find(options, method.paymentOption) });
  },

  /** Plans of a card's bank. The first bank of the answer counts. */
  async getInstallmentOptions(request: InstallmentListRequest, signal?: AbortSignal) {
    const { installments, summary } = await PaymentAPI.getInstallmentOptions(request, signal);
    if (!installments) throw new Error('An answer without plans');
    const [bank] = installments;
    // An empty list is a valid answer: no choices and no `priceSummary`. A missing list has thrown
    // above.
    if (!bank) return { installmentOptions: [] };
    return {
      installmentOptions: plansOf(bank).map((plan) => toInstallmentOption(bank, plan)),
      priceSummary: summary,
    };
  },
};
