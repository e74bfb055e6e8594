import type { HotelPageRoutes } from '@/core/navigation/routes';

import type { StackTable } from '../create-stack';
import { lazyScreen } from '../lazy-screen';

/** A hotel's page and the screens it opens, shared by both hotel stacks: over the list, and over the results' map. */
export const hotelPages: StackTable<HotelPageRoutes> = {
  HotelDetailScreen: {
    screen: lazyScreen(() => import('@/features/hotel-detail/screens/hotel-detail-screen'), 'HotelDetailScreen'),
    next: ['CheckoutCustomer'],
  },
  HotelDetailMapScreen: lazyScreen(
    () => import('@/features/hotel-detail/screens/hotel-detail-map-screen'),
    'HotelDetailMapScreen',
  ),
  ImageScreen: lazyScreen(() => import('./photo-screens'), 'ImageScreen'),
  HotelGalleryScreen: lazyScreen(
    () => import('@/features/hotel-detail/screens/hotel-gallery-screen'),
    'HotelGalleryScreen',
  ),
  HotelGalleryFullscreenScreen: lazyScreen(() => import('./photo-screens'), 'HotelGalleryFullscreenScreen'),
  TourImageScreen: lazyScreen(() => import('./photo-screens'), 'TourImageScreen'),
  AllCommentsModalScreen: lazyScreen(
    () => import('@/features/hotel-detail/screens/all-comments-modal-screen'),
    'AllCommentsModalScreen',
  ),
};
