import type { CategoryStackRoutes } from '@/core/navigation/routes';

import { createStack } from '../create-stack';
import { placeholder } from '../placeholder-screen';

export const CategoryStackNavigator = createStack<CategoryStackRoutes>({
  Category: placeholder('Kategoriler'),
  HotelThemes: placeholder('Otel Kategorileri'),
  TourCategories: placeholder('Turlar'),
  TourListScreen: placeholder('Turlar'),
  PremiumLanding: placeholder('Premium Oteller'),
  PublicHolidayScreen: placeholder('Resmi Tatil Günleri'),
  WinterHotels: placeholder('Kayak Merkezleri'),
  WinterHotelDetail: placeholder('Kayak Merkezi'),
});
