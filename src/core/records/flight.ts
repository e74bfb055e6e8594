import type { PassengerType, PreferredClass, SelectWay } from '@/core/helpers/flight-enums';
import type { Id } from '@/core/helpers/ids';

/** A `code` that holds "ALL" stands for every airport of a city. */
export interface AirportRecord {
  code: string;
  name: string;
  cityName: string;
  countryName: string;
  ID?: string | number;
}

/** The flight platform writes its keys with capitals, and "PreferedClass" so. */
export interface SessionRequest {
  AgencyId: string;
  Password: string;
}

export interface RequestedPassenger {
  /** 1 adult, 2 child, 3 infant */
  PassengerType: 1 | 2 | 3;
  Count: number;
}

export interface FlightSearchRequest {
  AuthId: string;
  Departure: string;
  Arrival: string;
  AllPortInCity: 0 | 1;
  DepartureDate: string;
  ArrivalDate: string;
  PreferedClass: number;
  Currency: 'TL';
  RequestedPassengers: RequestedPassenger[];
  ExtraCommission: 0;
}

/** One row of a price: all passengers of a type, one way or both. */
export interface Fare {
  PassengerType?: 'Adult' | 'Child' | 'Infant';
  PassengerCount?: number;
  BasePrice?: number;
  /** Price with taxes. */
  TotalPrice?: number;
  /** Shared by the rows of a direction. */
  FareGroupId?: string;
}

export interface FlightOption {
  FlightId: Id;
  /** Price for all passengers, in lira. */
  FlightPrice: number;
  IsDomestic?: boolean;
  IsReturnFlight?: boolean;
  /** 1 for a direct flight. */
  SegmentCount?: number;
  /** Airline code, which is also the name of its logo. */
  Carrier?: string;
  /** The airline's name. */
  AirWay?: string;
  /** "/Date(1751328000000)/" */
  FlightDateTime?: string;
  FareList?: Fare[];
  /** Legs in the order of the flight. */
  FlightList?: FlightSegment[];
}

export interface FlightSearchResult {
  Result: FlightOption[];
  SearchId: string;
}

export interface FareListRequest {
  AuthId: string;
  SearchId: string;
  RequestedPassengers: RequestedPassenger[];
  FlightIdList: Id[];
  ExtraCommission: 0;
}

export interface FareListResult {
  FareList: Fare[];
  ProcessId: Id;
  IsCIP: unknown;
}

/** The platform writes "EmailAdress" so, and wants the keys that are always empty, too. */
export interface PassengerDetails {
  Name: string;
  SurName: string;
  BirthDate: string;
  PassengerType: RequestedPassenger['PassengerType'];
  /** 1 for a woman, 0 for a man, "" when unknown. */
  GenderType: 1 | 0 | '';
  GsmNumber: string;
  EmailAdress: string;
  CitizenNumber: string;
  PassportNumber: string;
  GsmArea: string;
  PassportSerial: string;
  PassportEndDate: string;
  PassportCountry: string;
  FFNumber: string;
}

export interface TicketIssueRequest {
  AuthId: string;
  SearchId: string;
  ProcessId: Id;
  IsCIP: unknown;
  Passengers: PassengerDetails[];
  FlightIdList: Id[];
  BankProcessId: string;
}

export interface Bank {
  BankId?: string;
  /** "Bonus"; each family of cards has one bank. */
  CardFamily?: string;
}

/** A way to pay a price by a bank's card. */
export interface BankInstallment {
  BankInstallmentId: string;
  BankId?: string;
  /** 1 for a single payment. */
  InstallmentCount: number;
  /** Charge of the bank for the plan, and the whole price with it. */
  MaturityPrice?: number;
  MaturityPriceAddedTotalPrice: number;
}

export interface FlightTicket {
  PnrNumber: string;
  [key: string]: unknown;
}

export interface TicketIssueResult {
  IsSuccess: boolean;
  Result?: FlightTicket[];
  ErrorMessage?: string;
}

/** Data of a card payment that may be kept: never the number, the code or the expiry. */
export interface FlightPaymentSummary {
  cardHolder: string;
  instalmentCount: number;
  cardNumber: string;
}

/** Flights that the bank has agreed to pay: the data to request their ticket, and to show with it. */
export interface TicketOrder {
  /** Identifies the flights. */
  trip: string;
  request: TicketIssueRequest;
  fares: Fare[];
  payment: FlightPaymentSummary;
}

/** One leg of a `FlightOption`. */
export interface FlightSegment {
  Departure?: string;
  Arrival?: string;
  DepartureCity?: string;
  ArrivalCity?: string;
  DepartureDate?: string;
  ArrivalDate?: string;
  /** Clock times, shown as they come. */
  DepartureTime?: string;
  ArrivalTime?: string;
  /** Hours and minutes: "1:15". The wait is for the next leg. */
  FlightTime?: string;
  FlightWaitTime?: string;
  CarrierCode?: string;
  /** Flight number without the airline's code. */
  FlightNo?: string;
  FlightClassList?: { ClassName?: string; ClassType?: string }[];
  ConnectedNext?: boolean;
  BagInfo?: string;
}

export type PassengerCounts = Record<PassengerType, number>;

/** Criteria of a search, apart from its days. */
export interface FlightCriteria {
  departure: AirportRecord;
  arrival: AirportRecord;
  way: SelectWay;
  class: PreferredClass;
  passengers: PassengerCounts;
}
