import type { HotelStackRoutes, ScreenProps } from '@/core/navigation/routes';

import { HotelPage } from './hotel-page';

// Both screens stand in one file: code shared by two lazy files would be loaded when the app starts.

/** The key mounts a new page when a link replaces the hotel. */
export function HotelDetailScreen({ route }: ScreenProps<HotelStackRoutes, 'HotelDetailScreen'>) {
  const { id = '', hotelName = '', fromList, transport } = route.params ?? {};
  return <HotelPage key={id} id={id} hotelName={hotelName} fromList={fromList} transport={transport} />;
}

export function PremiumHotelDetail({ route }: ScreenProps<HotelStackRoutes, 'PremiumHotelDetailScreen'>) {
  const { id = '', hotelName = '' } = route.params ?? {};
  return <HotelPage key={id} id={id} hotelName={hotelName} isPremium />;
}
