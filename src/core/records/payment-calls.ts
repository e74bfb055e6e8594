import type { Id } from '@/core/helpers/ids';

import type { ReservationPriceSummary, ReservationSummary } from './reservation';
import type { BookingCall } from './reservation-calls';

/** Requests and answers of the payment step. */

export type PaymentOptionCode = 'creditcard' | 'worldpay' | 'hepsipay' | 'nocreditcard';

/** The whole price now, or a part of it. */
export type PaymentType = 'total' | 'partial';

export interface PaymentAction {
  code: PaymentType;
  price: number;
  /** Currency sign to show. */
  currency: string;
  currencyCode: string;
  priceText: string;
  priceInfo?: string;
  description?: string;
}

/** Payment method. Codes that the app doesn't know are left out. */
export interface PaymentOptionRecord {
  code: PaymentOptionCode;
  /** Actions of a card. */
  actions?: PaymentAction[];
  /** Notice about the wallet. */
  alertText?: string;
}

/** Chosen payment method. */
export interface PaymentChoice {
  /** Empty while nothing is chosen. */
  optionCode: PaymentOptionCode | '';
  actionCode: PaymentType;
  installmentId?: Id;
}

export interface InstallmentListRequest extends BookingCall {
  optionCode: 'creditcard';
  actionCode: PaymentType;
  /** The card's first six digits, or "" before any is typed. */
  bin: string;
}

export interface InstallmentPlan {
  id: Id;
  /** Number of instalments; 1 is a single payment. */
  installment: number;
  /** Amount of one instalment. */
  amount: number;
  price: number;
  /** `price` before the discount. */
  posterPrice?: number;
  currency: string;
  discountRate?: number;
  use3D?: boolean;
  badge?: { text?: string; color?: string; template?: string };
  /** Set when only the server knows the price that the plan leads to. */
  trigger?: unknown;
}

export interface InstallmentBank {
  groupId: Id;
  bankId: Id;
  bankName: string;
  cardName: string;
  logo?: string;
  options?: InstallmentPlan[];
}

export interface InstallmentListResult {
  installments?: InstallmentBank[];
  summary?: ReservationPriceSummary;
}

export interface PriceSummaryRequest extends BookingCall {
  optionCode: 'creditcard';
  actionCode: PaymentType;
  installmentId: Id;
}

export interface CouponRequest extends BookingCall, PaymentChoice {
  campaignId: 0;
  code: string;
}

export interface DiscountRequest extends BookingCall, PaymentChoice {
  /** Id of the discount in the price record. */
  id: Id;
}

/** The discount calls name the new price differently from the others. */
export interface SummaryAnswer {
  summary?: ReservationPriceSummary;
}

export interface ActionRequest extends BookingCall {
  actionId: Id;
}

export interface LoyaltyProvisionRequest extends BookingCall {
  /** Member whose points are spent: a guest may know a member's phone. */
  memberId: number;
  amount: number;
}

export interface LoyaltyProvisionAnswer {
  /** "OK", or the provision failed. */
  message?: string;
  priceSummary?: ReservationPriceSummary;
}

export interface ContractRequest extends BookingCall, Partial<PaymentChoice> {}

export interface PreInformationRequest extends BookingCall {
  optionCode: PaymentOptionCode;
  /** Empty unless a card pays. */
  actionCode: PaymentType | '';
  installmentId?: Id;
}

export interface HtmlAnswer {
  html?: string;
}

/** The first request of a payment. Card fields go with "creditcard" only, and nowhere else. */
export interface ReservationPaymentRequest extends BookingCall {
  optionCode: PaymentOptionCode;
  actionCode: PaymentType;
  isNewsletterMember: boolean;
  creditCardHolder?: string;
  creditCardNumber?: string;
  /** "01" to "12" */
  creditCardExpMonth?: string;
  /** Four digits. */
  creditCardExpYear?: string;
  creditCardCvv?: string;
  installmentId?: Id;
  /** Phone number of the wallet. */
  hepsipayId?: string;
}

/** Query of the address at which the bank's page ended. */
export type ThreeDSecureResult = Record<string, string>;

/** The second request, once the bank has agreed. */
export interface ReservationPaymentCompletion extends BookingCall {
  /** The JSON text of a `ThreeDSecureResult`. */
  postResponseWithJson: string;
}

/** Only a `reservation` means that the booking is made. */
export interface ReservationPaymentResponse {
  /** "popupverify" when the bank wants to ask first. */
  status?: string;
  popupUrl?: string;
  reservation?: {
    number?: string;
    summary?: ReservationPriceSummary;
    detail?: Partial<ReservationSummary>;
  };
}
