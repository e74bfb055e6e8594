/*
 * Answers the calls of the guest step of checkout: it opens a booking for a product, then stores
 * the extras, the guests' forms, a note and invoice data in it. Calls that alter the extras share
 * `change`, which asks for an open booking, merges the altered part and answers the price summed
 * up anew. Opening comes first, as the later calls look up the booking it has added. The e-mail
 * address stored with the forms matters beyond this step, because payment is refused without it.
 */
import { isDeepStrictEqual } from 'node:util';

import type {
  AddNoteAnswer,
  AddressInfo,
  AirportResult,
  PriceAnswer,
  ReservationInitResult,
} from '@/core/records/reservation-calls';
import { searchAirports } from '../flights/airports';
import { citiesOf, countries } from '../member/data/places';
import { callerOf, text } from '../member/state';
import { Refusal, type Call, type Route } from '../route';
import { addBooking, findBooking, openBookingOf, refuseUnlessOpen, type Booking, type Extras } from './booking';
import { taxOffices } from './data/tax-offices';
import { expectGuests, guestsOf, isOffered, readGuests } from './guests';
import { fromLira } from './money';
import { summarize } from './price';
import { findProduct } from './product';
import { chooseFlights, chooseTransfers, findPackage, searchFlights, searchTransfers } from './transport';

type Body = Call['body'];

/**
 * The answer is built from the stored booking, so its price and the `isAdded` marks of the
 * services already count the mandatory ones.
 */
function open(body: Body): ReservationInitResult {
  const product = findProduct(body.priceId);
  const guests = guestsOf(product);
  // Mandatory services are put in at the start, one entry for each guest to whom they are offered,
  // since `readService` refuses to add or remove them later. For two adults and a child, a
  // mandatory service for adults gives two entries, for guests 1 and 2.
  const services = guests.flatMap((guest) =>
    product.services
      .filter((service) => service.isMandatory && isOffered(service, guest))
      .map(({ id }) => ({ customerId: guest.id, serviceId: id })),
  );
  // A call may name one price or a list of them; `flat` and `join` store both as one string, such
  // as "a,b".
  const booking = addBooking({
    priceId: [body.priceId].flat().join(),
    product,
    guests,
    extras: { services, offers: [], isInsured: false, transport: findPackage(body) },
    memberId: callerOf(body)?.id,
  });
  // The browser gets the offers without their percentage, and the insurance, kept in lira, in the
  // currency of the product.
  const { offers, insurance, currency } = product;
  return {
    bookingId: booking.id,
    priceSummary: summarize(booking),
    customerDetail: {
      actions: offers.length ? offers.map(({ off, ...offer }) => offer) : undefined,
      insurance: insurance
        ? {
            name: 'İptal Güvence Paketi',
            enabled: false,
            price: fromLira(insurance, currency).amount,
            currencyCode: currency,
          }
        : undefined,
      rooms: [{ customers: expectGuests(booking) }],
    },
  };
}

/** A call that adds something to the open booking or takes it away, and answers the new price. */
const change = (path: `/${string}`, changed: (booking: Booking, body: Body) => Partial<Extras>): Route => ({
  call: `POST /reservation${path}`,
  // `changed` runs before anything is assigned, so a refusal thrown in it leaves the booking as it
  // was.
  answer({ body }): PriceAnswer {
    const booking = openBookingOf(body);
    // The extras are replaced by a new object, not written into: a payment waiting at the bank
    // holds the object it was priced with, and must keep it unchanged.
    booking.extras = { ...booking.extras, ...changed(booking, body) };
    return { priceSummary: summarize(booking) };
  },
});

type ChosenService = Extras['services'][number];

/** The service that a call names for one of the guests. */
function readService({ product, guests }: Booking, named: unknown): ChosenService {
  // Missing data becomes an empty object, so that it ends in a refusal and not in a TypeError.
  const { customerId, serviceId } = (named ?? {}) as Body;
  const guest = guests.find(({ id }) => text(id) === text(customerId));
  const service = product.services.find(({ id }) => text(id) === text(serviceId));
  if (!guest || !service || !isOffered(service, guest)) throw new Refusal('Bu hizmet bu misafir için sunulmuyor.');
  // This holds for adding as well as removing, because both calls read their service here.
  if (service.isMandatory) throw new Refusal(`${service.name} zorunlu bir hizmettir.`);
  return { customerId: guest.id, serviceId: service.id };
}

/**
 * Gives a new list without that service for that guest; the same service stays booked for the
 * others. The order of the parameters lets it serve as a reducer too.
 */
const without = (services: ChosenService[], { customerId, serviceId }: ChosenService) =>
  services.filter((each) => each.customerId !== customerId || each.serviceId !== serviceId);

/**
 * Gives the other chosen offers along with the id: adding appends the id to them, so an offer is
 * never listed twice, and removing keeps just them.
 */
function findOffer({ product, extras }: Booking, { actionId }: Body) {
  const offer = product.offers.find(({ id }) => text(id) === text(actionId));
  if (!offer) throw new Refusal('Bu kampanya rezervasyonunuz için geçerli değil.');
  return { id: offer.id, others: extras.offers.filter((id) => id !== offer.id) };
}

/** The note is refused inside a successful answer. */
function checkNote(note: string): AddNoteAnswer {
  // Both limits are allowed themselves: 5 and 600 characters pass. An empty note is refused as
  // well, so this call can't clear one.
  if (note.length < 5 || note.length > 600) return { errCode: 1, errMessage: 'Not 5-600 karakter arasında olmalıdır.' };
  // Looks for 13 digits in a row, each followed by at most one space or hyphen: "4111 1111 1111 1"
  // is caught, a phone number of 11 digits is not.
  return /(?:\d[ -]?){13}/.test(note)
    ? { errCode: 2, errMessage: 'Güvenliğiniz için lütfen notunuza kart numarası yazmayınız.' }
    : {};
}

export const guestStep: Route[] = [
  { call: 'POST /reservation/init-reservation', answer: ({ body }) => open(body) },
  {
    call: 'POST /reservation/continue-reservation',
    // Uses `findBooking`, not `openBookingOf`, because a booking that is no longer open may still
    // get the same data again.
    answer({ body }): PriceAnswer {
      const booking = findBooking(body);
      const email = text(body.bookingEmail).toLowerCase();
      if (!/^\S+@\S+\.\S+$/.test(email)) throw new Refusal('Geçerli bir e-posta adresi giriniz.');
      const contact = { email, phone: text(body.bookingPhone), guests: readGuests(booking, body.customers) };
      // Repeating the same data is allowed: a traveller who waits for the answer to a payment may come back to this
      // step.
      if (!isDeepStrictEqual({ ...booking, ...contact }, booking)) refuseUnlessOpen(booking);
      // Stored only after every check, so a refusal keeps the data sent before.
      Object.assign(booking, contact);
      return { priceSummary: summarize(booking) };
    },
  },

  change('/add-additional-service', (booking, { list }) => {
    // The whole list is read before any of it is stored: one wrong entry refuses them all.
    // Anything but a list counts as empty.
    const added = (Array.isArray(list) ? list : []).map((each) => readService(booking, each));
    // Each added service is first taken out of the stored ones, so adding service 11 for guest 1
    // again replaces the entry and doesn't charge it twice.
    return { services: [...added.reduce(without, booking.extras.services), ...added] };
  }),
  change('/remove-additional-service', (booking, body) => ({
    services: without(booking.extras.services, readService(booking, body)),
  })),
  change('/add-insurance', ({ product }) => {
    if (!product.insurance) throw new Refusal('Bu rezervasyona iptal güvencesi eklenemiyor.');
    return { isInsured: true };
  }),
  change('/remove-insurance', () => ({ isInsured: false })),
  change('/add-action', (booking, body) => {
    const { id, others } = findOffer(booking, body);
    return { offers: [...others, id] };
  }),
  change('/remove-action', (booking, body) => ({ offers: findOffer(booking, body).others })),
  {
    call: 'POST /reservation/add-note',
    answer({ body }) {
      const booking = openBookingOf(body);
      const note = text(body.note);
      // A refused note isn't stored, and the one before it stays.
      const answer = checkNote(note);
      if (!answer.errCode) booking.note = note;
      return answer;
    },
  },
  {
    call: 'POST /reservation/add-invoice-info',
    answer({ body }) {
      const invoice = (body.invoiceInfo ?? {}) as Booking['invoice'];
      // Checked before the booking is looked up. A call without invoice data fails here too, as
      // one without an address.
      if (!text(invoice?.email)) throw new Refusal('Fatura için bir e-posta adresi gereklidir.');
      openBookingOf(body).invoice = invoice;
      return {};
    },
  },

  { call: 'GET /reservation/tax-list', answer: () => taxOffices },
  { call: 'POST /common/address-info', answer: (): AddressInfo => ({ countries, cities: citiesOf('1') }) },
  {
    call: 'POST /common/search-airport',
    answer: ({ body }): AirportResult => ({ airports: searchAirports(body.term) }),
  },

  { call: 'POST /reservation/search-flight', answer: ({ body }) => searchFlights(openBookingOf(body), body) },
  { call: 'POST /reservation/search-transfer', answer: ({ body }) => searchTransfers(openBookingOf(body), body) },
  change('/add-flight', ({ extras }, body) => ({ transport: { ...extras.transport, ...chooseFlights(body) } })),
  change('/remove-flight', ({ extras }) => ({
    transport: { ...extras.transport, departureFlight: undefined, returnFlight: undefined },
  })),
  change('/add-transfer', ({ extras }, body) => ({ transport: { ...extras.transport, ...chooseTransfers(body) } })),
  change('/remove-transfer', ({ extras }) => ({
    transport: { ...extras.transport, departureTransfer: undefined, returnTransfer: undefined },
  })),
];
