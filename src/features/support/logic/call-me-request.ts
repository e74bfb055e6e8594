/*
 * Turns the values of the call-back form into the request for a call. The context is first brought
 * up to date by withSearch, then joined with the values and the sender's details in
 * mapFormToPayload. Neither checks the form: wrong values pass through, except a booking number
 * that isn't one, which is dropped.
 */
import { readPhone } from '@/core/helpers/phone';
import type { CallMeRequest } from '@/core/records/forms';
import type { CallMeContext } from '@/core/records/hotel-page';
import type { AccommodationDate, CustomerCounts } from '@/core/records/hotel-search';

import { isBookingNumber, topicOf, type CallMeFormValues } from './call-me-form';

/** Context of the call; the current search wins over what the form was opened with. */
export const withSearch = (
  context: CallMeContext,
  { firstDay, endDay }: AccommodationDate,
  { adults, children }: CustomerCounts,
): CallMeContext => ({
  ...context,
  checkInDate: firstDay || context.checkInDate,
  checkOutDate: endDay || context.checkOutDate,
  adult: String(adults),
  child: String(children),
});

/**
 * "+90" and "532 123 45 67" give "+905321234567".
 */
export const phoneToCall = ({ phonePrefix, phoneNumber }: CallMeFormValues) =>
  readPhone(phoneNumber, phonePrefix).whole;

interface Sender {
  ip?: string;
  /** Code by which the traveller has confirmed the phone. */
  otpCode?: string;
}

/**
 * Defaults stand in for what is empty or missing. A search without children still goes out as "0",
 * because "0" is a text that isn't empty; only a context without a count gives "1".
 */
export function mapFormToPayload(
  values: CallMeFormValues,
  context: CallMeContext,
  { ip, otpCode }: Sender,
): CallMeRequest {
  // The topic isn't consulted for the booking number: one left from an earlier topic would be sent
  // too, which is why fieldsToReset has to empty it.
  const { topic, topicDetail, reservationNumber } = values;
  return {
    firstName: values.name.trim(),
    lastName: values.surname.trim(),
    hotelName: context.hotelName || '',
    checkInDate: context.checkInDate || '',
    checkOutDate: context.checkOutDate || '',
    adult: context.adult || '1',
    child: context.child || '1',
    topic,
    topicId: topicOf(topic)?.id ?? '',
    topicDetail,
    ...(isBookingNumber(reservationNumber) && { bkgNumber: Number(reservationNumber) }),
    phoneNumber: phoneToCall(values),
    email: context.email || '',
    note: values.description,
    formReferrer: context.formReferrer || '7',
    ip: ip || '',
    os: 'ANDROID',
    lastViewedProducts: context.lastViewedProducts || '',
    OTPCode: otpCode || '',
    kvkk: values.explicitConsent,
    etki: values.commercialConsent,
    phoneInfo: values.phoneConsent,
    smsInfo: values.smsConsent,
  };
}
