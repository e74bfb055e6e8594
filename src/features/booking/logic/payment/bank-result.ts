import { splitAddress } from '@/components/bank-result';
import type { ThreeDSecureResult } from '@/core/records/payment-calls';

/** What the bank tells by the address that its page ends at; nothing for those on the way. */
export function readBankResult(address: string): ThreeDSecureResult | undefined {
  const { page, query } = splitAddress(address);
  return page.includes('app-3d-result') && address.includes('status') ? query : undefined;
}

export const hasBankAgreed = ({ status = '' }: ThreeDSecureResult) => status.toLowerCase() === 'success';
