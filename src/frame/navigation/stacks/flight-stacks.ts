import { createStack } from '../create-stack';
import { placeholder } from '../placeholder-screen';

export const FlightStackNavigator = createStack([
  ['FlightList', placeholder('Uçuşlar')],
  ['FlightPayment', placeholder('Ödeme')],
]);

export const FlightModalNavigator = createStack([
  ['FlightCalendarScreen', placeholder('Tarih Seçimi')],
  ['FlightFilterModal', placeholder('Filtrele')],
  ['FlightDetailScreen', placeholder('Uçuş Detayı')],
  ['SortingPriceModal', placeholder('Sırala')],
  ['AirportSearch', placeholder('Havalimanı'), 'modal'],
  ['FlightPassengerScreen', placeholder('Yolcu Sayısı')],
  ['SelectClassScreen', placeholder('Kabin Sınıfı')],
  ['Payment3dScreen', placeholder('Güvenli Ödeme')],
]);
