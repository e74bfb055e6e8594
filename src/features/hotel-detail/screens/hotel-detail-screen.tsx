import type { HotelStackRoutes, ScreenProps } from '@/core/navigation/routes';

import { HotelPage } from './hotel-page';

// The two stand in one file so that a browser loads them together: what two files share, it loads when the app starts.

/** A link may put another hotel in the place of this one: its page then begins anew. */
export function HotelDetailScreen({ route }: ScreenProps<HotelStackRoutes, 'HotelDetailScreen'>) {
  const { id = '', hotelName = '', fromList, transport } = route.params ?? {};
  return <HotelPage key={id} id={id} hotelName={hotelName} fromList={fromList} transport={transport} />;
}

export function PremiumHotelDetail({ route }: ScreenProps<HotelStackRoutes, 'PremiumHotelDetailScreen'>) {
  const { id = '', hotelName = '' } = route.params ?? {};
  return <HotelPage key={id} id={id} hotelName={hotelName} isPremium />;
}
