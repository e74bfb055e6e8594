import type { AirportRecord } from './flight';

export interface MapRegion {
  latitudeTop: number;
  latitudeBottom: number;
  longitudeLeft: number;
  longitudeRight: number;
}

/** A picked destination, hotel, theme, menu entry or resolved route, with whatever else the server sent. */
export interface HotelSearchTerm {
  name?: string;
  label?: string;
  title?: string;
  /** "Hotel" is one hotel, "HotelArea" a region. */
  type?: string;
  webId?: string | number;
  id?: string | number;
  url?: string;
  isPremium?: boolean;
  isDefault?: boolean;
  hasDynamicPack?: boolean;
  mapRegion?: MapRegion;
  departureAirport?: AirportRecord;
  description?: string;
  city?: string;
  country?: string;
  image?: string;
}

/** Days are "yyyy-MM-dd". */
export interface AccommodationDate {
  name?: string;
  firstDay: string;
  endDay: string;
  firstDayText: string;
  endDayText: string;
  dateText: string;
  nights: number;
  nightsText: string;
}

export interface CustomerCounts {
  adults: number;
  children: number;
  childAges: number[];
  customersText: string;
}

export interface SelectedSorting {
  sortOrder: string;
  sortColumn: string;
}

export interface SelectedRange {
  min: number;
  max: number;
}

/** Goes back to the server as it came. */
export interface HotelFilterNode {
  id: string | number;
  name: string;
  children?: HotelFilterNode[] | null;
  [key: string]: unknown;
}

export type HotelSearchType = 'hotel' | 'package';

export interface HotelSearchParams extends Partial<MapRegion> {
  isPackage: boolean;
  url: string | undefined;
  pageNumber: number;
  rowsPerPage: number;
  checkInDate: string;
  checkOutDate: string;
  adultCount: number;
  childAges: number[];
  filtersRequired: true;
  memberId: number | null;
  dynamic?: { pageType: string; webId?: string | number };
  departureAirport?: string;
  selectedFilters?: HotelFilterNode[];
  selectedScore?: SelectedRange;
  selectedPrice?: SelectedRange;
  selectedSorting?: SelectedSorting;
}

export interface PriceCard {
  /** "loyalty" carries club points, "worlddiscount" the price with a World card. */
  type: string;
  text: string;
  detail?: string;
  [key: string]: unknown;
}

/** A note as the result list sends it; the hotel page writes the keys with capitals. */
export interface HotelNote {
  /** "7" campaign, "2" feature, "3" highlighted. */
  noteType?: string;
  active?: boolean;
  title?: string;
  note?: string;
  icon?: string;
}

export interface HotelActivity {
  id: string | number;
  artist: string;
  image: string;
  date: string[];
}

export interface CampaignTextPart {
  label?: { text?: string; style?: { color?: string; bold?: boolean } };
}

export interface BankCampaign {
  id: string | number;
  type?: string;
  order?: string | number;
  link?: string;
  image?: string;
  iconFile?: string;
  borderColor?: string;
  contentParsed?: CampaignTextPart[];
  contentPlain?: string;
  contentColor?: string;
  tooltipContentPlain?: string;
  tooltipFile?: string;
  tooltipColor?: string;
  tooltipTitlePlain?: string;
  popupTitle?: string;
  popupContentPlain?: string;
  popupColor1?: string;
  popupColor2?: string;
  popupTextColor?: string;
  listData?: {
    id: string | number;
    listTitle?: string;
    get_items?: { id: string | number; icon?: string; text: string; color?: string }[];
  }[];
}

export interface ListImageBanner {
  order: string | number;
  routeId: string | number;
  detail: {
    mobileImage?: string;
    bannerWidth?: number;
    bannerHeight?: number;
    appLink?: string;
  };
}

export interface CyprusAlert {
  title?: string;
  /** HTML */
  content?: string;
  bgColor?: string;
  titleColor?: string;
  titleIcon?: string;
}

/** Members of a hotel that appear in result rows, hotel pages and home lists. Each service leaves some out. */
export interface HotelRecord {
  webId?: string | number;
  hotelName?: string;
  name?: string;
  contractName?: string;
  contractTypeName?: string;
  contractType?: string | number;
  ContractType?: string | number;
  hotelType?: string | number;
  cityName?: string;
  areaName?: string;
  areaSubName?: string;
  subAreaName?: string;
  pageName?: string;
  isPremium?: boolean;
  mealTypeDesc?: string;
  roomTypeName?: string;
  /** A text may have a decimal comma. */
  score?: number | string;
  regionName?: string;
  discountRatio?: number;
  price?: number;
  posterPrice?: number;
  quota?: number;
  isConservativeHotel?: HotelFlagValue;
  daysTillVacation?: HotelFlagValue;
  petFriendly?: HotelFlagValue;
  seaSide?: HotelFlagValue;
  hasBlueFlag?: HotelFlagValue;
  hasAquapark?: HotelFlagValue;
  recommended?: HotelFlagValue;
  hasThermal?: HotelFlagValue;
  isWinterHotel?: HotelFlagValue;
  listFilter?: HotelFlagValue;
  weekendContains?: HotelFlagValue;
  nearToCityCenter?: HotelFlagValue;
  disabledFriendly?: HotelFlagValue;
  isHoneymoonHotel?: HotelFlagValue;
  handicap?: HotelFlagValue | { code?: string | number };
  childAcceptance?: boolean;
  hasFly?: HotelFlagValue;
}

type HotelFlagValue = boolean | string | number;

/** One row of a result page. */
export interface HotelListItem extends HotelRecord {
  id: number;
  hotelName: string;
  b2cUrl?: string;
  photoUrl?: string;
  galleryList?: { dynamicUrl: string }[];
  premiumMobileUrl?: string;
  latitude?: number;
  longitude?: number;
  showScore?: boolean;
  scoreProvider?: string;
  scoreDesc?: string;
  commentCount?: number;
  showPrice?: boolean;
  showBookButton?: boolean;
  dynamicPrice?: number;
  dynamicPosterPrice?: number;
  priceConfig?: Record<string, unknown>;
  cards?: PriceCard[];
  bestPrice?: boolean;
  availablePayMethodLabels?: { icon: string; label: string }[];
  cancellationInsurance?: boolean;
  cancellationInsPrice?: number;
  freeCancellationPenalty?: boolean;
  cancellationInsDesc?: string;
  freeChildText?: string;
  freeChildInfo?: string;
  notes?: HotelNote[];
  bankCampaign?: BankCampaign[];
  activities?: HotelActivity[];
  /** Spelled as the server spells it. */
  higlightedStyle?: { titleBadgeColor?: string; icon?: string; text?: string; backgroundColor?: string };
  supportedPayinType?: unknown;
}

/** Answer of "/hotel/search"; a package search wraps each row in `hotel`. */
export interface HotelSearchResult {
  items?: (HotelListItem | { hotel?: HotelListItem })[];
  totalRows?: number;
  selectedFilters?: HotelFilterNode[] | null;
  selectedScore?: SelectedRange | null;
  selectedPrice?: SelectedRange | null;
  selectedSorting?: SelectedSorting | null;
  bankCampaigns?: BankCampaign[];
  components?: { imageBanners?: ListImageBanner[] } | null;
  cyprusAlert?: CyprusAlert;
}

/** Answer of "/hotel/search-filter". */
export interface HotelFilterResult {
  filters?: HotelFilterNode[];
  selectedFilters?: HotelFilterNode[] | null;
}

/** Answer of "/hotel/search-term". */
export interface HotelTermResult {
  hotels?: HotelSearchTerm[];
  hotelCategories?: HotelSearchTerm[];
  hotelTypes?: HotelSearchTerm[];
  hotelAreas?: HotelSearchTerm[];
}

/** The result list as the app holds it. Only `searchType` is there before the first search. */
export interface HotelListData {
  searchType?: HotelSearchType;
  currentPage?: number;
  searchTrigger?: boolean;
  selectedFilters?: HotelFilterNode[];
  selectedScore?: SelectedRange | null;
  selectedPrice?: SelectedRange | null;
  selectedSorting?: SelectedSorting | null;
  totalRows?: number;
  data?: HotelListItem[];
  bankCampaigns?: BankCampaign[];
  imageBanners?: ListImageBanner[];
  cyprusAlert?: CyprusAlert;
  lastAppliedFilterType?: string;
  lastAppliedFilterValue?: string;
}

/** Route behind an address or slug of the web site. */
export interface PageRoute {
  type?: string;
  url?: string;
  name?: string;
  label?: string;
  title?: string;
  webId?: string | number;
  hasDynamicPack?: boolean;
}
