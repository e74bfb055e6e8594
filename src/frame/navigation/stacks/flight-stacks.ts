import type { FlightModalRoutes, FlightStackRoutes } from '@/core/navigation/routes';

import { createStack } from '../create-stack';
import { lazyScreen } from '../lazy-screen';
import { placeholder } from '../placeholder-screen';

export const FlightStackNavigator = createStack<FlightStackRoutes>({
  FlightList: placeholder('Uçuşlar'),
  FlightPayment: placeholder('Ödeme'),
});

export const FlightModalNavigator = createStack<FlightModalRoutes>({
  FlightCalendarScreen: placeholder('Tarih Seçimi'),
  FlightFilterModal: placeholder('Filtrele'),
  FlightDetailScreen: placeholder('Uçuş Detayı'),
  SortingPriceModal: placeholder('Sırala'),
  AirportSearch: {
    screen: lazyScreen(() => import('@/features/pickers/screens/airport-search-screen'), 'AirportSearchScreen'),
    presentation: 'modal',
  },
  FlightPassengerScreen: placeholder('Yolcu Sayısı'),
  SelectClassScreen: placeholder('Kabin Sınıfı'),
  Payment3dScreen: placeholder('Güvenli Ödeme'),
  FlightSuccessModal: placeholder('Rezervasyon Onayı'),
});
