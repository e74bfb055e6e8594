import { localDay } from '@/core/helpers/stay';
import type { ReservationBooking } from '@/core/records/reservation';
import type { ContinueReservationRequest } from '@/core/records/reservation-calls';
import type { ReservationCustomerState } from '@/core/store/reservation-customer';

/** Request that sends the guests to the agency. */
export function continueRequest(
  { bookingId, email, phone, isNewsletter, visaDemand }: ReservationBooking,
  customers: ReservationCustomerState[],
): ContinueReservationRequest {
  return {
    bookingId,
    bookingEmail: email,
    bookingPhone: phone,
    isNewsletterMember: isNewsletter,
    customers: customers.map((customer) => ({
      customerId: customer.id,
      firstName: customer.name,
      lastName: customer.surname,
      birthDate: localDay(customer.birthDate),
      gender: customer.gender.id,
      identityCardNumber: customer.citizenNo,
      passportNumber: customer.passportNo,
      visaDemand,
      transportPointId: customer.transportPointId ?? '',
    })),
  };
}
