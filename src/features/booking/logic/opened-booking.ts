import { CurrencyDisplay } from '@/core/helpers/labels';
import type { AdditionalServiceGroup, CancellationInsuranceInfo, ReservationBooking } from '@/core/records/reservation';
import type { ExpectedGuest, ReservationInitResult } from '@/core/records/reservation-calls';
import { ReservationCustomerState } from '@/core/store/reservation-customer';

import { isPrice } from './price-rows';

type CustomerDetail = NonNullable<ReservationInitResult['customerDetail']>;

/** Hotels of this contract do without identity numbers while the booking is small. */
const INFORMAL_CONTRACT = 5;
const INFORMAL_UNTIL = 5000;

function insuranceOf({ insurance }: CustomerDetail): CancellationInsuranceInfo {
  return {
    hasInsurance: Boolean(insurance?.name),
    enabled: Boolean(insurance?.name && insurance.enabled),
    price: (insurance?.name && insurance.price) || 0,
    currency: (insurance?.name && insurance.currencyCode) || CurrencyDisplay.TL,
  };
}

const groupsOf = ({ extraServices = [] }: ExpectedGuest): AdditionalServiceGroup[] =>
  extraServices
    .map(({ id, name, options = [] }) => ({
      id,
      name,
      additionalServices: options.map(({ currencyCode, isMandatory = false, isAdded = false, ...option }) => ({
        ...option,
        currency: currencyCode,
        isMandatory,
        isSelected: isAdded,
      })),
    }))
    .filter(({ additionalServices }) => additionalServices.length > 0);

/** Adults are numbered by their position among all guests, children among the children. */
function customersOf(guests: ExpectedGuest[], childAges: number[]) {
  let children = 0;
  return guests.map((guest, index) => {
    const isChild = guest.type === 'child';
    const age = isChild ? (childAges[children] ?? 0) : 0;
    const title = isChild ? `${++children}. Çocuk` : `${index + 1}. Kişi`;
    return new ReservationCustomerState(
      guest.id,
      guest.type,
      age,
      groupsOf(guest),
      title,
      guest.transportPoints?.map(({ id, name, time }) => ({ label: time ? `${name} (${time})` : name, value: id })),
      guest.startBirthDate,
      guest.endBirthDate,
    );
  });
}

interface Search {
  childAges: number[];
  /** Contract of the hotel; none for a tour. */
  contractType?: string | number;
}

/** State of the checkout, from the answer that opens the booking. Throws when it lacks the booking, its guests or its price. */
export function openedBooking(
  { bookingId, priceSummary, customerDetail }: ReservationInitResult,
  { childAges, contractType }: Search,
) {
  const guests = customerDetail?.rooms?.[0]?.customers;
  if (!bookingId || !customerDetail || !guests?.length) throw new Error('An answer without a booking for its guests');
  if (!isPrice(priceSummary)) throw new Error('An answer without a price');
  const actions = (customerDetail.actions ?? []).map((action) => ({ ...action, canBeAdded: true }));
  const booking: ReservationBooking = {
    bookingId,
    reservationNo: '',
    phone: '',
    email: '',
    invoice: null,
    isNewsletter: false,
    visaDemand: false,
    cancellationInsurance: insuranceOf(customerDetail),
    actions: actions.length ? actions : null,
    selectedActions: [],
    canSkipIdentityNumber: Number(contractType) === INFORMAL_CONTRACT && priceSummary.totalAmount <= INFORMAL_UNTIL,
  };
  return { booking, customers: customersOf(guests, childAges), priceSummary };
}
