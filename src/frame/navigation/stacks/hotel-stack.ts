import type { HotelStackRoutes } from '@/core/navigation/routes';

import { createStack } from '../create-stack';
import { lazyScreen, nearScreen } from '../lazy-screen';
import { placeholder } from '../placeholder-screen';

import { hotelPages } from './hotel-pages';

export const HotelStackNavigator = createStack<HotelStackRoutes>({
  HotelListScreen: nearScreen(() => import('@/features/hotel-search/screens/hotel-list-screen'), 'HotelListScreen'),
  TourList: placeholder('Turlar'),
  PremiumHotelDetailScreen: nearScreen(
    () => import('@/features/hotel-detail/screens/hotel-detail-screen'),
    'PremiumHotelDetail',
  ),
  TourDetail: placeholder('Tur'),
  CheckoutCustomer: lazyScreen(
    () => import('@/features/checkout/screens/checkout-customer-screen'),
    'CheckoutCustomerScreen',
  ),
  CheckoutPayment: lazyScreen(
    () => import('@/features/payment/screens/checkout-payment-screen'),
    'CheckoutPaymentScreen',
  ),
  CheckoutConfirm: lazyScreen(
    () => import('@/features/checkout/screens/checkout-confirm-screen'),
    'CheckoutConfirmScreen',
  ),
  ...hotelPages,
});
