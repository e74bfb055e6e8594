import type { Bank, BankInstallment } from '@/core/records/flight';
import { settings } from '@/core/settings';

import { plainApiClient } from './plain-api-client';

/** The flight platform's payment service. */
export const PAYMENT_BASE_URL = `${settings.GTC_API_URL}/Payment`;

export const FlightPaymentAPI = {
  fetchBankList: (AuthId: string) =>
    plainApiClient.post<Bank[] | undefined>(`${PAYMENT_BASE_URL}/BankList`, { AuthId }),
  fetchBankInstallmentList: (AuthId: string, Price: number) =>
    plainApiClient.post<BankInstallment[] | undefined>(`${PAYMENT_BASE_URL}/BankInstallmentList`, { AuthId, Price }),

  /** Tells the family of a card by its first six digits. The number may come in the usual envelope. */
  async checkBinNumber(CardBinNum: string): Promise<number | undefined> {
    const answer = await plainApiClient.post<{ GroupId?: number; data?: { GroupId?: number } } | undefined>(
      `${settings.APP_API_URL}/payment/check-bin`,
      { CardBinNum },
    );
    return answer?.GroupId ?? answer?.data?.GroupId;
  },
};
