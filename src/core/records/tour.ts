import type { SelectedSorting } from './hotel-search';

export interface TourSearchTerm {
  /** "" while nothing is picked; a category that a link opened has none. */
  id?: string | number;
  image?: string;
  caption: string;
  label: string;
  subLabel?: string;
  /** "Tour" or "TourCategory"; "" while nothing is picked. */
  type: string;
  params?: Record<string, unknown>;
  parent?: string;
  url: string;
}

export interface TourDetailPeriod {
  name: string;
  firstDay: string;
  endDay: string;
}

/** The name "Farketmez" means any period. */
export interface TourDateTime {
  id: number;
  name: string;
  firstDay: string;
  endDay: string;
  firstDayYearMonth: string;
  endDayYearMonth: string;
  selectedTourDetailPeriod: TourDetailPeriod | null;
}

export interface TourListData {
  currentPage?: number;
  searchTrigger?: boolean;
  selectedSorting?: SelectedSorting | null;
  selectedCategories?: unknown[];
  selectedFlags?: unknown[];
  selectedPrice?: unknown;
  [key: string]: unknown;
}

/** A date on which one of the tour's hotels can be booked. */
export interface TourSeason {
  id?: string | number;
  [key: string]: unknown;
}

export interface TourSeasonPrice {
  seasons?: TourSeason[];
  [key: string]: unknown;
}

export interface TourFacility {
  facilityId?: string | number;
  /** As travellers know it. */
  commercialName?: string;
  seasonPrices?: TourSeasonPrice[];
  [key: string]: unknown;
}

/** A part of the tour that is spent in one hotel, and the hotels to choose from. */
export interface TourAccommodation {
  facilities?: TourFacility[];
  [key: string]: unknown;
}

/** Where travellers get on, or off when it is an arrival. */
export interface TourTransportPoint {
  name?: string;
  code?: string;
  time?: string;
  isArrival?: boolean;
}

export interface TourProgram {
  transportPoints?: TourTransportPoint[];
}

/** The open tour as the server sent it; the empty record while none is open. */
export interface TourDetail {
  id?: string | number;
  headerId?: string | number;
  name?: string;
  /** "6 Gece 7 Gün" */
  nightDesc?: string;
  images?: { url?: string; [key: string]: unknown }[];
  /** Begin with "yyyy-MM-dd". */
  dateBegin?: string;
  dateEnd?: string;
  currency?: string;
  totalPrice?: number;
  /** 2 and 3 may need a visa. */
  tourType?: string | number;
  transportType?: string;
  transportTypeName?: string;
  departureProgram?: TourProgram;
  arrivalProgram?: TourProgram;
  /** The server writes their keys with capitals. */
  additionalServices?: { Name?: string; RequiredAdult?: boolean }[];
  accommodations?: TourAccommodation[];
  /** Club points that a booking earns. */
  loyaltyPoint?: number;
  [key: string]: unknown;
}
