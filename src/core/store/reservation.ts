/*
 * Holds all that is known of one booking on its way from the chosen product to the confirmation. A
 * hotel or tour is stored first; storing the booking with its guests and price then sets the
 * countdown running. Payment methods are offered, one of them is chosen, and the card,
 * installment, trigger and status gather around that choice until the summary arrives. Reducers
 * write to drafts of plain data, but guests and payment methods are class instances and must be
 * replaced by changed copies. The countdown's arithmetic and its interval are left to the helpers
 * of reservation-countdown, and the selectors read the slice under the root key `reservation`.
 */
import { createNextState, createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { CurrencyDisplay } from '@/core/helpers/labels';
import type { ReservationType } from '@/core/records/hotel-page';
import type { Journey } from '@/core/records/package-transport';
import type {
  CheckoutStep,
  HotelReservationProduct,
  ReservationAction,
  ReservationBankCard,
  ReservationBooking,
  ReservationInvoice,
  ReservationPaymentStatus,
  ReservationPriceSummary,
  ReservationSummary,
  ReservationTransport,
  ReservedHotel,
  ReservedPrice,
  ReservedRoom,
  SelectedInstallmentInfo,
  TourReservationProduct,
} from '@/core/records/reservation';
import type { TourDetail, TourFacility, TourSeason } from '@/core/records/tour';
import {
  type PaymentMethods,
  type PaymentMethodState,
  ReservationPayWithCardState,
  ReservationPayWithHepsiState,
  ReservationPayWithNoCreditCardState,
  ReservationPayWithWorldState,
} from '@/core/store/payment-methods';
import {
  changeStatus,
  countDown,
  fullHold,
  type ReservationCountdown,
  stopTimer,
} from '@/core/store/reservation-countdown';
import type { ReservationCustomerState } from '@/core/store/reservation-customer';

/**
 * Ids are compared with ===, so the number 1 and the string '1' are different ids.
 */
type Id = string | number;

/**
 * The payment methods lie directly on the state, one key for each, and not in an object of their
 * own. That lets Object.assign lay a whole set of methods over the state.
 */
interface ReservationState extends PaymentMethods {
  reservationType: ReservationType | null;
  /**
   * Its intervalRef is the handle of a live timer. Whoever replaces the countdown by a full one
   * has to stop that timer first, as resetCountdown does.
   */
  reservationCountdown: ReservationCountdown;
  hotel: ReservedHotel;
  /** Dates and guests as they were searched for: the search may be another one before the booking is paid. */
  journey: Journey;
  rooms: ReservedRoom[];
  prices: ReservedPrice[];
  tour: TourDetail;
  tourHotels: TourFacility[];
  tourPrices: TourSeason[];
  booking: ReservationBooking;
  customers: ReservationCustomerState[];
  reservationNote: string;
  transport: ReservationTransport;
  priceSummary: ReservationPriceSummary;
  /** The last price that was told for paying all at once, by no plan of a card. */
  wholePrice: ReservationPriceSummary;
  /** Club points that pay a part of the booking. */
  zvPoint: number;
  couponCode: string | null;
  bankCard: ReservationBankCard | null;
  /** The very object that one of the method keys holds. */
  selectedPaymentOption: PaymentMethodState | null;
  installmentId: Id | null;
  selectedInstallmentInfo: SelectedInstallmentInfo | null;
  /** Makes the card form and the installment chooser deliver their data, and the payment step pay. */
  paymentTrigger: boolean;
  paymentStatus: ReservationPaymentStatus | null;
  reservationSummary: ReservationSummary;
}

/**
 * Asks only for the key this slice lives under, so the selectors accept any root state that has
 * it.
 */
type Root = { reservation: ReservationState };

/**
 * One constant serves both the initial state and each removal. Later reducers change it through a
 * draft, which leaves this object as it is.
 */
const noTransport: ReservationTransport = {
  departureAirport: null,
  returnAirport: null,
  departureFlight: null,
  returnFlight: null,
  departureTransfer: null,
  returnTransfer: null,
};

/**
 * Blank ground for an invoice whose tax office is given before anything else. It has no taxOffice
 * and no type, so whoever uses it must add both.
 */
const emptyInvoice = {
  firstName: '',
  lastName: '',
  email: '',
  identityNumber: '',
  address: '',
  country: '',
  city: '',
  area: '',
  taxNumber: '',
  companyName: '',
  passportNumber: '',
};

/**
 * One default instance of each method, made when the module loads and shared by every reset. Edits
 * must go through `changed`: a write into an instance would alter the defaults themselves.
 */
const notOffered: PaymentMethods = {
  payWithCard: new ReservationPayWithCardState(),
  payWithHepsi: new ReservationPayWithHepsiState(),
  payWithWorld: new ReservationPayWithWorldState(),
  payWithNoCreditCard: new ReservationPayWithNoCreditCardState(),
};

/**
 * What belongs to one choice of method and is dropped with it. The choice itself is not among
 * these fields, so each reducer that spreads them sets selectedPaymentOption too.
 */
const noPayment = {
  bankCard: null,
  installmentId: null,
  selectedInstallmentInfo: null,
  paymentStatus: null,
  paymentTrigger: false,
};

/**
 * Stands for both prices at the start. Since a price is replaced as a whole, the two can share
 * this object until the first one is told.
 */
const noPrice: ReservationPriceSummary = {
  totalAmount: 0,
  localTotalAmount: 0,
  accommodationAmount: 0,
  discounts: [],
  totalAdditionalServices: 0,
  localTotalAdditionalServices: 0,
  transportInfo: { type: '', personCount: 0, price: 0, localPrice: 0 },
  insurancePrice: 0,
  localInsurancePrice: 0,
  partialPaymentInfo: { amount: 0, remainingAmount: 0, localAmount: 0, localRemainingAmount: 0 },
  currencyCode: CurrencyDisplay.TL,
  localCurrencyCode: CurrencyDisplay.TL,
  tourAmount: 0,
  localTourAmount: 0,
};

/**
 * Also the source that clearReservationState and removeReservationPaymentInfo reset from, so a new
 * field added here is cleared with the rest unless it is picked out there.
 */
const initialState: ReservationState = {
  reservationType: null,
  reservationCountdown: fullHold,
  hotel: {
    id: '',
    name: '',
    city: '',
    area: '',
    mealType: '',
    contractType: 1,
    type: '',
    amount: 0,
    currency: CurrencyDisplay.TL,
  },
  journey: {
    stay: { firstDay: '', endDay: '', firstDayText: '', endDayText: '', dateText: '', nights: 0, nightsText: '' },
  },
  rooms: [],
  prices: [],
  tour: {},
  tourHotels: [],
  tourPrices: [],
  booking: {
    bookingId: '',
    phone: '',
    email: '',
    isNewsletter: false,
    visaDemand: false,
    invoice: null,
    reservationNo: '',
    cancellationInsurance: { hasInsurance: false, enabled: false, price: 0, currency: CurrencyDisplay.TL },
    actions: null,
    selectedActions: [],
  },
  customers: [],
  reservationNote: '',
  transport: noTransport,
  priceSummary: noPrice,
  wholePrice: noPrice,
  zvPoint: 0,
  couponCode: null,
  ...notOffered,
  ...noPayment,
  selectedPaymentOption: null,
  reservationSummary: { payments: [], extraServices: [], flights: [], transfers: [], busses: [] },
};

/** Guests and payment methods are class instances, which updates do not copy by themselves. */
const changed = <Instance extends object>(instance: Instance, change: Partial<Instance>): Instance =>
  Object.assign(Object.create(Object.getPrototypeOf(instance)), instance, change);

/** The chosen method stays one object with its key. */
function setMethod<Key extends keyof PaymentMethods>(state: ReservationState, key: Key, method: ReservationState[Key]) {
  // The comparison must come before the key is written, since afterwards the old object could no
  // longer be recognised. If the card is chosen and its paymentType turns 'partial', both the key
  // and the choice move to the new card; if Hepsi is edited meanwhile, the choice stays where it
  // is.
  if (state.selectedPaymentOption === state[key]) state.selectedPaymentOption = method;
  state[key] = method;
}

/**
 * Serves as a reducer of its own and as a step of clearReservationState.
 */
function resetCountdown(state: ReservationState) {
  // Must run while the old handle is still in the state. Once fullHold is in place the handle is
  // gone, and the interval would go on ticking on the next hold.
  stopTimer(state.reservationCountdown);
  state.reservationCountdown = fullHold;
}

/**
 * What a guest's form delivers. The four picked fields are written as given; an optional one has
 * its own rule for being left out.
 */
interface CustomerInfo extends Pick<ReservationCustomerState, 'name' | 'surname' | 'gender' | 'birthDate'> {
  /** Index of the guest in the list. */
  index: number;
  /**
   * Counts as true when left out, even if the guest was stored as no citizen before.
   */
  isCitizen?: boolean;
  citizenNo?: string;
  passportNo?: string;
  /**
   * Null or left out keeps the point the guest already has, so this cannot be used to remove one.
   */
  transportPointId?: Id | null;
}

export const reservationSlice = createSlice({
  name: 'reservation',
  initialState,
  reducers: {
    setReservationCountdown(state, { payload }: PayloadAction<ReservationCountdown>) {
      state.reservationCountdown = payload;
    },
    removeReservationCountdown: resetCountdown,
    setReservationCountdownScreen(state, { payload }: PayloadAction<CheckoutStep>) {
      state.reservationCountdown.screen = payload;
    },
    // Goes through changeStatus instead of setting the field, because time has to be accounted for
    // when the status turns. Ten seconds active and two minutes pending leave 590 of 600.
    setReservationCountdownStatus(state, { payload }: PayloadAction<ReservationCountdown['status']>) {
      changeStatus(state.reservationCountdown, payload);
    },
    // Called by each tick, but takes off the time that has passed on the clock, not one second per
    // call. After a sleep of 100 seconds, the next one-second tick lowers the counter by 101, and
    // it can go below zero.
    decreaseReservationCountdownCounter(state) {
      countDown(state.reservationCountdown);
    },
    // The caller starts the interval and hands its handle over here, so that a later reset can end
    // it.
    setReservationCountdownIntervalRef(state, { payload }: PayloadAction<ReservationCountdown['intervalRef']>) {
      state.reservationCountdown.intervalRef = payload;
    },
    removeReservationCountdownIntervalRef(state) {
      stopTimer(state.reservationCountdown);
    },

    // Replaces the product only. Guests, booking, payment and countdown stay as they are until
    // clearReservationState or a later step changes them.
    setReservationHotel(state, { payload }: PayloadAction<HotelReservationProduct & { journey: Journey }>) {
      state.reservationType = payload.reservationType;
      state.hotel = payload.hotel;
      state.journey = payload.journey;
      state.rooms = payload.rooms;
      state.prices = payload.prices;
    },
    // The fields of a hotel are not emptied here, nor those of a tour by setReservationHotel.
    setReservationTour(state, { payload }: PayloadAction<TourReservationProduct>) {
      state.reservationType = payload.reservationType;
      state.tour = payload.tour;
      state.tourHotels = payload.tourHotels;
      state.tourPrices = payload.tourPrices;
    },
    /** The last confirmation still shows its summary and instalments. */
    clearReservationState(state) {
      // Taken out before the initial state is laid over everything, then put back as the last
      // source, which wins over the earlier ones.
      const { selectedInstallmentInfo, reservationSummary } = state;
      // Needed although initialState brings a full hold of its own: the assignment below would
      // only overwrite the handle and leave the interval running.
      resetCountdown(state);
      Object.assign(state, initialState, { selectedInstallmentInfo, reservationSummary });
    },

    setBookingReservationCustomers(
      state,
      {
        payload,
      }: PayloadAction<
        Pick<ReservationState, 'booking' | 'customers' | 'priceSummary'> & { transport?: Partial<ReservationTransport> }
      >,
    ) {
      state.booking = payload.booking;
      state.customers = payload.customers;
      state.priceSummary = payload.priceSummary;
      // Until a price for a card plan is told, the price of the booking is also the price for
      // paying all at once.
      state.wholePrice = payload.priceSummary;
      // Merges instead of replacing: legs that the payload does not name keep their value, and
      // with no transport at all nothing changes.
      Object.assign(state.transport, payload.transport);
      // From here the hold is running. The interval that ticks it is started elsewhere and handed
      // over by setReservationCountdownIntervalRef.
      changeStatus(state.reservationCountdown, 'active');
    },
    setReservationCustomerInfo(state, { payload }: PayloadAction<CustomerInfo>) {
      // Splits off what needs a rule. The defaults apply only to fields that are left out, so a
      // form without citizenNo or passportNo blanks the stored one. The index must not end up on
      // the guest, and `info` is left with name, surname, gender and birthDate.
      const { index, isCitizen = true, citizenNo = '', passportNo = '', transportPointId, ...info } = payload;
      const customer = state.customers[index];
      // An index outside the list is ignored; without this check `changed` would be given
      // undefined.
      if (!customer) return;
      state.customers[index] = changed(customer, {
        ...info,
        isCitizen,
        citizenNo,
        passportNo,
        transportPointId: transportPointId ?? customer.transportPointId,
      });
    },
    setCustomerAdditionalServiceIsSelected(
      state,
      { payload }: PayloadAction<{ customerId: Id; additionalServiceGroupId: Id; serviceId: Id }>,
    ) {
      // Guests with another id are returned as the same objects, so what watches only them sees no
      // change.
      state.customers = state.customers.map((customer) => {
        if (customer.id !== payload.customerId) return customer;
        // The guest is an instance and therefore no draft, so its groups are plain data that may
        // be shared with other guests. A draft of their own lets the line below be written as a
        // change while the old groups stay untouched.
        const additionalServiceGroups = createNextState(customer.additionalServiceGroups, (groups) => {
          const group = groups.find(({ id }) => id === payload.additionalServiceGroupId);
          const service = group?.additionalServices.find(({ id }) => id === payload.serviceId);
          // Switches rather than sets: the same action twice gives the first state again. An
          // unknown group or service leaves the groups as they were.
          if (service) service.isSelected = !service.isSelected;
        });
        return changed(customer, { additionalServiceGroups });
      });
    },
    setReservationEmailPhone(state, { payload }: PayloadAction<{ email: string; phone: string }>) {
      state.booking.email = payload.email;
      state.booking.phone = payload.phone;
    },
    // Unlike setReservationEmailPhone, this decides on the newsletter and the insurance as well: a
    // flag that is left out turns false. Price and currency of the insurance are kept.
    setReservationBookingData(
      state,
      {
        payload,
      }: PayloadAction<{
        email: string;
        phone: string;
        isNewsletter?: boolean;
        cancellationInsuranceEnabled?: boolean;
      }>,
    ) {
      state.booking.email = payload.email;
      state.booking.phone = payload.phone;
      state.booking.isNewsletter = payload.isNewsletter ?? false;
      state.booking.cancellationInsurance.enabled = payload.cancellationInsuranceEnabled ?? false;
    },
    setReservationVisaDemand(state, { payload }: PayloadAction<boolean>) {
      state.booking.visaDemand = payload;
    },
    setReservationActions(state, { payload }: PayloadAction<ReservationAction[] | null>) {
      state.booking.actions = payload;
    },
    setReservationSelectedActions(state, { payload }: PayloadAction<ReservationAction[]>) {
      state.booking.selectedActions = payload;
    },
    setReservationNo(state, { payload }: PayloadAction<string>) {
      state.booking.reservationNo = payload;
    },
    setReservationInvoice(state, { payload }: PayloadAction<ReservationInvoice>) {
      state.booking.invoice = payload;
    },
    setReservationInvoiceTaxOffice(state, { payload }: PayloadAction<Pick<ReservationInvoice, 'taxOffice' | 'type'>>) {
      const { taxOffice, type } = payload;
      // Keeps the name and address already entered and changes these two fields only. With no
      // invoice yet, the rest starts blank.
      state.booking.invoice = { ...(state.booking.invoice ?? emptyInvoice), taxOffice, type };
    },
    setReservationNote(state, { payload }: PayloadAction<string>) {
      state.reservationNote = payload;
    },

    // Replaces all legs at once, whereas setBookingReservationCustomers merges the ones it is
    // given.
    setReservationTransport(state, { payload }: PayloadAction<ReservationTransport>) {
      state.transport = payload;
    },
    removeReservationTransport(state) {
      state.transport = noTransport;
    },
    // Leaves wholePrice alone, so the price for paying at once is still known while priceSummary
    // shows that of a plan.
    setReservationPriceSummary(state, { payload }: PayloadAction<ReservationPriceSummary>) {
      state.priceSummary = payload;
    },
    setReservationWholePrice(state, { payload }: PayloadAction<ReservationPriceSummary>) {
      state.wholePrice = payload;
    },
    setReservationZvPoint(state, { payload }: PayloadAction<number>) {
      state.zvPoint = payload;
    },
    setReservationCouponCode(state, { payload }: PayloadAction<string | null>) {
      state.couponCode = payload;
    },

    /** A choice among the methods offered before is dropped with them. */
    setReservationPaymentOptions(state, { payload }: PayloadAction<Partial<PaymentMethods>>) {
      // The order of the sources matters. All methods first go back to their defaults, then the
      // offered ones are laid on top, so a payload with payWithNoCreditCard alone also withdraws
      // the card. Bank card and installment are not touched here.
      Object.assign(state, notOffered, payload, { selectedPaymentOption: null });
    },
    setReservationPayWithCard(state, { payload }: PayloadAction<ReservationPayWithCardState>) {
      // Goes through setMethod, as every replacement of a single method must: a plain assignment
      // would leave selectedPaymentOption on the old object.
      setMethod(state, 'payWithCard', payload);
    },
    setReservationPayWithHepsi(state, { payload }: PayloadAction<ReservationPayWithHepsiState>) {
      setMethod(state, 'payWithHepsi', payload);
    },
    setReservationPayWithWorld(state, { payload }: PayloadAction<ReservationPayWithWorldState>) {
      setMethod(state, 'payWithWorld', payload);
    },
    setReservationPayWithCardPaymentType(state, { payload }: PayloadAction<'total' | 'partial'>) {
      // A copy and not a write: the instance may be the shared default, and watchers compare
      // objects. `changed` keeps the prototype, so instanceof still tells the kind of method.
      setMethod(state, 'payWithCard', changed(state.payWithCard, { paymentType: payload }));
    },
    setReservationPayWithHepsiPhone(state, { payload }: PayloadAction<string>) {
      setMethod(state, 'payWithHepsi', changed(state.payWithHepsi, { phone: payload }));
    },
    setReservationNoCreditCardConfirmation(state, { payload }: PayloadAction<boolean>) {
      setMethod(state, 'payWithNoCreditCard', changed(state.payWithNoCreditCard, { confirmation: payload }));
    },
    setSelectedPaymentOption(state, { payload }: PayloadAction<PaymentMethodState>) {
      // The payload has to be the object held under its key. An equal copy would be stored too,
      // but setMethod would no longer recognise it and later edits would miss the choice. Card
      // data and installment go even if the same method is chosen again.
      Object.assign(state, noPayment, { selectedPaymentOption: payload });
    },
    removeSelectedPaymentOption(state) {
      Object.assign(state, noPayment, { selectedPaymentOption: null });
    },
    setReservationBankCard(state, { payload }: PayloadAction<ReservationBankCard>) {
      state.bankCard = payload;
    },
    removeReservationBankCard(state) {
      state.bankCard = null;
    },
    setReservationInstallmentId(state, { payload }: PayloadAction<Id | null>) {
      state.installmentId = payload;
    },
    setReservationSelectedInstallmentInfo(state, { payload }: PayloadAction<SelectedInstallmentInfo | null>) {
      state.selectedInstallmentInfo = payload;
    },
    setReservationPaymentTrigger(state, { payload }: PayloadAction<boolean>) {
      state.paymentTrigger = payload;
    },
    setReservationPaymentStatus(state, { payload }: PayloadAction<ReservationPaymentStatus>) {
      state.paymentStatus = payload;
      // The answer lowers the trigger in the same update, so raising it for another try is again a
      // change that watchers can see.
      state.paymentTrigger = false;
    },
    /** Keeps the hold running: a failed payment brings no fresh ten minutes. */
    removeReservationPaymentStatus(state) {
      // The chosen method, the card and the installment stay, so a new try can start from them.
      state.paymentStatus = null;
      state.paymentTrigger = false;
    },
    setReservationSummary(
      state,
      {
        payload,
      }: PayloadAction<ReservationSummary & { reservationNo: string; priceSummary?: ReservationPriceSummary }>,
    ) {
      // The number and the price are split off because they live elsewhere in the state; the rest
      // is the summary as it is stored.
      const { reservationNo, priceSummary, ...summary } = payload;
      state.reservationSummary = summary;
      state.booking.reservationNo = reservationNo;
      // Without a price in the answer, the one shown before remains.
      if (priceSummary) state.priceSummary = priceSummary;
    },
    removeReservationPaymentInfo(state) {
      const { selectedPaymentOption, reservationSummary } = initialState;
      // Drops the summary as well, which clearReservationState keeps, while guests, prices and
      // countdown stay. The defaults come last only for the two fields that the constants do not
      // cover.
      Object.assign(state, notOffered, noPayment, { selectedPaymentOption, reservationSummary });
    },
  },
});

/**
 * The names must match the keys under `reducers`. Each action's type is built from the slice name
 * and that key, such as 'reservation/setReservationNote'.
 */
export const {
  setReservationCountdown,
  removeReservationCountdown,
  setReservationCountdownScreen,
  setReservationCountdownStatus,
  decreaseReservationCountdownCounter,
  setReservationCountdownIntervalRef,
  removeReservationCountdownIntervalRef,
  setReservationHotel,
  setReservationTour,
  clearReservationState,
  setBookingReservationCustomers,
  setReservationCustomerInfo,
  setCustomerAdditionalServiceIsSelected,
  setReservationEmailPhone,
  setReservationBookingData,
  setReservationVisaDemand,
  setReservationActions,
  setReservationSelectedActions,
  setReservationNo,
  setReservationInvoice,
  setReservationInvoiceTaxOffice,
  setReservationNote,
  setReservationTransport,
  removeReservationTransport,
  setReservationPriceSummary,
  setReservationWholePrice,
  setReservationZvPoint,
  setReservationCouponCode,
  setReservationPaymentOptions,
  setReservationPayWithCard,
  setReservationPayWithHepsi,
  setReservationPayWithWorld,
  setReservationPayWithCardPaymentType,
  setReservationPayWithHepsiPhone,
  setReservationNoCreditCardConfirmation,
  setSelectedPaymentOption,
  removeSelectedPaymentOption,
  setReservationBankCard,
  removeReservationBankCard,
  setReservationInstallmentId,
  setReservationSelectedInstallmentInfo,
  setReservationPaymentTrigger,
  setReservationPaymentStatus,
  removeReservationPaymentStatus,
  setReservationSummary,
  removeReservationPaymentInfo,
} = reservationSlice.actions;

/**
 * The selectors hand out the stored value itself and derive nothing, so a result keeps its
 * identity until a reducer changes that part.
 */
export const selectReservationType = (state: Root) => state.reservation.reservationType;
/**
 * The object is new after each tick that changes the counter, so whoever reads it whole is updated
 * that often.
 */
export const selectReservationCountdown = (state: Root) => state.reservation.reservationCountdown;
export const selectReservationHotel = (state: Root) => state.reservation.hotel;
export const selectReservationJourney = (state: Root) => state.reservation.journey;
export const selectReservationRooms = (state: Root) => state.reservation.rooms;
export const selectReservationPrices = (state: Root) => state.reservation.prices;
export const selectReservationTour = (state: Root) => state.reservation.tour;
export const selectReservationTourHotels = (state: Root) => state.reservation.tourHotels;
export const selectReservationTourPrices = (state: Root) => state.reservation.tourPrices;
export const selectBooking = (state: Root) => state.reservation.booking;
export const selectReservationCustomers = (state: Root) => state.reservation.customers;
export const selectReservationNote = (state: Root) => state.reservation.reservationNote;
/**
 * Reaches into the booking; null until an invoice or its tax office is set.
 */
export const selectReservationInvoice = (state: Root) => state.reservation.booking.invoice;
export const selectReservationTransport = (state: Root) => state.reservation.transport;
export const selectReservationPriceSummary = (state: Root) => state.reservation.priceSummary;
export const selectReservationZvPoint = (state: Root) => state.reservation.zvPoint;
export const selectReservationCouponCode = (state: Root) => state.reservation.couponCode;
export const selectReservationWholePrice = (state: Root) => state.reservation.wholePrice;
export const selectReservationBankCard = (state: Root) => state.reservation.bankCard;
/**
 * Null while nothing is chosen. Comparing it by identity with the four methods below tells which
 * one it is.
 */
export const selectReservationSelectedPaymentOption = (state: Root) => state.reservation.selectedPaymentOption;
export const selectReservationPayWithCard = (state: Root) => state.reservation.payWithCard;
export const selectReservationPayWithHepsi = (state: Root) => state.reservation.payWithHepsi;
export const selectReservationPayWithWorld = (state: Root) => state.reservation.payWithWorld;
export const selectReservationPayWithNoCreditCard = (state: Root) => state.reservation.payWithNoCreditCard;
export const selectReservationInstallmentId = (state: Root) => state.reservation.installmentId;
export const selectReservationSelectedInstallmentInfo = (state: Root) => state.reservation.selectedInstallmentInfo;
export const selectReservationPaymentTrigger = (state: Root) => state.reservation.paymentTrigger;
export const selectReservationPaymentStatus = (state: Root) => state.reservation.paymentStatus;
/**
 * Still holds the last confirmation after clearReservationState; before any, its lists are empty.
 */
export const selectReservationSummary = (state: Root) => state.reservation.reservationSummary;
