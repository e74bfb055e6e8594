import type { SearchStackRoutes } from '@/core/navigation/routes';
import { HomeScreen } from '@/features/home/screens/home-screen';

import { createStack } from '../create-stack';

export const SearchStackNavigator = createStack<SearchStackRoutes>({
  SearchScreen: {
    screen: HomeScreen,
    next: ['HotelSearchScreen', 'HotelCalendarScreen', 'CustomerNumber', 'HotelListScreen', 'AccountMain'],
  },
});
