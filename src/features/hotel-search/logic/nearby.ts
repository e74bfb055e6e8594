import type { HotelSearchTerm } from '@/core/records/hotel-search';
import { settings } from '@/core/settings';
import type { Position } from '@/platform/location/types';

export const nearbyName = 'Yakınımdaki Oteller';

const DEGREES_NORTH = 0.15;
const DEGREES_EAST = 0.1;

/** Search term for the hotels in a square around the traveller. */
export const nearbyTerm = ({ latitude, longitude }: Position): HotelSearchTerm => ({
  id: 0,
  title: nearbyName,
  name: nearbyName,
  url: '/yakinimdaki-oteller',
  image: settings.NEARBY_PICTURE,
  mapRegion: {
    latitudeTop: latitude + DEGREES_NORTH,
    latitudeBottom: latitude - DEGREES_NORTH,
    longitudeLeft: longitude - DEGREES_EAST,
    longitudeRight: longitude + DEGREES_EAST,
  },
});
