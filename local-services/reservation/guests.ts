/*
 * Sets up the guests of a product, describes the data and services each is asked for, and checks
 * the forms they send back. Guests are numbered from 1 with the adults first, and a child's age is
 * found by that number, so the order must stay the same throughout. The range of birth dates sent
 * with the form is worked out again when the form is read. The chosen extras matter as well:
 * transport makes a document necessary, and a honeymoon offer a couple.
 */
import type { ContinueReservationCustomer, ExpectedGuest } from '@/core/records/reservation-calls';
import { today } from '../hotels/stay';
import { text } from '../member/state';
import { Refusal } from '../route';
import type { BookedGuest, Booking } from './booking';
import type { Service } from './data/extras';
import { fromLira } from './money';
import type { Product } from './product';

/**
 * Blank strings stand in until `readGuests` fills them from the forms.
 */
const nameless = { firstName: '', lastName: '', birthDate: '', gender: '', passport: '' };

/** Guests, adults first, as the price counts them. */
export const guestsOf = ({ adults, childAges }: Product): BookedGuest[] =>
  Array.from({ length: adults + childAges.length }, (_, i) => ({
    ...nameless,
    id: i + 1,
    type: i < adults ? 'adult' : 'child',
  }));

/**
 * Counts in UTC, as a date without a time is parsed in UTC, so the local time zone can't move the
 * day. 29 February becomes 1 March in a year that lacks it.
 */
function yearsBefore(day: string, years: number) {
  const date = new Date(day);
  date.setUTCFullYear(date.getUTCFullYear() - years);
  return date;
}

/** Possible birth dates of a child: it may have reached its age already, or do so on the day of arrival. */
function birthDates({ checkIn }: Product, age: number) {
  // The added day leaves out a child who is a year older today. With today 2025-06-10, arrival on
  // 2025-07-20 and age 5, the range is 2019-06-11 to 2020-07-20: one born on 2019-06-10 turns 6
  // today.
  const start = yearsBefore(today(), age + 1);
  start.setUTCDate(start.getUTCDate() + 1);
  const toDay = (date: Date) => date.toISOString().slice(0, 10);
  return { startBirthDate: toDay(start), endBirthDate: toDay(yearsBefore(checkIn, age)) };
}

/**
 * A service for the "first" goes to guest 1 alone, so it is offered once for a booking, whatever
 * the number of guests.
 */
export const isOffered = ({ of }: Service, { id, type }: BookedGuest) => (of === 'first' ? id === 1 : of === type);

/** Data that the services require of each guest. */
export function expectGuests({
  product,
  guests,
  extras,
}: Pick<Booking, 'product' | 'guests' | 'extras'>): ExpectedGuest[] {
  const { services, pickUpPoints, adults, childAges, currency } = product;
  return guests.map((guest, i) => {
    // Prices are turned from lira into the currency of the product, and `isAdded` is looked up for
    // this very guest.
    const options = services
      .filter((service) => isOffered(service, guest))
      .map(({ id, name, description, price, isMandatory = false }) => ({
        id,
        name,
        description,
        price: fromLira(price, currency).amount,
        currencyCode: currency,
        isMandatory,
        isAdded: extras.services.some(({ customerId, serviceId }) => customerId === guest.id && serviceId === id),
      }));
    // Children's ages have their own index: with two adults, the third guest (i = 2) has
    // `childAges[0]`. For adults `false` is spread, which adds no birth dates.
    return {
      id: guest.id,
      type: guest.type,
      extraServices: options.length ? [{ id: guest.id, name: 'Ek Hizmetler', options }] : [],
      transportPoints: pickUpPoints.length ? pickUpPoints : undefined,
      ...(guest.type === 'child' && birthDates(product, childAges[i - adults]!)),
    };
  });
}

type Form = Partial<ContinueReservationCustomer>;

/** Whether an identity or passport number is needed: for flights, transfers and tours. */
const needsDocument = ({ product, extras }: Booking) =>
  product.type === 'tour' || Object.values(extras.transport).some(Boolean);

/** Errors of a guest's form; the first that applies counts. */
const faults: [fails: (form: Form, guest: BookedGuest, booking: Booking) => boolean, message: string][] = [
  [
    ({ firstName, lastName }, { id }, booking) =>
      !(text(firstName) && text(lastName)) && !(id > 1 && booking.product.isInformal && !needsDocument(booking)),
    'adı ve soyadı eksik.',
  ],
  [
    ({ identityCardNumber, passportNumber }, _, booking) =>
      needsDocument(booking) && !text(identityCardNumber) && !text(passportNumber),
    'kimlik veya pasaport numarası eksik.',
  ],
  [
    ({ birthDate }, { id, type }, { product }) => {
      // Adults have no age to compare with. For a child the id starts at 1: with two adults, guest
      // 3 has `childAges[3 - 1 - 2]`, the first.
      if (type === 'adult') return false;
      const { startBirthDate, endBirthDate } = birthDates(product, product.childAges[id - 1 - product.adults]!);
      // Text comparison follows the calendar for dates written as YYYY-MM-DD. An empty date sorts
      // before the start and is refused too.
      return text(birthDate) < startBirthDate || text(birthDate) > endBirthDate;
    },
    'doğum tarihi, seçilen çocuk yaşına uymuyor.',
  ],
  [
    ({ transportPointId }, _, { product }) =>
      product.pickUpPoints.length > 0 && !product.pickUpPoints.some(({ id }) => text(id) === text(transportPointId)),
    'biniş yeri seçilmemiş.',
  ],
];

/** Reads the guests' forms; a refusal names the first that isn't complete. */
export function readGuests(booking: Booking, forms: unknown): BookedGuest[] {
  // Walks through the guests of the booking, not the forms: a guest without a form is checked as
  // if it were empty, and a form for an unknown guest is ignored.
  const sent: Form[] = Array.isArray(forms) ? forms : [];
  const guests = booking.guests.map((guest) => {
    const form = sent.find(({ customerId }) => text(customerId) === text(guest.id)) ?? {};
    // The order of `faults` decides which message is shown when several apply.
    const fault = faults.find(([fails]) => fails(form, guest, booking));
    if (fault) throw new Refusal(`${guest.id}. kişinin ${fault[1]}`);
    // Makes new guests and leaves the booking alone; the caller stores them once everything has
    // passed. An identity number goes before a passport number.
    return {
      ...guest,
      firstName: text(form.firstName),
      lastName: text(form.lastName),
      birthDate: text(form.birthDate),
      gender: text(form.gender),
      passport: text(form.identityCardNumber) || text(form.passportNumber),
    };
  });
  const isHoneymoon = booking.product.offers.some(
    ({ id, rule }) => rule === 'honeymoon' && booking.extras.offers.includes(id),
  );
  // Sorting makes the order of the guests irrelevant: M and F give "FM" either way, while two men
  // give "MM" and are refused.
  const couple = guests.map(({ gender }) => gender).sort();
  if (isHoneymoon && couple.join('') !== 'FM')
    throw new Refusal('Balayı rezervasyonlarında 1 erkek 1 kadın seçilmelidir.');
  return guests;
}
