export interface LastTwoItem {
  photoUrl?: string;
  productName?: string;
  [key: string]: unknown;
}

/** Data that the account home adds to the member. */
export interface UserDetail {
  commentCount: number;
  favoriteCount: number;
  reservationCount: number;
  sinceYear: number;
  commentsLastTwo: LastTwoItem[];
  favoritesLastTwo: LastTwoItem[];
}

/** Member as the sign-in answers. */
export interface SignedInUser extends Partial<UserDetail> {
  memberId: number;
  /** The member's credential for the mobile API. */
  memberLoginId: string;
  name: string;
  surname: string;
  nameSurname: string;
  email: string;
  phoneNumber: string;
  isLoyaltyMember: boolean;
  loyaltyMemberId: number;
  loyaltyPoint: number;
  loyaltyDraftPoint: number;
  gender: string;
}

/** A guest holds the empty record, never none. */
export type AccountUser = SignedInUser & UserDetail;

export interface UserFav {
  photoUrl: string;
  productName: string;
  id: string | number;
}

export type RegisterProcessType = '' | 'register' | 'login' | 'loginWithoutProcess';

/** Data that the last form of a sign-up asks for besides a password. */
export interface SignUpData {
  name: string;
  surname: string;
  /** Identity number, or the passport's for those who aren't citizens. */
  citizenNo: string;
  isCitizen: boolean;
  birthDate?: Date;
  clubConfirm: boolean;
  consentConfirm: boolean;
  messageConfirm: boolean;
  emailConfirm: boolean;
  smsConfirm: boolean;
  callConfirm: boolean;
}

/** A sign-in or sign-up that is under way. It never holds a password. */
export interface RegisterProcess {
  processType: RegisterProcessType;
  /** "" for a new address. */
  memberId: number | string;
  memberLoginId?: string;
  email: string;
  phoneNumber: string;
  emailVerified: boolean;
  phoneVerified: boolean;
  phoneVerificationCode: string;
  /** 1 the e-mail code, 2 the phone code, 3 the completion; 0 before them. */
  step: number;
  /** Values of the last form when it was left. */
  form?: SignUpData;
}

/** Page to return to after a sign-in that a member-only action asked for. */
export type RedirectTarget = string | { screen: string; params?: Record<string, unknown> };

export interface OtpSendResult {
  token: string;
}

/** The code is right only if `verified` is true. */
export interface OtpVerifyResult {
  verified?: boolean;
}
