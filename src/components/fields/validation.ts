import { PassengerType } from '@/core/helpers/flight-enums';
import { twoDigits } from '@/core/helpers/text';
import type { PickerItem } from '@/core/records/picker-item';

const word = '[^\\s<>()[\\]\\\\.,;:@"]+';
const email = new RegExp(
  `^(${word}(\\.${word})*|.".+")@(\\[(\\d{1,3}\\.){3}\\d{1,3}\\]|([a-zA-Z\\d-]+\\.)+[a-zA-Z]{2,})$`,
);

export const validateEmail = (text?: string | null) => Boolean(text && text.length > 3 && email.test(text));

/** Adults are 18 from their birthday on, by the phone's own calendar. */
export function validateOver18(birthDate?: Date | null): boolean {
  if (!birthDate) return false;
  const today = new Date();
  const years = today.getFullYear() - birthDate.getFullYear();
  if (years !== 18) return years > 18;
  const months = today.getMonth() - birthDate.getMonth();
  return months > 0 || (months === 0 && today.getDate() >= birthDate.getDate());
}

export const getDefaultValidationMessage = (field: string) => `Lütfen geçerli bir ${field} giriniz.`;

const twelve = (item: (index: number) => PickerItem) => Array.from({ length: 12 }, (_, index) => item(index));

export const getMonths = () => twelve((index) => ({ label: String(index + 1), value: twoDigits(index + 1) }));

export function getYears() {
  const first = new Date().getFullYear();
  return twelve((index) => ({ label: String(first + index), value: String(first + index) }));
}

/** Fields that fail; empty when all is well. */
export type Failures<Field extends string> = Partial<Record<Field, true>>;

function missing<Field extends string>(fields: Record<Field, unknown>): Failures<Field> {
  const failures: Failures<Field> = {};
  for (const field in fields) if (!fields[field]) failures[field] = true;
  return failures;
}

interface PassengerFields {
  firstName?: string;
  lastName?: string;
  birthDate?: unknown;
  idNumber?: string;
  phoneNumber?: string;
  email?: string;
  passengerType?: string;
}

/** Failures of each passenger. Only adults are asked for an identity number, phone and e-mail address. */
export const validatePassengerData = (passengers?: PassengerFields[] | null) =>
  (passengers ?? []).map(({ firstName, lastName, birthDate, idNumber, phoneNumber, email, passengerType }) => ({
    ...missing({ firstName, lastName, birthDate }),
    ...(passengerType === PassengerType.Adult && missing({ idNumber, mobilePhone: phoneNumber, email })),
  }));
