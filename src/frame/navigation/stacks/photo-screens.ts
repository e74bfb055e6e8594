/*
 * Screens on which photos are swiped and enlarged, in one bundle: apart they would share the gestures' code, and
 * browsers load shared code when the app starts.
 */
export { HotelGalleryFullscreenScreen } from '@/features/hotel-detail/screens/hotel-gallery-fullscreen-screen';
export { ImageScreen } from '@/features/hotel-detail/screens/image-screen';
export { TourImageScreen } from '@/features/tours/screens/tour-image-screen';
