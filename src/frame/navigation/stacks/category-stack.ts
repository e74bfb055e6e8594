import type { CategoryStackRoutes } from '@/core/navigation/routes';

import { createStack } from '../create-stack';
import { lazyScreen } from '../lazy-screen';

export const CategoryStackNavigator = createStack<CategoryStackRoutes>({
  Category: lazyScreen(() => import('@/features/categories/screens/category-screen'), 'CategoryScreen'),
  HotelThemes: lazyScreen(() => import('@/features/categories/screens/hotel-themes-screen'), 'HotelThemesScreen'),
  TourCategories: lazyScreen(() => import('@/features/tours/screens/tour-categories-screen'), 'TourCategoriesScreen'),
  TourListScreen: lazyScreen(() => import('@/features/tours/screens/tour-list-screen'), 'TourListScreen'),
  PremiumLanding: lazyScreen(() => import('@/features/categories/screens/premium-landing'), 'PremiumLanding'),
  PublicHolidayScreen: lazyScreen(
    () => import('@/features/categories/screens/public-holiday-screen'),
    'PublicHolidayScreen',
  ),
  WinterHotels: lazyScreen(() => import('@/features/categories/screens/winter-hotels'), 'WinterHotels'),
  WinterHotelDetail: lazyScreen(() => import('@/features/categories/screens/winter-hotel-detail'), 'WinterHotelDetail'),
});
