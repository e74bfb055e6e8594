import type { AccountUser } from './member';

/** What the member calls send and answer. Members that the app only hands on are left open. */

export interface MemberIds {
  memberId: number;
  memberLoginId: string;
}

/** Two calls want the number as a text. */
export interface MemberIdsAsText {
  memberId: string;
  memberLoginId: string;
}

/** Without an `id` there is no such member. */
export interface MemberLookup {
  member?: {
    id?: number;
    phoneNumber?: string;
    isMailVerified?: boolean;
    isPhoneVerified?: boolean;
  } | null;
}

export interface MemberIdentity {
  firstName?: string;
  lastName?: string;
  birthdate?: string;
  passportNumber?: string;
  idCardNumber?: string;
}

export interface EmailCodeRequest {
  email: string;
  template: 'register' | 'reservation';
  expiresInMinutes: 5;
}

export interface SmsCodeRequest {
  phone: string;
  template: 'twofactor' | 'zvClubPay';
  expiresInMinutes: 5;
}

export interface CodeCheckRequest {
  token: string;
  code: string;
}

export interface LoginRequest {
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

export interface FavouriteRecord {
  productType: string;
  [key: string]: unknown;
}

export interface LoginResult {
  user: Partial<AccountUser>;
  memberId: number;
  /** Becomes the member's `memberLoginId`. */
  securityId: string;
  favorites?: { hotels?: FavouriteRecord[]; tours?: FavouriteRecord[] };
}

export interface RegisterRequest {
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  phoneNumber: string;
  otpCode: string;
  otpVerified: boolean;
  otpVerifiedEmail: boolean;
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
}

export interface RegisterResult extends MemberIds {
  loyaltyMemberId: number;
}

export type CompleteMemberRequest = Omit<RegisterRequest, 'password'> & MemberIds;

export interface UserResult {
  user: Partial<AccountUser>;
}

export interface UpdateMemberRequest extends MemberIds {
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

export interface UpdatePasswordRequest extends MemberIds {
  oldPassword: string;
  newPassword: string;
}

export interface AccountInfo {
  user: Partial<AccountUser> & { country?: string | number; city?: string | number; district?: string | number };
  permissions?: { permissionSubTypeId: number; permissionStatus: boolean | number }[];
}

export interface PermissionRequest extends MemberIds {
  permissionType: string | number;
  status: boolean | number;
}

export interface DeleteAccountRequest extends MemberIds {
  newsletterPassive: 1;
  otpCode: string;
}

export interface PlaceOption {
  value: string | number;
  label: string;
}

/** An entry's `photoUrl` holds the placeholder "{Resolution}". */
export interface WelcomeEntry {
  photoUrl?: string;
  productName?: string;
  point?: number;
  [key: string]: unknown;
}

export interface WelcomeResult {
  commentCount: number;
  favoriteCount: number;
  reservationCount: number;
  sinceYear: number;
  commentList?: WelcomeEntry[];
  favoriteList?: WelcomeEntry[];
}

export interface LoyaltyMemberRequest extends MemberIds {
  phoneNumber: string;
  email: string;
  isLoyaltyMember: boolean;
  otpCode: string;
  os: string;
  ip: string;
}

export interface LoyaltyPointsRequest extends MemberIdsAsText {
  loyaltyMemberId: number;
  startDate: string;
  endDate: string;
}

export interface LoyaltyMovement {
  /** Earned, not spent. */
  plus: boolean;
  [key: string]: unknown;
}

export interface EditFavouriteRequest extends MemberIds {
  methodType: 'Add' | 'Remove';
  productId: string;
  productType: 'hotel' | 'tour';
}

/** A past stay with its review, if there is one. */
export interface MemberComment {
  comment?: unknown;
  bookings?: unknown;
  [key: string]: unknown;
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

export type MemberBooking = Record<string, unknown>;

export type MemberBookingDetail = Record<string, unknown>;

export interface FindBookingRequest {
  bkgNumber: string;
  memberLoginId: string;
  email: string;
}
