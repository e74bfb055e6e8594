import type { ReservationType, TransportChoice } from './hotel-page';
import type { PriceCard } from './hotel-search';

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

export interface ReservedRoom {
  id: string | number;
  name: string;
  photoUrl?: string;
  attributes?: unknown;
  roomPhotos?: unknown[];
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
  tour: { id: string | number };
  tourHotels: unknown[];
  tourPrices: unknown[];
}

export type ReservationProduct = HotelReservationProduct | TourReservationProduct;

export interface CancellationInsuranceInfo {
  hasInsurance: boolean;
  enabled: boolean;
  price: number;
  currency: string;
}

/** A special offer of the booking. */
export type ReservationAction = Record<string, unknown>;

export interface ReservationInvoice {
  type: string;
  firstName: string;
  lastName: string;
  email: string;
  identityNumber: string;
  address: string;
  country: string;
  city: string;
  area: string;
  taxOffice: string;
  taxNumber: string;
  companyName: string;
  passportNumber: string;
}

export interface ReservationBooking {
  bookingId: string;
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

/** The server's price record of the open booking, stored as received. */
export interface ReservationPriceSummary {
  totalAmount: number;
  localTotalAmount: number;
  accommodationAmount: number;
  discounts: { amount?: number; [key: string]: unknown }[];
  totalAdditionalServices: number;
  localTotalAdditionalServices: number;
  transportInfo: { type: string; personCount: number; price: number; localPrice: number };
  insurancePrice: number;
  localInsurancePrice: number;
  partialPaymentInfo: { amount: number; remainingAmount: number; localAmount: number; localRemainingAmount: number };
  currencyCode: string;
  localCurrencyCode: string;
  tourAmount: number;
  localTourAmount: number;
}

export interface ReservationTransport {
  departureAirport: unknown;
  returnAirport: unknown;
  departureFlight: TransportChoice | null;
  returnFlight: TransportChoice | null;
  departureTransfer: TransportChoice | null;
  returnTransfer: TransportChoice | null;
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

export interface ReservationSummary {
  payments: unknown[];
  extraServices: unknown[];
  flights: unknown[];
  transfers: unknown[];
  busses: unknown[];
}
