/*
 * Holds what is typed about the passengers and turns it into the records that the platform takes.
 * One table of kinds ties a passenger type to its title, its number for the platform and its ages,
 * and the functions here look it up instead of repeating it. A form starts empty for a type, is
 * checked for missing fields and is then converted. Counting works the other way, from converted
 * records back to types.
 */
import { formatDate } from '@/components/dates';
import type { Gender } from '@/components/person/gender-choice';
import { getChildBirthDate } from '@/core/helpers/birth-dates';
import { PassengerType } from '@/core/helpers/flight-enums';
import { readPhone } from '@/core/helpers/phone';
import type { PassengerCounts, PassengerDetails } from '@/core/records/flight';

export interface PassengerFormData {
  gender: Gender;
  firstName: string;
  lastName: string;
  phoneNumber: string;
  /** Calling code without its "+". */
  countryCode: string;
  email: string;
  /**
   * Undefined until a date is chosen, which the check for empty fields reports as missing.
   */
  birthDate?: Date;
  /** Identity number, or the passport's for those who aren't citizens. */
  idNumber: string;
  isNonCitizen: boolean;
  passengerType: PassengerType;
}

interface PassengerKind {
  type: PassengerType;
  word: string;
  /** Type as the platform numbers it. */
  number: PassengerDetails['PassengerType'];
  /** Age in years. */
  youngest: number;
  oldest: number;
}

/** Kinds of passengers in the order of their forms. */
const kinds: PassengerKind[] = [
  { type: PassengerType.Adult, word: 'Yetişkin', number: 1, youngest: 18, oldest: 120 },
  { type: PassengerType.Children, word: 'Çocuk', number: 2, youngest: 2, oldest: 12 },
  { type: PassengerType.Infant, word: 'Bebek', number: 3, youngest: 0, oldest: 2 },
];

/**
 * The result is taken as present, so a new PassengerType needs its row in kinds first. Without
 * one, callers fail as they read from undefined.
 */
const kindOf = (passengerType: PassengerType) => kinds.find(({ type }) => type === passengerType)!;

/** Kind of each passenger. */
export const listPassengers = (counts: PassengerCounts) =>
  kinds.flatMap(({ type, word }) =>
    Array.from({ length: counts[type] }, (_, index) => ({ type, title: `${index + 1}. ${word}` })),
  );

/** Number of passengers of each type. */
export const countPassengers = (passengers: PassengerDetails[]) =>
  Object.fromEntries(
    kinds.map(({ type, number }) => [type, passengers.filter(({ PassengerType: kind }) => kind === number).length]),
  ) as PassengerCounts;

/**
 * The type set here later decides which fields are asked for and which number is sent. The calling
 * code is filled in from the start, so GsmArea has a value even if no phone is typed.
 */
export const startPassenger = (passengerType: PassengerType): PassengerFormData => ({
  gender: { id: '', name: '' },
  firstName: '',
  lastName: '',
  phoneNumber: '',
  countryCode: '90',
  email: '',
  idNumber: '',
  isNonCitizen: false,
  passengerType,
});

/**
 * The ages swap places, as the oldest passenger has the earliest birth date. For an infant, 2
 * years give the earliest day and 0 the latest.
 */
export function birthBounds(passengerType: PassengerType) {
  const { youngest, oldest } = kindOf(passengerType);
  return { earliest: getChildBirthDate(oldest), latest: getChildBirthDate(youngest) };
}

const asked = ['firstName', 'lastName', 'birthDate'] as const;
const askedOfAdults = [...asked, 'idNumber', 'phoneNumber', 'email'] as const;

/** Fields that are still empty. They are only marked, since one message speaks for all. */
export function validatePassengerData(passenger: PassengerFormData): Partial<Record<keyof PassengerFormData, string>> {
  // Children and infants share the short list.
  const fields = passenger.passengerType === PassengerType.Adult ? askedOfAdults : asked;
  // Spaces alone count as empty. A date becomes its text, so any chosen one counts as filled.
  const isEmpty = (field: (typeof fields)[number]) => !String(passenger[field] ?? '').trim();
  // The values are empty texts, so a caller has to look for the key and not for a truthy value. A
  // complete form gives an object without keys.
  return Object.fromEntries(fields.filter(isEmpty).map((field) => [field, '']));
}

/**
 * M maps to 0, which is falsy, so the lookup below falls back with ?? and not with ||. An id not
 * listed, such as the empty one of a new form, is sent as ''.
 */
const genderTypes: Record<string, 0 | 1> = { F: 1, M: 0 };

export const convertPassengerDataToPassengerDetails = (passengers: PassengerFormData[]) =>
  passengers.map((passenger): PassengerDetails => ({
    Name: passenger.firstName.trim(),
    SurName: passenger.lastName.trim(),
    BirthDate: formatDate(passenger.birthDate),
    PassengerType: kindOf(passenger.passengerType).number,
    GenderType: genderTypes[passenger.gender.id] ?? '',
    GsmNumber: readPhone(passenger.phoneNumber, `+${passenger.countryCode}`).national,
    EmailAdress: passenger.email.trim(),
    CitizenNumber: passenger.isNonCitizen ? '0' : passenger.idNumber,
    PassportNumber: passenger.isNonCitizen ? passenger.idNumber : '',
    GsmArea: passenger.countryCode,
    PassportSerial: '',
    PassportEndDate: '',
    PassportCountry: '',
    FFNumber: '',
  }));
