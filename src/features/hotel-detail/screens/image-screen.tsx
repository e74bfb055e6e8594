/*
 * Lists the photos of the images passed in the route, each fitted whole; images without a
 * dynamicURL are left out.
 */
import { PhotoList } from '@/components/photos/photo-list';
import { getURI } from '@/core/helpers/photos';
import type { HotelStackRoutes, ScreenProps } from '@/core/navigation/routes';

export function ImageScreen({ route }: ScreenProps<HotelStackRoutes, 'ImageScreen'>) {
  const { images = [] } = route.params;
  // An empty array adds nothing to the result, so flatMap filters and converts in one pass.
  const photos = images.flatMap(({ dynamicURL }) => (dynamicURL ? [getURI(dynamicURL)] : []));
  return <PhotoList testID="image-screen" photos={photos} fit="contain" />;
}
