import { validateEmail } from '@/components/fields/validation';
import { isFullNumber, TURKEY, zeroMessage } from '@/core/helpers/phone';
import type { ReservationType, TransportLeg } from '@/core/records/hotel-page';
import type { ReservationCustomerState } from '@/core/store/reservation-customer';

import { isIdentityNumber } from './identity';

type Legs = Partial<Record<TransportLeg, object | null>>;

export const hasTransport = ({ departureFlight, returnFlight, departureTransfer, returnTransfer }: Legs) =>
  Boolean(departureFlight || returnFlight || departureTransfer || returnTransfer);

/** Whether further guests are asked for an identity or passport number. */
export const needsDocuments = (type: ReservationType | null, transport: Legs) =>
  type === 'tour' || hasTransport(transport);

/** What the first guest's form holds, and what the booking asks of it. */
export interface CustomerInfo {
  genderId: string;
  name: string;
  surname: string;
  email: string;
  /** Number with its country's code. */
  phone: string;
  /** Whether it was typed with the 0 of domestic calls, which must not stand there. */
  hasZero: boolean;
  birthDate?: Date | null;
  isCitizen: boolean;
  citizenNo: string;
  passportNo: string;
  needsTransportPoint: boolean;
  transportPointId: string | number;
  canSkipIdentityNumber: boolean;
  hasTransport: boolean;
}

/** Fields that can be marked as wrong. */
export type CustomerField =
  'gender' | 'name' | 'surname' | 'email' | 'phone' | 'citizenNo' | 'passportNo' | 'birthDate' | 'transportPoint';

const nameMessage = 'Lütfen adınızı ve soyadınızı doğru bir şekilde giriniz.';

const isPhone = (phone: string) =>
  phone.startsWith(TURKEY)
    ? isFullNumber(phone)
    : /^\+[\d+\s]*$/.test(phone) && phone.length >= 10 && phone.length <= 14;

/** Whether a small booking may do without knowing who travels. Tickets can't. */
export const canSkipIdentity = (booking: Pick<CustomerInfo, 'canSkipIdentityNumber' | 'hasTransport'>) =>
  booking.canSkipIdentityNumber && !booking.hasTransport;

const checks: [field: CustomerField, fails: (info: CustomerInfo) => boolean, message: string][] = [
  ['gender', ({ genderId }) => !genderId, 'Lütfen cinsiyet seçiniz.'],
  ['name', ({ name }) => name.length < 2, nameMessage],
  ['surname', ({ surname }) => surname.length < 2, nameMessage],
  ['email', ({ email }) => !validateEmail(email), 'Geçerli bir e-posta adresi giriniz.'],
  ['phone', ({ phone }) => !isPhone(phone), 'Geçerli bir telefon numarası giriniz.'],
  ['phone', ({ hasZero }) => hasZero, zeroMessage],
  [
    'citizenNo',
    (info) => info.isCitizen && !canSkipIdentity(info) && !isIdentityNumber(info.citizenNo),
    'Geçerli bir TC kimlik numarası giriniz.',
  ],
  [
    'passportNo',
    ({ isCitizen, passportNo }) => !isCitizen && !/^[a-z\d]{6,9}$/i.test(passportNo),
    'Geçerli bir pasaport numarası giriniz.',
  ],
  ['birthDate', ({ birthDate }) => !birthDate, 'Lütfen doğum tarihinizi seçiniz.'],
  [
    'transportPoint',
    ({ needsTransportPoint, transportPointId }) => needsTransportPoint && transportPointId === '',
    'Lütfen biniş yerinizi seçiniz.',
  ],
];

/** Errors of the first guest's form. Only the first one is shown. */
export function validateCustomerInfo(info: CustomerInfo): Partial<Record<CustomerField, string>> {
  const faults = checks.filter(([, fails]) => fails(info));
  return Object.fromEntries(faults.map(([field, , message]) => [field, message]));
}

/** First missing value of the guests who have a form of their own. */
export function findGuestFault(
  customers: ReservationCustomerState[],
  booking: Pick<CustomerInfo, 'canSkipIdentityNumber' | 'hasTransport'>,
): string | undefined {
  if (canSkipIdentity(booking)) return undefined;
  for (const { title, name, surname, isCitizen, citizenNo, passportNo } of customers.slice(1)) {
    if (!name || !surname) return `${title} için tüm bilgileri doldurunuz.`;
    if (!booking.hasTransport) continue;
    if (!isCitizen && passportNo.length < 2) return `${title} için Pasaport No'yu eksiksiz giriniz.`;
    if (isCitizen && !isIdentityNumber(citizenNo)) return `${title} için T.C. Kimlik No'yu eksiksiz giriniz.`;
  }
  return undefined;
}
