import type { UserFav } from './member';
import type { PickerItem } from './picker-item';

/** Requests and answers of the member calls. Members that the app only passes on are left open. */

export interface MemberIds {
  memberId: number;
  memberLoginId: string;
}

/** Some calls want the number as a text. */
export interface MemberIdsAsText {
  memberId: string;
  memberLoginId: string;
}

/** Holder of an address or number; without an `id` there is none. */
export interface MemberLookupResult {
  id?: number;
  phoneNumber?: string;
  isMailVerified?: boolean;
  isPhoneVerified?: boolean;
  /** Points that a booking may use, for a guest who has just confirmed the phone. */
  isLoyaltyMember?: boolean;
  loyaltyPoints?: number;
  availablePoints?: number;
}

export interface MemberLookup {
  /** Empty for an unknown address; servers may write that as an empty list. */
  member?: MemberLookupResult | Record<string, never>;
}

/** Member as sign-in, completion and update answer; `getLoginUserState` makes an `AccountUser` of it. */
export interface MemberServiceUser {
  id: number;
  firstName?: string;
  lastName?: string;
  email?: string;
  phoneNumber?: string;
  isLoyaltyMember?: boolean;
  loyaltyMemberId?: number;
  /** Numbers, or texts such as "12.5". */
  points?: number | string;
  draftPoints?: number | string;
  gender?: string;
}

export interface UserResult {
  user?: MemberServiceUser;
}

export type VerificationTemplate = 'register' | 'reservation' | 'twofactor' | 'zvClubPay';

export interface EmailVerificationRequest {
  email: string;
  template: VerificationTemplate;
  expiresInMinutes: 5;
}

export interface SmsVerificationRequest {
  /** With its country's code: "+905…". */
  phone: string;
  template: VerificationTemplate;
  expiresInMinutes: 5;
}

export interface CodeVerificationRequest {
  token: string;
  code: string;
}

export interface MemberLoginRequest {
  memberEmail: string;
  memberPassword: string;
  ip: string;
  os: string;
  browser: 'App';
  device: string;
  sessionId: string;
  OTP: boolean;
  /** Whether the member signs in with a password; it never holds one. */
  password: boolean;
  channel: 'App';
}

/** A favourite may come as its bare id. */
type LoginFavourite = Partial<UserFav> | UserFav['id'];

export interface MemberLoginResponse extends UserResult {
  memberId: number;
  /** Becomes the member's `memberLoginId`. */
  securityId: string;
  favorites?: { hotels?: LoginFavourite[]; tours?: LoginFavourite[] };
}

/** Stored data of a member whose sign-up was never finished. */
export interface MemberStoredData {
  firstName?: string;
  lastName?: string;
  birthdate?: string;
  idCardNumber?: string;
  passportNumber?: string;
}

/** A new member sends a password, one whose sign-up was never finished the two ids. */
export interface MemberCompleteParams {
  firstName: string;
  lastName: string;
  email: string;
  password?: string;
  phoneNumber: string;
  /** The code last verified for `phoneNumber`. */
  otpCode: string;
  otpVerified: true;
  otpVerifiedEmail: true;
  isCitizen: boolean;
  idCardNumber: string;
  passportNumber: string;
  isLoyaltyMember: 0 | 1;
  /** "yyyy-MM-dd" */
  birthDate: string;
  ip: string;
  os: string;
  device: string;
  isZvClubConfirm: boolean;
  isConsentConfirm: boolean;
  isCallConfirm: boolean;
  isEmailConfirm: boolean;
  isSmsConfirm: boolean;
  memberId?: number | string;
  memberLoginId?: string;
}

export interface MemberRegisterResult extends MemberIds {
  loyaltyMemberId?: number;
}

/** Replaces the whole record: what is left empty is erased. */
export interface MemberUpdateRequest extends MemberIdsAsText {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
  address: string;
  country: string | number;
  city: string | number;
  district: string | number;
  birthDate: string;
  gender: string;
  ip: string;
  os: string;
  idCardNumber: string;
  passportNumber: string;
}

export interface PasswordUpdateRequest extends MemberIds {
  oldPassword: string;
  newPassword: string;
}

export interface MemberPermission {
  /** 2 consent, 5 SMS, 6 phone, 7 e-mail; may come as a text. */
  permissionSubTypeId: number | string;
  permissionStatus?: boolean;
}

/** Ids may be numbers here and texts in the lists. */
export interface AccountInfo {
  /** Empty for a member who has told nothing yet. */
  user?:
    | {
        country?: string | number;
        city?: string | number;
        district?: string | number;
        address?: string;
        birthdate?: string;
        /** "M", "F" or empty. */
        gender?: string;
        phoneNumber?: string;
        idCardNumber?: string;
        passportNumber?: string;
      }
    | Record<string, never>;
  countries?: PickerItem[];
  /** Cities of the member's country. */
  cities?: PickerItem[];
  /** Districts of the member's city. */
  areas?: PickerItem[];
  permissions?: MemberPermission[];
}

export interface PermissionUpdateRequest extends MemberIds {
  permissionType: 'consent' | 'email' | 'sms' | 'phone';
  status: boolean;
}

export interface DeleteAccountRequest extends MemberIds {
  newsletterPassive: 1;
  otpCode: string;
}

/** Joins the club or leaves it. */
export interface LoyaltyUpdateRequest extends MemberIds {
  phoneNumber: string;
  email: string;
  isLoyaltyMember: boolean;
  otpCode: string;
  /** Fixed texts that the service expects, whatever the phone. */
  os: 'os';
  ip: '1.2.2.3';
}

/** Answers a member who joins; one who leaves gets nothing. */
export interface LoyaltyUpdateResult {
  user?: { loyaltyMemberId?: number; isLoyaltyMember?: boolean };
}

export interface FavoriteEditRequest extends MemberIds {
  methodType: 'Add' | 'Remove';
  productId: string;
  productType: 'hotel' | 'tour';
}

/** An entry's `photoUrl` holds the placeholder "{Resolution}". */
export interface WelcomeEntry {
  photoUrl?: string;
  productName?: string;
  point?: number;
  [key: string]: unknown;
}

export interface WelcomeResult {
  commentCount?: number;
  favoriteCount?: number;
  reservationCount?: number;
  /** Years since the member joined. */
  sinceYear?: number;
  commentList?: WelcomeEntry[];
  favoriteList?: WelcomeEntry[];
}

/** A row of the member's favourites. */
export interface FavouriteRecord {
  /** "hotel" or "tour", in any case. */
  productType?: string;
  data?: FavouriteProduct;
}

export interface FavouriteProduct {
  id?: string | number;
  /** Id by which a tour is removed. */
  headerId?: string | number;
  hotelName?: string;
  /** A tour's name. */
  title?: string;
  /** Address with "{Resolution}" where the size belongs. */
  photoUrl?: string;
  cityName?: string;
  areaName?: string;
  mealTypeDesc?: string;
  isPremium?: boolean;
}

export interface LoyaltyPointsRequest extends MemberIdsAsText {
  loyaltyMemberId: number;
  startDate: string;
  endDate: string;
}

export interface LoyaltyMovement {
  /** Whether the points were earned, not spent. */
  plus?: boolean;
  point?: number | string;
  /** Date as the server writes it. */
  date?: string;
  /** Some points belong to no booking. */
  reservationInfo?: { photoUrl?: string; productName?: string; cityName?: string; areaName?: string };
}

/** A past stay with its review, if there is one. */
export interface MemberComment {
  comment?: string;
  /** 0 waits for approval, 1 is approved, 2 rejected. */
  status?: number;
  /** Out of 10, shown as it comes. */
  point?: number | string;
  bkNumber?: string | number;
  productId?: string | number;
  productSubType?: number;
  bookings?: { Booking?: { Status?: string; Basket?: BookedStay[] } };
}

export interface CommentAddRequest extends MemberIds {
  memberEmail: string;
  memberFullName: string;
  bkNumber: string | number;
  productId: string | number;
  productType: 'HOTEL';
  productSubType: number;
  productName: string;
  comment: string;
  describe_holiday: number;
  cleaning: number;
  food: number;
  room: number;
  price: number;
  location: number;
  service: number;
}

/** Dates are texts with a time, or "yyyy-MM-dd". */
export interface BookedStay {
  checkInDate?: string;
  checkOutDate?: string;
  photoUrl?: string;
  productName?: string;
  city?: { cityName?: string };
  area?: { areaName?: string };
  mealTypeDesc?: string;
  /** "ADLT", "CHLD" or another. */
  customers?: { priceCategory?: string }[];
}

/** A row of the member's trips, and what a look-up by number finds. */
export interface MemberBooking {
  /** The number that the traveller knows. */
  id?: string | number;
  bookingId?: string | number;
  name?: string;
  imageUri?: string;
  status?: string;
  contractStatus?: string;
  totalPrice?: number;
  productType?: string;
  /** The first entry counts. */
  basket?: BookedStay[];
}

export interface MemberBookingGuest {
  firstName?: string;
  lastName?: string;
  birthDate?: string;
  /** Identity or passport number. */
  passport?: string;
}

export interface MemberBookingContact {
  firstName?: string;
  lastName?: string;
  phoneNumber?: string;
  email?: string;
}

export interface MemberBookingInvoice {
  firstName?: string;
  lastName?: string;
  email?: string;
  taxNumber?: string;
  address?: string;
}

export interface MemberBookingPayment {
  description?: string;
  /** Card number, mostly masked. */
  mask?: string;
  installment?: number;
  amount?: number;
  currencyCode?: string;
}

export interface BookingTransport {
  /** "flight", "transfer" or another. */
  type?: string;
  /** "toHotel", "from_hotel" and the like. */
  direction?: string;
  name?: string;
  typeName?: string;
  /** Airport codes. */
  departure?: string;
  arrival?: string;
  departureDate?: string;
  arrivalDate?: string;
}

export interface MemberBookingDetail {
  productName?: string;
  productArea?: string;
  conceptName?: string;
  productImage?: string;
  startDate?: string;
  endDate?: string;
  bookingNumber?: string | number;
  statusDescription?: string;
  statusInfo?: string;
  amount?: number;
  currencyCode?: string;
  voucherDownloadUrl?: string;
  customers?: MemberBookingGuest[];
  contact?: MemberBookingContact;
  invoice?: MemberBookingInvoice;
  payments?: MemberBookingPayment[];
  transports?: BookingTransport[];
}

export interface FindBookingRequest {
  bkgNumber: string;
  memberLoginId: string;
  email: string;
}
