import type { Id } from '@/core/helpers/ids';

import type { AirportRecord } from './flight';
import type { PackageFlight, PackageTransfer } from './package-transport';
import type { PickerItem } from './picker-item';
import type { ReservationAction, ReservationInvoice, ReservationPriceSummary } from './reservation';
import type { LegChoices } from './tour';

/** Requests and answers of the checkout's first step. */

export interface BookingCall {
  bookingId: Id;
}

/** Most changes of a booking answer its new price. */
export interface PriceAnswer {
  priceSummary?: ReservationPriceSummary;
}

export interface ReservationInitRequest {
  /** Left out for guests. */
  memberId?: number;
  /** Ids of the prices: one for a hotel, one for each leg of a tour. */
  priceId: LegChoices;
  departureFlightId?: Id;
  returnFlightId?: Id;
  departureTransferId?: Id;
  returnTransferId?: Id;
  sessionId: string;
  device: string;
  os: string;
  osVersion: string;
  appVersion: string;
  ip: string;
}

export interface OfferedService {
  id: Id;
  name: string;
  description?: string;
  price: number;
  currencyCode: string;
  isMandatory?: boolean;
  isAdded?: boolean;
}

/** One guest that the price is for, in the server's order. Birth dates are "yyyy-MM-dd". */
export interface ExpectedGuest {
  id: Id;
  type: 'adult' | 'child';
  extraServices?: { id: Id; name: string; options?: OfferedService[] }[];
  transportPoints?: { id: Id; name: string; time?: string }[];
  startBirthDate?: string;
  endBirthDate?: string;
}

export interface ReservationInitResult {
  bookingId: Id;
  priceSummary: ReservationPriceSummary;
  customerDetail?: {
    actions?: Omit<ReservationAction, 'canBeAdded'>[];
    /** Without a `name` no insurance is offered. */
    insurance?: { name?: string; enabled?: boolean; price?: number; currencyCode?: string };
    /** Only the first room is read. */
    rooms?: { customers?: ExpectedGuest[] }[];
  };
}

export interface ContinueReservationCustomer {
  customerId: Id;
  firstName: string;
  lastName: string;
  birthDate: string;
  /** "F" or "M" */
  gender: string;
  identityCardNumber: string;
  passportNumber: string;
  visaDemand: boolean;
  transportPointId: Id;
}

export interface ContinueReservationRequest extends BookingCall {
  bookingEmail: string;
  bookingPhone: string;
  customers: ContinueReservationCustomer[];
  isNewsletterMember: boolean;
}

export interface AdditionalServiceRequest extends BookingCall {
  customerId: Id;
  serviceId: Id;
}

export interface AddNoteRequest extends BookingCall {
  note: string;
}

/** `errCode` is a refusal inside a successful answer. */
export interface AddNoteAnswer {
  errCode?: Id;
  errMessage?: string;
}

export interface InvoiceInfoRequest extends BookingCall {
  /** The tax office by its code. */
  invoiceInfo: Omit<ReservationInvoice, 'taxOffice'> & {
    taxOffice: string;
    taxOfficeName: string;
    countryName: string;
    cityName: string;
    areaName: string;
  };
}

export interface AddressInfo {
  countries?: PickerItem[];
  /** Cities of the country that most travellers are from. */
  cities?: PickerItem[];
}

export interface AirportResult {
  airports?: AirportRecord[];
}

/** A direction that isn't asked for is left out. */
export interface FlightSearchCall extends BookingCall {
  departureAirport?: string;
  returnAirport?: string;
}

export interface FlightSearchAnswer {
  departureFlights?: PackageFlight[];
  returnFlights?: PackageFlight[];
}

export interface TransferSearchCall extends BookingCall {
  toHotel: boolean;
  fromHotel: boolean;
}

export interface TransferSearchAnswer {
  departureTransfers?: PackageTransfer[];
  returnTransfers?: PackageTransfer[];
}

export interface FlightChoiceRequest extends BookingCall {
  departureFlightId?: Id;
  returnFlightId?: Id;
}

export interface TransferChoiceRequest extends BookingCall {
  departureTransferId?: Id;
  returnTransferId?: Id;
}

/** The driver wants to know the flight, when there is one. */
export interface AddTransferRequest extends TransferChoiceRequest {
  departureAirway?: string;
  departureFlightCode?: string;
  departureFlightTime?: string;
  returnAirway?: string;
  returnFlightCode?: string;
  returnFlightTime?: string;
}
