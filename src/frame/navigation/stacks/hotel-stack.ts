import type { HotelStackRoutes } from '@/core/navigation/routes';

import { createStack } from '../create-stack';
import { lazyScreen } from '../lazy-screen';
import { placeholder } from '../placeholder-screen';

import { hotelPages } from './hotel-pages';

export const HotelStackNavigator = createStack<HotelStackRoutes>({
  HotelListScreen: {
    screen: lazyScreen(() => import('@/features/hotel-search/screens/hotel-list-screen'), 'HotelListScreen'),
    next: ['HotelDetailScreen', 'FilterScreen', 'SortScreen', 'MapScreen'],
  },
  TourList: placeholder('Turlar'),
  PremiumHotelDetailScreen: lazyScreen(
    () => import('@/features/hotel-detail/screens/hotel-detail-screen'),
    'PremiumHotelDetail',
  ),
  TourDetail: placeholder('Tur'),
  CheckoutCustomer: {
    screen: lazyScreen(() => import('@/features/checkout/screens/checkout-customer-screen'), 'CheckoutCustomerScreen'),
    next: ['CheckoutPayment'],
  },
  CheckoutPayment: {
    screen: lazyScreen(() => import('@/features/payment/screens/checkout-payment-screen'), 'CheckoutPaymentScreen'),
    next: ['CheckoutConfirm'],
  },
  CheckoutConfirm: lazyScreen(
    () => import('@/features/checkout/screens/checkout-confirm-screen'),
    'CheckoutConfirmScreen',
  ),
  ...hotelPages,
});
