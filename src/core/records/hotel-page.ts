import type { BankCampaign, CyprusAlert, HotelRecord, PriceCard } from './hotel-search';
import type { PackageFlight, PackageTransfer } from './package-transport';

export type ReservationType = 'hotel' | 'package' | 'premium-hotel' | 'tour';

/**
 * Answer of "/hotel/hotel-page", stored whole; the empty record while no page is open.
 * Every section may be missing: a page counts as loaded as soon as `hotel` is there.
 */
export interface HotelDetailData {
  hotel?: HotelPageRecord;
  sliders?: HotelPhoto[];
  calculateHotelPrice?: CalculatedHotelPrice;
  campaigns?: HotelCampaign[];
  bankCampaign?: BankCampaign[];
  comments?: HotelComments;
  /** When there are any, they are shown in place of the list in `comments`. */
  cmsComments?: CmsComment[];
  component?: { componentData?: { Activity?: HotelPageActivity[] } };
  flags?: HotelFlag[];
  notes?: HotelPageNote[];
  hotelRules?: HotelRule[];
  cyprusAlert?: CyprusAlert;
  mealDetails?: { serviceName?: string }[];
}

export interface HotelPageRecord extends HotelRecord {
  id?: string | number;
  /** Page on the web site; the servers write its name in two ways, `b2cURL` wins. */
  b2cURL?: string;
  b2cUrl?: string;
  IsPremium?: boolean;
  video?: string;
  /** HTML, like `description`. */
  mealSummary?: string;
  description?: string;
  showScore?: boolean;
  scoreDesc?: string;
  /** "Google", or the agency itself. */
  scoreProvider?: string;
  tourismDocumentType?: string;
  tourismDocumentNo?: string;
  latitude?: number;
  longitude?: number;
  /** Background of the premium page; holds the placeholder "{Resolution}", like `premiumLogo`. */
  premiumMobileURL?: string;
  premiumLogo?: string;
}

/** `dynamicURL` holds the placeholder "{Resolution}". */
export interface HotelPhoto {
  dynamicURL?: string;
  url?: string;
  title?: string;
  description?: string;
  category?: string;
  label?: string;
  tag?: string;
  isVideo?: boolean;
  type?: string;
  videoUrl?: string;
  video?: string;
}

/** A photo record, or only its address. */
export type GalleryEntry = HotelPhoto | string;

/** Rooms and prices of the stay; a package also has its flights and transfers, and those that the server proposes. */
export interface CalculatedHotelPrice {
  rooms?: HotelRoom[];
  availableDepartureFlights?: PackageFlight[];
  availableReturnFlights?: PackageFlight[];
  availableDepartureTransfers?: PackageTransfer[];
  availableReturnTransfers?: PackageTransfer[];
  departureFlight?: PackageFlight;
  returnFlight?: PackageFlight;
  departureTransfer?: PackageTransfer;
  returnTransfer?: PackageTransfer;
}

export interface HotelRoom {
  id?: string | number;
  name: string;
  photoUrl?: string;
  roomPhotos?: string[];
  /** The name also picks the icon. */
  attributes?: { name?: string }[];
  /** In square metres. */
  area?: string | number;
  prices?: RoomPrice[];
}

/** "askandsell" looks like a reservation and asks for a call, "hideprice" can't be booked. */
export type RoomPriceAction = 'reservation' | 'letwecall' | 'askandsell' | 'hideprice';

export interface RoomPrice {
  id?: string | number;
  /** Board. */
  concept?: string;
  conceptCode?: string;
  /** Price of the whole stay for all guests, without transport. */
  price: number;
  posterPrice?: number;
  /** Discount in per cent. */
  discount?: number;
  currencyCode?: string;
  adult?: number;
  child?: number;
  /** Rooms left. */
  quota?: number;
  showPrice?: boolean;
  action?: RoomPriceAction;
  /** "none" for no restriction, "stop" for a stopped sale. */
  handicap?: { code?: string; detail?: string };
  cards?: PriceCard[];
  bestPrice?: boolean;
  availablePayMethodLabels?: { icon?: string; label?: string }[];
  cancellationInsuranceType?: string;
  cancellationInsuranceTypeInfo?: string;
  childShowCase?: string;
  freeChildInfo?: string;
}

export interface TransportChoice {
  id: string | number;
  price: number;
  currency?: string;
  type?: string | number;
  typeCode?: string | number;
}

export type TransportLeg = 'departureFlight' | 'returnFlight' | 'departureTransfer' | 'returnTransfer';

export type TransportLegs = Record<TransportLeg, TransportChoice | null>;

/** What the traveller has picked by hand; the server proposes the rest. */
export type PickedTransport = Partial<Record<TransportLeg, PackageFlight | PackageTransfer>>;

/** Flights and transfers of a package; every room price includes them. */
export interface SelectedTransport extends TransportLegs {
  /** Their sum, whatever the currencies. */
  totalPrice: number;
}

export interface VisitedHotel {
  id: string | number;
  hotelName: string;
  photoUrl: string;
  city?: string;
  areaName?: string;
  mealTypeDesc?: string;
  isPremium: boolean;
  score?: number | string;
  scoreText?: string;
  price?: number;
  posterPrice?: number;
}

/** Data that a product page passes to the first checkout step; a tour leaves the ids empty. */
export interface CheckoutStartParams {
  type: ReservationType;
  hotelId: string | number;
  roomId: string | number;
  priceId: string | number;
}

/** Values that a screen presets in the call-back form. Missing members are asked for, or left out of the request. */
export interface CallMeContext {
  modalTitle?: string;
  hideTopic?: boolean;
  hotelName?: string;
  checkInDate?: string;
  checkOutDate?: string;
  adult?: string;
  child?: string;
  /** "domestic", "abroad" or "flight" chooses the topic. */
  productOriginType?: string;
  reservationId?: string;
  email?: string;
  formReferrer?: string;
  lastViewedProducts?: string;
}

/** Reviews of a hotel. Scores are out of 10 and shown as they come; without `isPublic` only the overall one is. */
export interface HotelComments {
  isPublic?: boolean;
  commentCount?: number;
  otelAvgScore?: number | string;
  ratingDesc?: string;
  otelRoomAvgScore?: number | string;
  otelFoodAvgScore?: number | string;
  otelServiceAvgScore?: number | string;
  otelPriceAvgScore?: number | string;
  commentList?: { commentText?: string; customerName?: string; publishDate?: string }[];
}

export interface CmsComment {
  point?: number;
  comment?: string;
  web_user_full_name?: string;
}

/** A comment as the screens show it. */
export interface GuestComment {
  comment: string;
  user: string;
  date: string;
  rate: number;
}

/** `show_on_app` is "y" for an activity that the app may show between its two dates. */
export interface HotelPageActivity {
  id?: string | number;
  start_at?: string;
  end_at?: string;
  show_on_app?: string;
  detail?: { mobile_image?: string };
}

/** A group of features; the name also picks the icon. */
export interface HotelFlag {
  name: string;
  /** HTML */
  description?: string;
  subFlags?: { name: string; hasFee?: boolean }[];
}

/** A note as the hotel page sends it; the result list writes the keys with small letters. */
export interface HotelPageNote {
  ID?: string | number;
  /** "7" campaign, "2" feature, "3" highlighted, "1" not shown. */
  NoteType?: string;
  Active?: boolean;
  Title?: string;
  Note?: string;
  Icon?: string;
}

export interface HotelRule {
  icon?: string;
  note?: string;
  answer?: string;
}

/** Members of a campaign that its page reads, from a hotel or from the start-up configuration. */
export interface CampaignDetailData {
  /** HTML; `Content` counts when `content` is empty. */
  content?: string;
  Content?: string;
  image?: string;
  Icon?: string;
  /** "null" stands for none. */
  campaign_code?: string;
  [key: string]: unknown;
}

/** A campaign as the hotel page lists it. */
export interface HotelCampaign extends CampaignDetailData {
  title?: string;
  titleColor?: string;
  premiumTitleColor?: string;
  titleIcon?: string;
  /** HTML */
  description?: string;
}
