import type { FlightModalRoutes, FlightStackRoutes } from '@/core/navigation/routes';

import { createStack } from '../create-stack';
import { lazyScreen } from '../lazy-screen';

export const FlightStackNavigator = createStack<FlightStackRoutes>({
  FlightList: {
    screen: lazyScreen(() => import('@/features/flights/screens/flight-list-screen'), 'FlightListScreen'),
    next: ['FlightDetailScreen', 'FlightFilterModal', 'SortingPriceModal', 'FlightPayment'],
  },
  FlightPayment: {
    screen: lazyScreen(() => import('@/features/flights/screens/payment/flight-payment-screen'), 'FlightPaymentScreen'),
    next: ['Payment3dScreen', 'FlightSuccessModal'],
  },
});

export const FlightModalNavigator = createStack<FlightModalRoutes>({
  FlightCalendarScreen: lazyScreen(
    () => import('@/features/flights/screens/flight-calendar-screen'),
    'FlightCalendarScreen',
  ),
  FlightFilterModal: lazyScreen(() => import('@/features/flights/screens/flight-filter-screen'), 'FlightFilterScreen'),
  FlightDetailScreen: lazyScreen(() => import('@/features/flights/screens/flight-detail-screen'), 'FlightDetailScreen'),
  SortingPriceModal: lazyScreen(
    () => import('@/features/flights/screens/sorting-price-modal-screen'),
    'SortingPriceModalScreen',
  ),
  AirportSearch: {
    screen: lazyScreen(() => import('@/features/search-pages/screens/airport-search-screen'), 'AirportSearchScreen'),
    presentation: 'modal',
  },
  FlightPassengerScreen: lazyScreen(
    () => import('@/features/search-pages/screens/select-flight-passenger-screen'),
    'SelectFlightPassengerScreen',
  ),
  SelectClassScreen: lazyScreen(
    () => import('@/features/search-pages/screens/select-flight-class-screen'),
    'SelectFlightClassScreen',
  ),
  Payment3dScreen: lazyScreen(() => import('@/features/flights/screens/payment/payment3d-screen'), 'Payment3dScreen'),
  FlightSuccessModal: {
    screen: lazyScreen(() => import('@/features/flights/screens/payment/flight-success-screen'), 'FlightSuccessScreen'),
    presentation: 'fullScreenModal',
  },
});
