import { localDay } from '@/core/helpers/stay';
import type { ReservationBooking } from '@/core/records/reservation';
import type { ContinueReservationRequest } from '@/core/records/reservation-calls';
import type { ReservationCustomerState } from '@/core/store/reservation-customer';

import { possibleBirthDate } from './birth-window';

/** Request that sends the guests to the agency. Of further ones it says no more than their forms show. */
export function continueRequest(
  { bookingId, email, phone, isNewsletter, visaDemand }: ReservationBooking,
  customers: ReservationCustomerState[],
  hasDocuments: boolean,
): ContinueReservationRequest {
  return {
    bookingId,
    bookingEmail: email,
    bookingPhone: phone,
    isNewsletterMember: isNewsletter,
    customers: customers.map((customer, index) => ({
      customerId: customer.id,
      firstName: customer.name,
      lastName: customer.surname,
      birthDate: localDay(index === 0 ? customer.birthDate : possibleBirthDate(customer)),
      gender: customer.gender.id,
      identityCardNumber: index === 0 || hasDocuments ? customer.citizenNo : '',
      passportNumber: index === 0 || hasDocuments ? customer.passportNo : '',
      visaDemand,
      transportPointId: customer.transportPointId ?? '',
    })),
  };
}
