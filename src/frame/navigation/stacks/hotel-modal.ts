import type { HotelModalRoutes } from '@/core/navigation/routes';
import { CheckoutPayment3dScreen } from '@/features/booking/screens/payment/checkout-payment3d-screen';

import { createStack } from '../create-stack';
import { lazyScreen } from '../lazy-screen';

import { hotelPages } from './hotel-pages';

export const HotelModalNavigator = createStack<HotelModalRoutes>({
  HotelSearchScreen: lazyScreen(
    () => import('@/features/hotel-search/screens/hotel-search-screen'),
    'HotelSearchScreen',
  ),
  TourSearch: lazyScreen(() => import('@/features/tours/screens/tour-search-screen'), 'TourSearchScreen'),
  TourCalendar: lazyScreen(() => import('@/features/tours/screens/tour-calendar-screen'), 'TourCalendarScreen'),
  TourCategories: lazyScreen(() => import('@/features/tours/screens/tour-categories-screen'), 'TourCategoriesScreen'),
  HotelThemes: lazyScreen(() => import('@/features/categories/screens/hotel-themes-screen'), 'HotelThemesScreen'),
  HotelCalendarScreen: lazyScreen(
    () => import('@/features/hotel-search/screens/hotel-calendar-screen'),
    'HotelCalendarScreen',
  ),
  HotelCalendarScreen2: lazyScreen(
    () => import('@/features/hotel-search/screens/hotel-calendar-screen2'),
    'HotelCalendarScreen2',
  ),
  CustomerNumber: lazyScreen(
    () => import('@/features/search-pages/screens/customer-number-screen'),
    'CustomerNumberScreen',
  ),
  RoomAvailableScreen: lazyScreen(
    () => import('@/features/hotel-detail/screens/room-available-screen'),
    'RoomAvailableScreen',
  ),
  RoomAvailableScreen2: lazyScreen(
    () => import('@/features/hotel-detail/screens/room-available-screen2'),
    'RoomAvailableScreen2',
  ),
  RoomDetailScreen: lazyScreen(() => import('@/features/hotel-detail/screens/room-detail-screen'), 'RoomDetailScreen'),
  InstallmentList: lazyScreen(
    () => import('@/features/booking/screens/payment/installment-list-screen'),
    'InstallmentListScreen',
  ),
  PlaneAdd: lazyScreen(() => import('@/features/booking/screens/plane-and-transfer-add-screen'), 'PlaneAddScreen'),
  PlaneAndTransferAdd: lazyScreen(
    () => import('@/features/booking/screens/plane-and-transfer-add-screen'),
    'PlaneAndTransferAddScreen',
  ),
  ReservationAirportSearch: lazyScreen(
    () => import('@/features/booking/screens/reservation-airport-search-screen'),
    'ReservationAirportSearchScreen',
  ),
  TransferAdd: lazyScreen(
    () => import('@/features/booking/screens/plane-and-transfer-add-screen'),
    'TransferAddScreen',
  ),
  ReservationNote: lazyScreen(
    () => import('@/features/booking/screens/reservation-note-screen'),
    'ReservationNoteScreen',
  ),
  AddInvoice: lazyScreen(() => import('@/features/booking/screens/add-invoice-screen'), 'AddInvoiceScreen'),
  TransportationScreen: lazyScreen(
    () => import('@/features/booking/screens/transportation-screen'),
    'TransportationScreen',
  ),
  // Loaded from the start, since a payment must never wait for its code.
  CheckoutPayment3d: CheckoutPayment3dScreen,
  FilterScreen: lazyScreen(() => import('@/features/hotel-search/screens/filter-screen2'), 'FilterScreen2'),
  TourFilter: lazyScreen(() => import('@/features/tours/screens/tour-filter-screen'), 'TourFilterScreen'),
  SortScreen: lazyScreen(() => import('@/features/search-pages/screens/sort-screen'), 'SortScreen'),
  MapScreen: lazyScreen(() => import('@/features/hotel-search/screens/map-modal-screen'), 'MapModalScreen'),
  CampaignDetail: lazyScreen(
    () => import('@/features/campaigns/screens/campaign-details-screen'),
    'CampaignDetailsScreen',
  ),
  CallMeModalScreen: {
    screen: lazyScreen(() => import('@/features/support/screens/call-me-modal-screen'), 'CallMeModalScreen'),
    rises: true,
  },
  PremiumLanding: lazyScreen(() => import('@/features/categories/screens/premium-landing'), 'PremiumLanding'),
  AddCustomer: lazyScreen(() => import('@/features/booking/screens/add-customer-screen'), 'AddCustomerScreen'),
  TaxOfficeList: lazyScreen(() => import('@/features/booking/screens/tax-office-list-screen'), 'TaxOfficeListScreen'),
  CategoryCampaignScreen: lazyScreen(
    () => import('@/features/campaigns/screens/category-campaign-screen'),
    'CategoryCampaignScreen',
  ),
  CampaignConditionsScreen: lazyScreen(
    () => import('@/features/campaigns/screens/campaign-conditions-screen'),
    'CampaignConditionsScreen',
  ),
  TextViewScreen: lazyScreen(() => import('@/features/booking/screens/text-view-screen'), 'TextViewScreen'),
  AirportSearch: {
    screen: lazyScreen(() => import('@/features/search-pages/screens/airport-search-screen'), 'AirportSearchScreen'),
    rises: true,
  },
  TourDetailChildPrice: lazyScreen(
    () => import('@/features/tours/screens/tour-detail-child-price-screen'),
    'TourDetailChildPriceScreen',
  ),
  CookieScreen: lazyScreen(() => import('@/features/home/screens/cookie-screen'), 'CookieScreen'),
  ...hotelPages,
});
