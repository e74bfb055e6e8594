import type { AccountStackRoutes } from '@/core/navigation/routes';

import { createStack } from '../create-stack';
import { placeholder } from '../placeholder-screen';

export const AccountStackNavigator = createStack<AccountStackRoutes>({
  AccountMain: placeholder('Profil'),
  WhatIsZvClub: placeholder('VA Rude'),
  AboutUs: placeholder('Hakkımızda'),
  ChangePassword: placeholder('Şifre Değiştir'),
  AccountInfo: placeholder('Hesap Bilgilerim'),
  Favorites: placeholder('Favorilerim'),
  Review: placeholder('Değerlendirmelerim'),
  Reservations: placeholder('Seyahatlerim'),
  ReservationDetailScreen: placeholder('Rezervasyon Detayı'),
  LoyaltyAccountDetail: placeholder('Puan Hareketlerim'),
  LoyaltyAccountPointCampaigns: placeholder('VA Rude'),
  SignInUp: placeholder('Giriş Yap'),
  PhoneConfirm: placeholder('Telefon Doğrulama'),
  EmailConfirm: placeholder('E-posta Doğrulama'),
  ForgetPassword: placeholder('Şifremi Unuttum'),
  EmailCheckScreen: placeholder('E-postanı Kontrol Et'),
  SignInPassword: placeholder('Giriş Yap'),
  SignInUpComplete: placeholder('Üyeliğini Tamamla'),
  MakeCommentScreen: { screen: placeholder('Yorum Yap'), presentation: 'modal' },
  Permissions: placeholder('İletişim İzinleri'),
  PasswordUpdate: placeholder('Şifre Değiştir'),
  SupportScreen: placeholder('Destek'),
  SalesOfficesScreen: placeholder('Satış Ofislerimiz'),
  CustomerRelationsScreen: placeholder('Müşteri İlişkileri'),
  GroupRequestFormScreen: placeholder('Grup Talebi'),
  SalesOfficeApplicationScreen: placeholder('Satış Ofisi Başvurusu'),
  CallMeModalScreen: { screen: placeholder('Sizi Arayalım'), presentation: 'fullScreenModal' },
});
