import { splitAddress } from '@/components/bank-result';
import type { ThreeDSecureResult } from '@/core/records/payment-calls';

/** Result in the address at which the bank's page ends; undefined for the addresses before. */
export function readBankResult(address: string): ThreeDSecureResult | undefined {
  const { page, query } = splitAddress(address);
  return page.includes('app-3d-result') && address.includes('status') ? query : undefined;
}

export const hasBankAgreed = ({ status = '' }: ThreeDSecureResult) => status.toLowerCase() === 'success';
