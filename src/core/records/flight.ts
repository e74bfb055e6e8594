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

export interface FlightOption {
  FlightId: string;
  FlightPrice: number;
  IsDomestic: boolean;
  IsReturnFlight: boolean;
  SegmentCount: number;
  AirWay: string;
  FlightDateTime: string;
  FareList: unknown[];
  FlightList: unknown[];
  [key: string]: unknown;
}

export interface FlightSearchResult {
  Result: FlightOption[];
  SearchId: string;
}

export interface FareListRequest {
  AuthId: string;
  SearchId: string;
  RequestedPassengers: RequestedPassenger[];
  FlightIdList: string[];
  ExtraCommission: 0;
}

export interface FareListResult {
  FareList: { TotalPrice: number; [key: string]: unknown }[];
  ProcessId: string;
  IsCIP: boolean;
}

export type PassengerDetails = Record<string, unknown>;

export interface TicketIssueRequest {
  AuthId: string;
  SearchId: string;
  ProcessId: string;
  IsCIP: boolean;
  Passengers: PassengerDetails[];
  FlightIdList: string[];
  BankProcessId: string;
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

/** What may be kept of a card payment: never the number, the code or the expiry. */
export interface FlightPaymentSummary {
  cardHolder: string;
  instalmentCount: number;
  cardNumber: string;
}

/** One leg of a `FlightOption`. */
export interface FlightSegment {
  Departure: string;
  Arrival: string;
  DepartureCity: string;
  ArrivalCity: string;
  DepartureDate: string;
  ArrivalDate: string;
  DepartureTime: string;
  ArrivalTime: string;
  FlightTime: string;
  FlightWaitTime?: string;
  CarrierCode: string;
  FlightNo: string;
  FlightClassList?: { ClassName: string; ClassType: string }[];
  ConnectedNext?: boolean;
  BagInfo?: string;
}
