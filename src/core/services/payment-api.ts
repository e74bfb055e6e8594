import type * as Pay from '@/core/records/payment-calls';
import type { ReservationPriceSummary } from '@/core/records/reservation';
import type { BookingCall, PriceAnswer } from '@/core/records/reservation-calls';

import { appApiClient } from './app-api-client';
import { post } from './operation';

/** Banks may answer slowly. An earlier end could hide that a booking was paid. */
export const PAYMENT_TIME_LIMIT_MS = 180_000;

/** Payment of the open booking, and the changes of its price on either step. */
export const PaymentAPI = {
  getPaymentOptions: post<BookingCall, { options?: Pay.PaymentOptionRecord[] }>('/reservation/payment'),
  getInstallmentOptions: post<Pay.InstallmentListRequest, Pay.InstallmentListResult>('/reservation/installment-list'),
  payWithCard: (body: Pay.ReservationPaymentRequest | Pay.ReservationPaymentCompletion, asGuest = false) =>
    appApiClient.request<Pay.ReservationPaymentResponse | undefined>('/reservation/complete', {
      method: 'POST',
      body: JSON.stringify(body),
      timeLimit: PAYMENT_TIME_LIMIT_MS,
      asGuest,
    }),

  getContract: post<Pay.ContractRequest, Pay.HtmlAnswer>('/reservation/contract'),
  getPreInformation: post<Pay.PreInformationRequest, Pay.HtmlAnswer>('/reservation/pre-information'),

  getPriceSummary: post<Pay.PriceSummaryRequest, ReservationPriceSummary>('/reservation/price-summary'),
  applyCouponCode: post<Pay.CouponRequest, Pay.SummaryAnswer>('/reservation/apply-campaign'),
  removeCouponCode: post<Pay.DiscountRequest, Pay.SummaryAnswer>('/reservation/remove-campaign'),
  applyZvClubPoint: post<Pay.LoyaltyProvisionRequest, Pay.LoyaltyProvisionAnswer>('/payment/loyalty-create-provision'),
  removeZvClubPoint: post<BookingCall, PriceAnswer>('/payment/loyalty-cancel-provision'),
  addAction: post<Pay.ActionRequest, PriceAnswer>('/reservation/add-action'),
  removeAction: post<Pay.ActionRequest, PriceAnswer>('/reservation/remove-action'),
};
