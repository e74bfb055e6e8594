/** Cabin class, as the flight platform counts them. */
export enum PreferredClass {
  Cheapest = 0,
  Promotion = 1,
  Economy = 2,
  Business = 3,
  First = 4,
}

export const PreferredClassLabels: Record<PreferredClass, string> = {
  [PreferredClass.Cheapest]: 'En Uygun',
  [PreferredClass.Promotion]: 'Promosyon',
  [PreferredClass.Economy]: 'Ekonomi',
  [PreferredClass.Business]: 'Business',
  [PreferredClass.First]: 'First',
};

export enum PriceSortingOption {
  AscendingPrice = 'ascending',
  DescendingPrice = 'descending',
  Default = 'default',
}

export enum SelectWay {
  RoundTrip = 'RoundTrip',
  OneWay = 'OneWay',
}

/** Types of passengers; each value is also the key of its count. */
export enum PassengerType {
  Adult = 'adult',
  Children = 'children',
  Infant = 'infant',
}

/** Route names, so plain texts. */
export const FlightNavigations = {
  Search: 'FlightSearch',
  Detail: 'FlightDetail',
  Checkout: 'FlightCheckout',
  Modals: 'FlightModal',
} as const;

export enum FlightDirection {
  departure = 'Gidiş',
  arrival = 'Dönüş',
  international = 'Gidiş-Dönüş',
}

/** Searches of the home screen: the labels of its tabs and of their buttons. */
export const SEARCH_HOTEL = 'Otel Ara';
export const SEARCH_TOUR = 'Tur Ara';
export const SEARCH_FLIGHT = 'Uçuş Ara';

/** The two kinds of trip: the labels of the flight form, also in place of dates. */
export const ROUND_TRIP = 'Gidiş - Dönüş';
export const ONE_WAY = 'Tek Yön';
