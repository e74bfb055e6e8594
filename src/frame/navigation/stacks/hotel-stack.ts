import type { HotelStackRoutes } from '@/core/navigation/routes';

import { createStack } from '../create-stack';
import { lazyScreen } from '../lazy-screen';

import { hotelPages } from './hotel-pages';

const loadConfirmation = () => import('@/features/booking/screens/checkout-confirm-screen');

/**
 * Loads the confirmation along with the payment step: without a connection its code could not be fetched after the
 * payment.
 */
async function loadPaymentStep() {
  const [step] = await Promise.all([
    import('@/features/booking/screens/payment/checkout-payment-screen'),
    loadConfirmation(),
  ]);
  return step;
}

export const HotelStackNavigator = createStack<HotelStackRoutes>({
  HotelListScreen: {
    screen: lazyScreen(() => import('@/features/hotel-search/screens/hotel-list-screen'), 'HotelListScreen'),
    next: ['HotelDetailScreen', 'FilterScreen', 'SortScreen', 'MapScreen'],
  },
  TourList: {
    screen: lazyScreen(() => import('@/features/tours/screens/tour-list-screen'), 'TourListScreen'),
    next: ['TourDetail', 'TourFilter', 'SortScreen'],
  },
  PremiumHotelDetailScreen: lazyScreen(
    () => import('@/features/hotel-detail/screens/hotel-detail-screen'),
    'PremiumHotelDetail',
  ),
  TourDetail: {
    screen: lazyScreen(() => import('@/features/tours/screens/tour-detail-screen'), 'TourDetailScreen'),
    next: ['CheckoutCustomer'],
  },
  CheckoutCustomer: {
    screen: lazyScreen(() => import('@/features/booking/screens/checkout-customer-screen'), 'CheckoutCustomerScreen'),
    next: ['CheckoutPayment'],
  },
  CheckoutPayment: {
    screen: lazyScreen(loadPaymentStep, 'CheckoutPaymentScreen'),
    next: ['CheckoutConfirm'],
  },
  CheckoutConfirm: lazyScreen(loadConfirmation, 'CheckoutConfirmScreen'),
  ...hotelPages,
});
