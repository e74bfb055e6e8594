/*
 * The screens on which photos are swiped and enlarged, fetched as one. Apart they would share the gestures' code, and
 * what two screens share a browser loads when the app starts.
 */
export { HotelGalleryFullscreenScreen } from '@/features/hotel-detail/screens/hotel-gallery-fullscreen-screen';
export { ImageScreen } from '@/features/hotel-detail/screens/image-screen';
export { TourImageScreen } from '@/features/tours/screens/tour-image-screen';
