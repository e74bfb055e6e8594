import type { HotelModalRoutes } from '@/core/navigation/routes';

import { createStack } from '../create-stack';
import { lazyScreen } from '../lazy-screen';

type TourFilterRoutes = { TourFilterScreen: undefined; TourCalendarScreen: HotelModalRoutes['TourCalendar'] } & Pick<
  HotelModalRoutes,
  'CustomerNumber'
>;

/** No route leads here: lists open the filter of the modal stack. */
export const TourFilterNavigator = createStack<TourFilterRoutes>({
  TourFilterScreen: lazyScreen(
    () => import('@/features/tours/screens/sample-tour-filter-screen'),
    'SampleTourFilterScreen',
  ),
  TourCalendarScreen: {
    screen: lazyScreen(() => import('@/features/tours/screens/tour-calendar-screen'), 'TourCalendarScreen'),
    rises: true,
  },
  CustomerNumber: {
    screen: lazyScreen(() => import('@/features/search-pages/screens/customer-number-screen'), 'CustomerNumberScreen'),
    rises: true,
  },
});
