import type { CategoryStackRoutes } from '@/core/navigation/routes';

import { createStack } from '../create-stack';
import { lazyScreen } from '../lazy-screen';
import { placeholder } from '../placeholder-screen';

export const CategoryStackNavigator = createStack<CategoryStackRoutes>({
  Category: lazyScreen(() => import('@/features/categories/screens/category-screen'), 'CategoryScreen'),
  HotelThemes: lazyScreen(() => import('@/features/categories/screens/hotel-themes-screen'), 'HotelThemesScreen'),
  TourCategories: placeholder('Turlar'),
  TourListScreen: placeholder('Turlar'),
  PremiumLanding: lazyScreen(() => import('@/features/categories/screens/premium-landing'), 'PremiumLanding'),
  PublicHolidayScreen: lazyScreen(
    () => import('@/features/categories/screens/public-holiday-screen'),
    'PublicHolidayScreen',
  ),
  WinterHotels: lazyScreen(() => import('@/features/categories/screens/winter-hotels'), 'WinterHotels'),
  WinterHotelDetail: lazyScreen(() => import('@/features/categories/screens/winter-hotel-detail'), 'WinterHotelDetail'),
});
