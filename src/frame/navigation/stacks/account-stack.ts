import type { AccountStackRoutes } from '@/core/navigation/routes';

import { createStack } from '../create-stack';
import { lazyScreen } from '../lazy-screen';

const clubInformation = lazyScreen(
  () => import('@/features/member-area/screens/loyalty-info-screen'),
  'LoyaltyInfoScreen',
);

export const AccountStackNavigator = createStack<AccountStackRoutes>({
  AccountMain: lazyScreen(() => import('@/features/member-area/screens/account-screen'), 'AccountScreen'),
  WhatIsZvClub: clubInformation,
  AboutUs: lazyScreen(() => import('@/features/member-settings/screens/about-us-screen'), 'AboutUsScreen'),
  ChangePassword: lazyScreen(() => import('@/features/member-settings/screens/change-password'), 'ChangePassword'),
  AccountInfo: lazyScreen(
    () => import('@/features/member-settings/screens/account-settings-screen'),
    'AccountSettingsScreen',
  ),
  Favorites: lazyScreen(() => import('@/features/member-area/screens/favorites-screen'), 'FavoritesScreen'),
  Review: {
    screen: lazyScreen(() => import('@/features/member-area/screens/review-screen'), 'ReviewScreen'),
    next: ['MakeCommentScreen'],
  },
  Reservations: {
    screen: lazyScreen(() => import('@/features/trips/screens/reservation-screen'), 'ReservationScreen'),
    next: ['ReservationDetailScreen'],
  },
  ReservationDetailScreen: lazyScreen(
    () => import('@/features/trips/screens/reservation-detail-screen'),
    'ReservationDetailScreen',
  ),
  LoyaltyAccountDetail: lazyScreen(
    () => import('@/features/member-area/screens/points-history-screen'),
    'AccountScreen',
  ),
  LoyaltyAccountPointCampaigns: clubInformation,
  SignInUp: lazyScreen(() => import('@/features/member-sign-in/screens/sign-in-up-screen'), 'SignInUpScreen'),
  PhoneConfirm: lazyScreen(
    () => import('@/features/member-sign-in/screens/sign-in-phone-confirm-screen'),
    'SignInPhoneConfirmScreen',
  ),
  EmailConfirm: lazyScreen(
    () => import('@/features/member-sign-in/screens/email-confirm-screen'),
    'EmailConfirmScreen',
  ),
  ForgetPassword: lazyScreen(
    () => import('@/features/member-sign-in/screens/forget-password-modal-screen'),
    'ForgetPasswordModalScreen',
  ),
  EmailCheckScreen: lazyScreen(
    () => import('@/features/member-sign-in/screens/email-check-modal-screen'),
    'EmailCheckModalScreen',
  ),
  SignInPassword: lazyScreen(
    () => import('@/features/member-sign-in/screens/sign-in-password-screen'),
    'SignInPasswordScreen',
  ),
  SignInUpComplete: lazyScreen(
    () => import('@/features/member-sign-in/screens/sign-in-up-complete-screen'),
    'SignInUpCompleteScreen',
  ),
  MakeCommentScreen: {
    screen: lazyScreen(() => import('@/features/member-area/screens/make-comment-screen'), 'MakeCommentScreen'),
    rises: true,
  },
  Permissions: lazyScreen(() => import('@/features/member-settings/screens/permissions-screen'), 'PermissionsScreen'),
  PasswordUpdate: lazyScreen(
    () => import('@/features/member-settings/screens/password-update-screen'),
    'PasswordUpdateScreen',
  ),
  SupportScreen: {
    screen: lazyScreen(() => import('@/features/support/screens/support-screen'), 'SupportScreen'),
    next: ['CallMeModalScreen'],
  },
  SalesOfficesScreen: lazyScreen(() => import('@/features/support/screens/sales-offices-screen'), 'SalesOfficesScreen'),
  CustomerRelationsScreen: lazyScreen(
    () => import('@/features/support/screens/customer-relations-screen'),
    'CustomerRelationsScreen',
  ),
  GroupRequestFormScreen: lazyScreen(
    () => import('@/features/support/screens/group-request-form-screen'),
    'GroupRequestFormScreen',
  ),
  SalesOfficeApplicationScreen: lazyScreen(
    () => import('@/features/support/screens/sales-office-application-screen'),
    'SalesOfficeApplicationScreen',
  ),
  CallMeModalScreen: {
    screen: lazyScreen(() => import('@/features/support/screens/call-me-modal-screen'), 'CallMeModalScreen'),
    rises: true,
  },
});
