import type { Id } from '@/core/helpers/ids';

import type { AirportRecord } from './flight';
import type { HotelRoom, ReservationType } from './hotel-page';
import type { PriceCard } from './hotel-search';
import type { PackageFlight, PackageTransfer } from './package-transport';
import type { TourDetail, TourFacility, TourSeason } from './tour';

export type CheckoutStep = 'customer' | 'payment';

export interface ReservedHotel {
  id: string | number;
  name: string;
  city: string;
  area: string;
  mealType: string;
  contractType: string | number;
  type: string;
  currency: string;
  amount: number;
}

export interface ReservedRoom extends Pick<HotelRoom, 'photoUrl' | 'attributes' | 'roomPhotos'> {
  id: string | number;
  name: string;
}

export interface ReservedPrice {
  id: string | number;
  amount: number;
  adult?: number;
  child?: number;
  quota?: number;
  cards?: PriceCard[];
}

export interface HotelReservationProduct {
  reservationType: Exclude<ReservationType, 'tour'>;
  hotel: ReservedHotel;
  rooms: ReservedRoom[];
  prices: ReservedPrice[];
}

export interface TourReservationProduct {
  reservationType: 'tour';
  /** Copy of the tour's page, which may be closed before the booking is paid. */
  tour: TourDetail;
  /** Hotels chosen for each part of the tour. */
  tourHotels: TourFacility[];
  tourPrices: TourSeason[];
}

export type ReservationProduct = HotelReservationProduct | TourReservationProduct;

export interface CancellationInsuranceInfo {
  hasInsurance: boolean;
  enabled: boolean;
  price: number;
  currency: string;
}

/** A special offer of the booking. */
export interface ReservationAction {
  id: string | number;
  name: string;
  description?: string;
  /** "honeymoon" is for couples. */
  rule?: string;
  /** The app's own mark: the guests may change whom an offer is for. */
  canBeAdded: boolean;
}

export interface TaxOffice {
  taxOfficeCode: string;
  taxOfficeName: string;
}

export type InvoiceType = 'individual' | 'corporate' | 'selfEmployed';

export interface ReservationInvoice {
  type: InvoiceType;
  firstName: string;
  lastName: string;
  /** Empty until the invoice has been saved. */
  email: string;
  identityNumber: string;
  address: string;
  country: string | number;
  city: string | number;
  area: string | number;
  taxOffice: TaxOffice;
  taxNumber: string;
  companyName: string;
  passportNumber: string;
  countryName?: string;
  cityName?: string;
  areaName?: string;
}

export interface ReservationBooking {
  /** Empty until a booking is open. */
  bookingId: Id;
  reservationNo: string;
  phone: string;
  email: string;
  invoice: ReservationInvoice | null;
  isNewsletter: boolean;
  visaDemand: boolean;
  cancellationInsurance: CancellationInsuranceInfo;
  actions: ReservationAction[] | null;
  selectedActions: ReservationAction[];
  canSkipIdentityNumber?: boolean;
  /** Its flights and transfers were chosen on the hotel's page, and stay as they are. */
  isPackage?: boolean;
}

export interface AdditionalServiceGroup {
  id: string | number;
  name: string;
  additionalServices: {
    id: string | number;
    name: string;
    description?: string;
    price: number;
    currency: string;
    isMandatory: boolean;
    isSelected: boolean;
  }[];
}

export interface ReservationDiscount {
  id: string | number;
  name: string;
  amount: number;
  localAmount: number;
  canRemove: boolean;
}

/** The server's price record of the open booking, stored as received. Each `local` amount is its twin's in lira. */
export interface ReservationPriceSummary {
  currencyCode: string;
  localCurrencyCode: string;
  totalAmount: number;
  localTotalAmount: number;
  accommodationAmount: number;
  tourAmount: number;
  localTourAmount: number;
  discounts: ReservationDiscount[];
  totalAdditionalServices: number;
  localTotalAdditionalServices: number;
  transportInfo?: { type?: string; personCount: number; price: number; localPrice: number };
  insurancePrice: number;
  localInsurancePrice: number;
  /** Amounts paid now and later; only while a part is to be paid. */
  partialPaymentInfo?: { amount: number; remainingAmount: number; localAmount: number; localRemainingAmount: number };
  /** Amount charged now. */
  transactionAmount?: number;
  localTransactionAmount?: number;
}

/** Flights and transfers of the booking, and the airports that they were searched for. */
export interface ReservationTransport {
  departureAirport: AirportRecord | null;
  returnAirport: AirportRecord | null;
  departureFlight: PackageFlight | null;
  returnFlight: PackageFlight | null;
  departureTransfer: PackageTransfer | null;
  returnTransfer: PackageTransfer | null;
}

/** Held in memory from the payment trigger until the request is sent; never logged, never stored. */
export interface ReservationBankCard {
  cardHolder: string;
  cardNumber: string;
  expireMonth: string;
  expireYear: string;
  cvv: string;
}

export interface SelectedInstallmentInfo {
  cardName: string;
  bankName: string;
  installmentAmount: string;
}

export interface ReservationPaymentStatus {
  success: boolean;
  message: string;
}

export interface ReservationPayment {
  /** "CREDITCARD" for a card. */
  methodName?: string;
  /** The card's number with stars for its hidden digits. */
  mask?: string;
  installment?: number;
  amount?: number;
  currencyCode?: string;
}

/** Details of the paid reservation for the confirmation. */
export interface ReservationSummary {
  payments: ReservationPayment[];
  extraServices: unknown[];
  flights: unknown[];
  transfers: unknown[];
  busses: unknown[];
}
