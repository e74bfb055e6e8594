import type { FlightModalRoutes, FlightStackRoutes } from '@/core/navigation/routes';

import { createStack } from '../create-stack';
import { lazyScreen } from '../lazy-screen';

export const FlightStackNavigator = createStack<FlightStackRoutes>({
  FlightList: {
    screen: lazyScreen(() => import('./flight-screens'), 'FlightListScreen'),
    next: ['FlightDetailScreen', 'FlightFilterModal', 'SortingPriceModal', 'FlightPayment'],
  },
  FlightPayment: {
    screen: lazyScreen(() => import('./flight-screens'), 'FlightPaymentScreen'),
    next: ['Payment3dScreen', 'FlightSuccessModal'],
  },
});

export const FlightModalNavigator = createStack<FlightModalRoutes>({
  FlightCalendarScreen: lazyScreen(() => import('./flight-screens'), 'FlightCalendarScreen'),
  FlightFilterModal: lazyScreen(() => import('./flight-screens'), 'FlightFilterScreen'),
  FlightDetailScreen: lazyScreen(() => import('./flight-screens'), 'FlightDetailScreen'),
  SortingPriceModal: lazyScreen(() => import('./flight-screens'), 'SortingPriceModalScreen'),
  AirportSearch: {
    screen: lazyScreen(() => import('@/features/search-pages/screens/airport-search-screen'), 'AirportSearchScreen'),
    rises: true,
  },
  FlightPassengerScreen: lazyScreen(
    () => import('@/features/search-pages/screens/select-flight-passenger-screen'),
    'SelectFlightPassengerScreen',
  ),
  SelectClassScreen: lazyScreen(
    () => import('@/features/search-pages/screens/select-flight-class-screen'),
    'SelectFlightClassScreen',
  ),
  Payment3dScreen: lazyScreen(() => import('./flight-screens'), 'Payment3dScreen'),
  FlightSuccessModal: {
    screen: lazyScreen(() => import('./flight-screens'), 'FlightSuccessScreen'),
    rises: true,
  },
});
