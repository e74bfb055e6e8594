import { splitAddress } from '@/components/bank-result';
import type { CardForm } from '@/components/card/card-form';
import { digitsOf } from '@/core/helpers/phone';
import { PAYMENT_BASE_URL } from '@/core/services/flight-payment-api';
import { settings } from '@/core/settings';

/** The page of the web site at which the bank's page ends. */
export const CLIENT_URL = `${settings.RUVUR_BACKREF}/mobileapp-3d-result`;

const NO_PLAN = '00000000-0000-0000-0000-000000000000';

interface StartPayment {
  card: CardForm;
  bankId: string;
  planId?: string;
  processId: string;
  authId: string;
}

/** Encodes a text as a browser's form does. */
const encode = (text: string) =>
  encodeURIComponent(text)
    .replace(/[!'()~]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`)
    .replace(/%20/g, '+');

/** Address of the bank's page. It holds the whole card and must only go to the web view. */
export function getPaymentAddress({ card, bankId, planId = NO_PLAN, processId, authId }: StartPayment): string {
  const StartPaymentQuery = {
    BankId: bankId,
    InstallmentId: planId,
    CardOwner: card.cardHolder,
    CardNumber: digitsOf(card.cardNumber),
    Cvc: card.cvv,
    Year: card.expireYear.label,
    Month: card.expireMonth.label,
    DataProcessId: processId,
    AuthId: authId,
    ClientUrl: CLIENT_URL,
  };
  const query = Object.entries(StartPaymentQuery).map(([name, value]) => `${name}=${encode(value)}`);
  return `${PAYMENT_BASE_URL}/StartPayment?${query.join('&')}`;
}

/** Whether an address is encrypted or belongs to the local services, also as phones see them. */
const isSecure = (address: string) =>
  /^(https:\/\/|http:\/\/(localhost|127\.0\.0\.1)[:/])/i.test(address) ||
  address.startsWith(`${settings.PHONE_SERVICES}/`);

/** Whether cards and bank results travel over encrypted connections only. */
export const isPaymentSecure = (addresses = [PAYMENT_BASE_URL, CLIENT_URL]) => addresses.every(isSecure);

export type Payment3dResult = { bankProcessId: string } | { fault: string };

/**
 * Result in the address at which the bank's page ends; undefined for the addresses before. The web site may have led on to
 * another host of its own. A foreign one gains nothing: the platform must know the process.
 */
export function readPayment3dResult(address: string): Payment3dResult | undefined {
  const { page, query } = splitAddress(address);
  if (!page.toLowerCase().includes('/mobileapp-3d-result')) return undefined;
  const { BankProcessId, IsSuccess = '', Notes } = query;
  if (BankProcessId === undefined) return undefined;
  if (IsSuccess.toLowerCase() === 'true' && BankProcessId) return { bankProcessId: BankProcessId };
  return { fault: Notes || 'Payment failed. Please try again.' };
}

/** "**** **** **** 1234" */
export const maskCard = (cardNumber: string) => cardNumber.replace(/\d(?=(\s?\d){4})/g, '*');
