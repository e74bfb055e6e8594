import { PhotoList } from '@/components/photos/photo-list';
import { getTourPhotoURI } from '@/core/helpers/photos';
import type { HotelStackRoutes, ScreenProps } from '@/core/navigation/routes';

export function TourImageScreen({ route }: ScreenProps<HotelStackRoutes, 'TourImageScreen'>) {
  const { images = [], tourName, tourId } = route.params;
  const photos = images.flatMap(({ url }) => (url ? [getTourPhotoURI(url, tourName, tourId)] : []));
  return <PhotoList testID="tour-image-screen" photos={photos} fit="cover" closesByTap />;
}
