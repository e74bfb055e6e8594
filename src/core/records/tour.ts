import type { SelectedRange, SelectedSorting } from './hotel-search';

type Id = string | number;

/*
 * Records of the tour services and of the app. Days are "yyyy-MM-dd", months "yyyy-MM". Amounts are in the record's
 * `currency`, those that begin with `tl` in lira.
 */

export interface TourSearchTerm {
  /** "" while nothing is picked; a category that a link opened has none. */
  id?: Id;
  image?: string;
  caption: string;
  label: string;
  subLabel?: string;
  name?: string;
  /** "Tour" or "TourCategory"; "" while nothing is picked. */
  type: string;
  params?: Record<string, unknown>;
  /** Region or category that a tour belongs to. */
  parent?: string;
  url: string;
}

/** A tile of a category page, and the search term once it is pressed. */
export interface TourCategoryTile extends TourSearchTerm {
  /** Lowest price of the category. */
  price?: number;
  currency?: string;
  isFullWidth: boolean;
}

export interface TourCategoryEntry {
  title?: string;
  url?: string;
  image?: string;
  price?: number;
  currency?: string;
}

export interface TourCategoryPage {
  original?: { components?: { TourCategory?: TourCategoryEntry[] }[] };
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
  /** One departure in that month. */
  selectedTourDetailPeriod: TourDetailPeriod | null;
}

export interface TourFilterItem {
  /** Id of a period: year and month, "202707". */
  id: Id;
  name: string;
  /** Name of its group. */
  mainCategoryName?: string;
}

export interface TourFilterGroup {
  id: Id;
  name: string;
  children?: TourFilterItem[];
}

export interface TourListFlag {
  icon?: string;
  color?: string;
  description?: string;
}

export interface TourListItem {
  headerId?: Id;
  id?: Id;
  name?: string;
  url?: string;
  photoUrl?: string;
  startPoints?: string;
  transportTypeName?: string;
  price?: {
    dateBegin?: string;
    dateEnd?: string;
    dayNight?: string;
    discountedRate?: number;
    totalPrice?: number;
    discountedPrice?: number;
    currency?: string;
    /** The discounted price in lira. */
    tlTotalPrice?: number;
    /** Club points that a booking earns. */
    loyaltyPoint?: number;
  };
  grouppedFlags?: { top?: TourListFlag[]; bottom?: TourListFlag[] };
}

/** What the filter of the result list chooses: nothing while a list is empty or a value is null. */
export interface TourFilterChoice {
  selectedPrice: SelectedRange | null;
  selectedCategories: TourFilterItem[];
  selectedFlags: TourFilterItem[];
}

/** The result list with its criteria, and the filters that the last answer offered. */
export interface TourListData extends Partial<TourFilterChoice> {
  currentPage?: number;
  totalRows?: number;
  data?: TourListItem[];
  /** Whether the list has to search again. */
  searchTrigger?: boolean;
  selectedSorting?: SelectedSorting | null;
  categories?: TourFilterGroup[];
  flags?: TourFilterItem[];
}

export interface TourSearchResult {
  /** Empty where nothing was found. */
  resultList?: { totalCount?: number; pageIndex?: number; items?: TourListItem[] } | Record<string, never>;
  categories?: TourFilterGroup[];
  flags?: TourFilterItem[];
}

export interface TourDetailRequest {
  id?: Id;
  url?: string;
  period?: string;
  adultCount: number;
  childCount: number;
  childAges?: string[];
  startDate?: string;
  endDate?: string;
}

export interface TourChildPrice {
  /** Guests for whom the price is. */
  psgrConfig?: string;
  price?: number;
  priceDiscounted?: number;
  tlPriceDiscounted?: number;
}

/** One departure in a price table, with the prices of one guest by room. */
export interface TourSeason {
  /** The price that a booking names. */
  id?: Id;
  season?: string;
  period?: string;
  /** First and last day of the whole tour, in every leg. */
  beginDate?: string;
  endDate?: string;
  mealTypeDescription?: string;
  discountRate?: number;
  perPerson?: number;
  perPersonDiscounted?: number;
  tlPerPersonDiscounted?: number;
  singlePrice?: number;
  singlePriceDiscounted?: number;
  tlSinglePriceDiscounted?: number;
  extraBedPrice?: number;
  extraBedPriceDiscounted?: number;
  tlExtraBedPriceDiscounted?: number;
  childPrices?: TourChildPrice[];
}

export interface TourSeasonPrice {
  /** "Temmuz 2030" */
  season?: string;
  /** 203007 */
  seasonNumber?: number;
  seasons?: TourSeason[];
}

/** Price for all guests and the nights of the leg. */
export interface TourFacilityPrice {
  priceText?: string;
  nightText?: string;
  price?: number;
  discountedPrice?: number;
  discountedPercentage?: number;
  tlPrice?: number;
  tlDiscountedPrice?: number;
}

/** A hotel of a leg, or a cabin. */
export interface TourFacility {
  facilityId?: Id;
  facilityName?: string;
  /** Name that travellers know. */
  commercialName?: string;
  note?: string;
  country?: string;
  city?: string;
  district?: string;
  mealTypeDescription?: string;
  currency?: string;
  facilityPrice?: TourFacilityPrice;
  seasonPrices?: TourSeasonPrice[];
}

/** A part of the tour that is spent in one hotel, and the hotels to choose from. */
export interface TourAccommodation {
  routeId?: Id;
  /** Number of the first night, and the one after the last. */
  daysBeg?: number;
  daysEnd?: number;
  cityName?: string;
  /** HTML */
  routeProgram?: string;
  facilities?: TourFacility[];
}

/** What is chosen for each leg, by its position: null for a leg without hotels. */
export type LegChoices = (Id | null)[];

export interface TourPhoto {
  /** File name, shared by all formats of one photo. */
  fileName?: string;
  /** "16-9" is the wide format. */
  AspectRatio?: string;
  url?: string;
}

/** Pick-up point, or on the way back a stop to get off. */
export interface TourTransportPoint {
  name?: string;
  city?: string;
  code?: string;
  time?: string;
  isArrival?: boolean;
}

export interface TourProgram {
  transportPoints?: TourTransportPoint[];
}

export interface TourSeasonPeriod {
  firstDay: string;
  endDay: string;
  name: string;
}

/** `Description` and `ExtraTours` are HTML. */
export interface TourProgramDay {
  DayBegin?: number;
  Header?: string;
  Directions?: string[];
  Visits?: string[];
  Description?: string;
  ExtraTours?: string;
  Breakfast?: string;
  Lunch?: string;
  Dinner?: string;
}

export interface TourVisaType {
  CountryName?: string;
  VisaInfo?: { Name?: string; VisaDemand?: boolean; Description?: string }[];
}

export interface TourAdditionalService {
  Name?: string;
  RequiredAdult?: boolean;
  PriceAdult?: number;
  PriceChild?: number;
  PriceInfant?: number;
}

/** The open tour as the server sent it; the empty record while none is open. */
export interface TourDetail {
  id?: Id;
  headerId?: Id;
  name?: string;
  /** Texts that begin with the day. Equal for a tour without a night. */
  dateBegin?: string;
  dateEnd?: string;
  /** Either of them, if set, means that the tour can't be booked online. */
  saleType?: boolean;
  isDeadline?: boolean;
  totalPrice?: number;
  discountedPrice?: number;
  discountedPercentage?: number;
  currency?: string;
  /** Club points that a booking earns. */
  loyaltyPoint?: number;
  /** 2 and 3 may need a visa; 3 has cabins. */
  tourType?: Id;
  mealTypeDescription?: string;
  adultChildDesc?: string;
  /** "6 Gece 7 Gün" */
  nightDesc?: string;
  /** "FF" has stops to show. */
  transportType?: string;
  transportTypeName?: string;
  images?: TourPhoto[];
  flags?: { name?: string }[];
  seasonPeriods?: TourSeasonPeriod[];
  departureProgram?: TourProgram;
  arrivalProgram?: TourProgram;
  accommodations?: TourAccommodation[];
  /** Prices of a tour without a night. */
  priceList?: TourSeasonPrice[];
  /** HTML, as are the two lists of services. */
  generalCondition?: string;
  freeServices?: string;
  paidServices?: string;
  programs?: TourProgramDay[];
  visaTypes?: TourVisaType[];
  additionalServices?: TourAdditionalService[];
}
