import type { ThreeDSecureResult } from '@/core/records/payment-calls';

/** Some banks write signs that mean nothing. */
function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/**
 * What the bank tells by the address that its page ends at; nothing for those on the way. It is handed on as it was
 * written: signatures hold "=" and "+".
 */
export function readBankResult(address: string): ThreeDSecureResult | undefined {
  const [page = '', ...rest] = address.split('#', 1)[0]!.split('?');
  if (!page.includes('app-3d-result') || !address.includes('status')) return undefined;
  const pairs = rest.join('?').split('&');
  const entries = pairs.map((pair) => {
    const [name = '', ...value] = pair.split('=');
    return [name, decode(value.join('='))] as const;
  });
  return Object.fromEntries(entries.filter(([name]) => name));
}

export const hasBankAgreed = ({ status = '' }: ThreeDSecureResult) => status.toLowerCase() === 'success';
