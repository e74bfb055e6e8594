import { beginsWithZero, readPhone, TURKEY } from '@/core/helpers/phone';
import type { ReservationBooking, ReservationTransport } from '@/core/records/reservation';
import type { ReservationCustomerState, TransportPoint } from '@/core/store/reservation-customer';

import { hasTransport, type CustomerInfo } from './guest-checks';

export const noTransportPoint: TransportPoint = { label: '', value: '' };

/** The chosen pick-up point. */
export const chosenPoint = ({ transportPoints, transportPointId }: ReservationCustomerState) =>
  transportPoints.find(({ value }) => value === transportPointId) ?? noTransportPoint;

/** The form of the first guest, who is the agency's contact. */
export interface ContactForm {
  gender: ReservationCustomerState['gender'];
  name: string;
  surname: string;
  isCitizen: boolean;
  /** The two numbers keep their text while the other one is asked for. */
  citizenNo: string;
  passportNo: string;
  callingCode: string;
  phone: string;
  email: string;
  birthDate: Date;
  transportPoint: TransportPoint;
}

export const startContactForm = (customer: ReservationCustomerState): ContactForm => ({
  gender: { id: '', name: '' },
  name: '',
  surname: '',
  isCitizen: true,
  citizenNo: '',
  passportNo: '',
  callingCode: TURKEY,
  phone: '',
  email: '',
  birthDate: customer.birthDate,
  transportPoint: chosenPoint(customer),
});

/** Whether the traveller has begun to fill it in. */
export const isBegun = ({ name, surname, isCitizen, citizenNo, passportNo, phone, email }: ContactForm) =>
  [name, surname, isCitizen ? citizenNo : passportNo, phone, email].some((text) => text.trim());

interface Booked {
  isTour: boolean;
  customer: ReservationCustomerState;
  booking: ReservationBooking;
  transport: ReservationTransport;
}

export function contactInfo(form: ContactForm, { isTour, customer, booking, transport }: Booked): CustomerInfo {
  const { gender, callingCode, phone, transportPoint, ...rest } = form;
  return {
    ...rest,
    genderId: gender.id,
    phone: readPhone(phone, callingCode).whole,
    hasZero: beginsWithZero(phone, callingCode),
    needsTransportPoint: isTour && customer.transportPoints.length > 0,
    transportPointId: transportPoint.value,
    canSkipIdentityNumber: booking.canSkipIdentityNumber ?? false,
    hasTransport: hasTransport(transport),
  };
}

/** The form as the booking keeps it. */
export function contactGuest({ gender, name, surname, birthDate, transportPoint, ...form }: ContactForm) {
  const { isCitizen } = form;
  return {
    index: 0,
    gender,
    name,
    surname,
    birthDate,
    isCitizen,
    citizenNo: isCitizen ? form.citizenNo : '',
    passportNo: isCitizen ? '' : form.passportNo,
    transportPointId: transportPoint.value === '' ? null : transportPoint.value,
  };
}
