import type { AccommodationDate } from '@/core/records/hotel-search';
/** Travellers and dates of a package. */
export interface Journey {
  stay: AccommodationDate;
  customersText?: string;
}

/** A flight that a package can hold. Times and dates are texts to show as they come. */
export interface PackageFlight {
  id: string | number;
  isSelected?: boolean;
  /** "BUSINESS" for business class. */
  className?: string;
  classCode?: string;
  airwayLogo?: string;
  /** In flight order; a single one is a direct flight. */
  legs?: PackageFlightLeg[];
  departureAirport?: string;
  arrivalAirport?: string;
  departureAirportName?: string;
  arrivalAirportName?: string;
  /** Price that it adds to the stay, for all guests. */
  totalPrice: number;
  currency?: string;
  /** From first departure to last arrival, "H:MM". */
  flightTime?: string;
}

export interface PackageFlightLeg {
  departureDate?: string;
  departureTime?: string;
  arrivalDate?: string;
  arrivalTime?: string;
  departureAirport?: string;
  arrivalAirport?: string;
  flightCode?: string;
  flightTime?: string;
  airway?: string;
}

/** A transfer between airport and hotel; one without `type` is not offered. */
export interface PackageTransfer {
  id: string | number;
  type?: string;
  typeCode?: string;
  totalPrice: number;
  currency?: string;
  departure?: string;
  arrival?: string;
}
