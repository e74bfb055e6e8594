/**
 * Payment methods of an open booking. A state made without arguments is one that is not offered. Compare the chosen
 * method by identity with the slice's key of its kind, or ask for its `paymentOption`.
 */

/** One variant of a card payment: the whole amount, or a part of it. */
export class ReservationPayWithCardOption {
  status = false;
  description: string | null = null;
  priceInfo: string | null = null;
  price = 0;
  priceText = '';
  currencySymbol = '';
  currency = '';
}

export class ReservationPayWithCardState {
  static readonly PaymentOption = 'creditcard';
  readonly paymentOption = ReservationPayWithCardState.PaymentOption;
  status = false;
  totalPayment = new ReservationPayWithCardOption();
  partialPayment = new ReservationPayWithCardOption();
  paymentType: 'total' | 'partial' = 'total';
}

export class ReservationPayWithHepsiState {
  static readonly PaymentOption = 'hepsipay';
  readonly paymentOption = ReservationPayWithHepsiState.PaymentOption;
  status = false;
  phone = '';
  alertText = '';
}

export class ReservationPayWithWorldState {
  static readonly PaymentOption = 'worldpay';
  readonly paymentOption = ReservationPayWithWorldState.PaymentOption;
  status = false;
}

export class ReservationPayWithNoCreditCardState {
  static readonly PaymentOption = 'nocreditcard';
  readonly paymentOption = ReservationPayWithNoCreditCardState.PaymentOption;
  status = false;
  confirmation = false;
}

export interface PaymentMethods {
  payWithCard: ReservationPayWithCardState;
  payWithHepsi: ReservationPayWithHepsiState;
  payWithWorld: ReservationPayWithWorldState;
  payWithNoCreditCard: ReservationPayWithNoCreditCardState;
}

export type PaymentMethodState = PaymentMethods[keyof PaymentMethods];
