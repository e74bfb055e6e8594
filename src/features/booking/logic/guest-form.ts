import type { ReservationCustomerState, TransportPoint } from '@/core/store/reservation-customer';

import { possibleBirthDate } from './birth-window';
import { chosenPoint } from './contact-form';
import { isIdentityNumber, numbersOf, type Identity } from './identity';

/** The form of every guest but the first. */
export interface GuestForm extends Identity {
  gender: ReservationCustomerState['gender'];
  name: string;
  surname: string;
  birthDate: Date;
  transportPoint: TransportPoint;
}

export function startGuestForm(customer: ReservationCustomerState): GuestForm {
  const { gender, name, surname, isCitizen, citizenNo, passportNo } = customer;
  return {
    gender,
    name,
    surname,
    birthDate: possibleBirthDate(customer),
    isCitizen,
    documentNo: isCitizen ? citizenNo : passportNo,
    transportPoint: chosenPoint(customer),
  };
}

export interface GuestNeeds {
  /** Whether an identity or passport number is needed, as for flights, transfers and tours. */
  document: boolean;
  transportPoint: boolean;
}

/** First error of the form. */
export function findFormFault(form: GuestForm, needs: GuestNeeds): string | undefined {
  const { gender, name, surname, isCitizen, documentNo, transportPoint } = form;
  if (!gender.id || !name || !surname) return 'Lütfen tüm alanları doldurunuz.';
  if (needs.document && isCitizen && !isIdentityNumber(documentNo)) return 'Lütfen geçerli bir T.C. Kimlik No giriniz.';
  if (needs.document && !isCitizen && documentNo.length < 2) return 'Lütfen geçerli bir pasaport numarası giriniz.';
  if (needs.transportPoint && transportPoint.value === '') return 'Lütfen bineceğiniz yeri seçiniz.';
  return undefined;
}

/** The form as the booking keeps it. */
export function savedGuest(index: number, form: GuestForm, needs: GuestNeeds) {
  const { gender, name, surname, birthDate, isCitizen, transportPoint } = form;
  const { identityNo: citizenNo, passportNo } = numbersOf(form);
  return {
    ...{ index, gender, name, surname, birthDate },
    ...(needs.document && { isCitizen, citizenNo, passportNo }),
    ...(needs.transportPoint && { transportPointId: transportPoint.value }),
  };
}
