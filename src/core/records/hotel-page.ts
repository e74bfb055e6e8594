import type { HotelRecord, PriceCard } from './hotel-search';

export type ReservationType = 'hotel' | 'package' | 'premium-hotel' | 'tour';

export interface RoomPrice {
  id?: string | number;
  price: number;
  posterPrice?: number;
  cards?: PriceCard[];
  [key: string]: unknown;
}

export interface HotelRoom {
  id?: string | number;
  name: string;
  prices?: RoomPrice[];
  [key: string]: unknown;
}

/** The open hotel page, stored whole; the empty record while none is open. */
export interface HotelDetailData {
  hotel?: HotelRecord & { id?: string | number; [key: string]: unknown };
  calculateHotelPrice?: { rooms?: HotelRoom[]; [key: string]: unknown };
  [key: string]: unknown;
}

export interface TransportChoice {
  id: string | number;
  price: number;
  type?: string | number;
  typeCode?: string | number;
}

export type TransportLeg = 'departureFlight' | 'returnFlight' | 'departureTransfer' | 'returnTransfer';

export type TransportLegs = Record<TransportLeg, TransportChoice | null>;

/** Flights and transfers of a package; every room price adds their total. */
export interface SelectedTransport extends TransportLegs {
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
  score?: number;
  scoreText?: string;
  price?: number;
  posterPrice?: number;
}

/** What a product page hands to the first checkout step; a tour leaves the ids empty. */
export interface CheckoutStartParams {
  type: ReservationType;
  hotelId: string | number;
  roomId: string | number;
  priceId: string | number;
}

/** What a screen hands to the call-back form. Every entry that is missing is asked for, or left out of the request. */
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

/** `dynamicURL` holds the placeholder "{Resolution}". */
export interface HotelPhoto {
  dynamicURL?: string;
  url?: string;
  category?: string;
  title?: string;
}

export interface GuestComment {
  comment: string;
  user: string;
  date: string;
  rate: number;
}

/** What the campaign page reads of a hotel's campaign or of one in the start-up configuration. */
export interface CampaignDetailData {
  /** HTML; `Content` counts when `content` is empty. */
  content?: string;
  Content?: string;
  image?: string;
  Icon?: string;
  campaign_code?: string;
  [key: string]: unknown;
}
