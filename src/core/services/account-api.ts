import type { FormResult } from '@/core/records/envelope';
import type * as Forms from '@/core/records/forms';
import type { OtpSendResult, OtpVerifyResult } from '@/core/records/member';
import type * as Member from '@/core/records/member-calls';
import type { PickerItem } from '@/core/records/picker-item';

import { appApiClient } from './app-api-client';
import { post } from './operation';

/** The member calls and the customer-relations forms. */
export const accountAPI = {
  getByEmail: post<{ email: string }, Member.MemberLookup>('/member/get-by-email'),
  getByPhoneNumber: post<{ gsm: string; bookingId?: string | number }, Member.MemberLookup>('/member/get-by-gsm'),
  getByMemberId: post<Member.MemberIds, Member.MemberStoredData>('/member/member-get'),
  sendEmailVerificationCode: post<Member.EmailVerificationRequest, OtpSendResult>('/member/send-email-confirmation'),
  verifyEmailCode: post<Member.CodeVerificationRequest, OtpVerifyResult>('/member/verify-email-confirmation'),
  sendSmsVerificationCode: post<Member.SmsVerificationRequest, OtpSendResult>('/member/send-sms-confirmation'),
  verifySmsCode: post<Member.CodeVerificationRequest, OtpVerifyResult>('/member/verify-sms-confirmation'),

  login: post<Member.MemberLoginRequest, Member.MemberLoginResponse>('/member/login'),
  register: post<Member.MemberCompleteParams, Member.MemberRegisterResult>('/member/register'),
  updateOnMemberComplete: post<Member.MemberCompleteParams, Member.UserResult>('/member/complete'),
  update: post<Member.MemberUpdateRequest, Member.UserResult>('/member/update'),
  updatePassword: post<Member.PasswordUpdateRequest>('/member/password-update'),
  forgotPassword: post<{ email: string }, FormResult>('/member/forgot-password'),
  getDataForAccountInfo: post<Member.MemberIds, Member.AccountInfo>('/member/account-info'),
  updatePermission: post<Member.PermissionUpdateRequest>('/member/permission-update'),
  deleteAccount: post<Member.DeleteAccountRequest>('/member/delete'),
  getCities: post<{ countryId: string | number }, PickerItem[]>('/member/cities'),
  getDistricts: post<{ cityId: string | number }, PickerItem[]>('/member/areas'),
  account: post<Member.MemberIdsAsText, Member.WelcomeResult>('/member/welcome'),

  updateLoyaltyMember: post<Member.LoyaltyUpdateRequest, Member.LoyaltyUpdateResult>('/member/loyalty-update'),
  getLoyaltyPoints: post<Member.LoyaltyPointsRequest, Member.LoyaltyMovement[]>('/member/loyalty-points'),
  getFavorites: post<Member.MemberIds, Member.FavouriteRecord[]>('/member/favorites'),
  editFavorite: post<Member.FavoriteEditRequest>('/member/favorites-edit'),
  getComments: post<Member.MemberIds, Member.MemberComment[]>('/member/comments'),
  addComment: post<Member.CommentAddRequest>('/member/comments-add'),
  getBookings: post<Member.MemberIds, Member.MemberBooking[]>('/member/list-bookings'),
  getBooking: post<Member.MemberIds & { bookingId: string | number }, Member.MemberBookingDetail>(
    '/member/get-booking',
  ),
  findMemberBooking: post<Member.FindBookingRequest, Member.MemberBooking>('/member/find-member-booking'),
  addReservationMember: post<Member.MemberIds & { bkgNumber: string }>('/member/add-reservation-member'),
  reservationCancel: post<Record<string, unknown>>('/member/reservation-cancel'),

  getFormTypes: () => appApiClient.get<Forms.FormTypes>('/common/form-types'),
  contactForm: post<Forms.ContactForm>('/common/contact-form'),
  customerServiceForm: post<Forms.CustomerServiceForm>('/common/customer-service-form'),
  groupReservationForm: post<Forms.GroupReservationForm>('/common/group-reservation-form'),
  salesOfficeForm: post<Forms.SalesOfficeForm>('/common/sales-office-form'),
  getSalesOffices: post<Record<string, never>, Forms.SalesOffices>('/common/sale-offices'),
};
