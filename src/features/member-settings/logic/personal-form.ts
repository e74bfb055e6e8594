import { atLeast, followRules, required, type Rule } from '@/components/fields/rules';
import { validateOver18 } from '@/components/fields/validation';
import { readBirthDate } from '@/core/helpers/birth-dates';
import { readPhone, shownPhone } from '@/core/helpers/phone';
import { localDay } from '@/core/helpers/stay';

import type { MemberData } from './member-data';

export interface PersonalValues extends Pick<
  MemberData,
  'name' | 'surname' | 'birthDate' | 'gender' | 'idCardNumber' | 'passportNumber'
> {
  phone: string;
  /** Whether the identity number is asked for, or the passport's. */
  isCitizen: boolean;
}

export const genders = [
  { label: 'Erkek', value: 'M' },
  { label: 'Kadın', value: 'F' },
];

export const genderOf = (gender: string) => genders.find(({ value }) => value === gender);

const isPossible: Rule<string> = (text) =>
  readBirthDate(text)! >= new Date(1900, 0, 1) ? undefined : 'Geçerli bir tarih girin';
const isOver18: Rule<string> = (text) => (validateOver18(readBirthDate(text)) ? undefined : '18 yaşından küçük olamaz');

export const findPersonalErrors = followRules<PersonalValues>({
  name: [required, atLeast(2)],
  surname: [required, atLeast(2)],
  phone: [required, atLeast(10)],
  birthDate: [(text) => required(readBirthDate(text)), isPossible, isOver18],
  gender: [required],
});

/** Error of the identity or passport number, checked once all fields are valid. */
export function findIdentityError({ isCitizen, idCardNumber, passportNumber }: PersonalValues) {
  if (isCitizen) return /^\d{11}$/.test(idCardNumber) ? '' : 'Geçerli bir T.C. Kimlik Numarası girin.';
  return passportNumber.length >= 6 ? '' : 'Geçerli bir pasaport numarası girin.';
}

export function startPersonalForm(loaded: MemberData): PersonalValues {
  const { name, surname, phoneNumber, birthDate, gender, idCardNumber, passportNumber } = loaded;
  const isCitizen = passportNumber === '';
  return {
    name,
    surname,
    phone: shownPhone(phoneNumber),
    isCitizen,
    idCardNumber,
    passportNumber,
    birthDate,
    gender,
  };
}

/** Birth date at an hour at which it is the same day nearly everywhere. An unchanged one stays as it came. */
export function writeBirthDate(date: Date, before: string) {
  const day = localDay(date);
  const known = readBirthDate(before);
  return known && localDay(known) === day ? before : `${day}T12:00:00.000Z`;
}

/** A change from identity card to passport, or back, empties the other number. */
export function readPersonalForm({ phone, isCitizen, ...values }: PersonalValues, loaded: MemberData) {
  const hasChangedDocument = isCitizen !== startPersonalForm(loaded).isCitizen;
  const edits: Partial<MemberData> = { ...values, phoneNumber: readPhone(phone).whole };
  const other = isCitizen ? 'passportNumber' : 'idCardNumber';
  return { ...edits, [other]: hasChangedDocument ? '' : loaded[other] };
}
