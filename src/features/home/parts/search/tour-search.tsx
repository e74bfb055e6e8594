/*
 * Fills the shared search form with the tour search held in the store. It keeps no state: the
 * texts come from the `selectTour` slice, and a press on a field opens a screen of `HotelModal`. A
 * change in the slice redraws the form.
 */
import { navigate } from '@/core/navigation/reference';
import { SEARCH_TOUR } from '@/core/store/flight-enums';
import { useAppSelector } from '@/core/store/hooks';
import { selectTour } from '@/core/store/tour';

import { startTourSearch } from '../../actions/start-search';

import { SearchForm } from './search-form';

export function TourSearch() {
  // The fields show ready-made texts from the store; nothing is formatted here.
  const { searchTerm, dateTime, customers } = useAppSelector(selectTour);
  return (
    <SearchForm
      testID="tour-search"
      label={SEARCH_TOUR}
      onSearch={startTourSearch}
      fields={[
        {
          name: 'location',
          icon: 'PinIcon',
          value: searchTerm.label,
          placeholder: 'Tur Adı veya Bölge Seçiniz',
          onPress: () => navigate('HotelModal', { screen: 'TourSearch', params: {} }),
        },
        {
          name: 'date',
          icon: 'HostingIcon',
          value: dateTime.name,
          placeholder: 'Dönem Seçiniz',
          onPress: () => navigate('HotelModal', { screen: 'TourCalendar', params: {} }),
        },
        {
          name: 'customer',
          icon: 'HostingNumberIcon',
          value: customers.customersText,
          placeholder: 'Kişi Sayısı Seçiniz',
          // Unlike the other two screens, this one is told what it is opened for: `type` and
          // `fromHome` go along as params.
          onPress: () => navigate('HotelModal', { screen: 'CustomerNumber', params: { type: 'tour', fromHome: true } }),
        },
      ]}
    />
  );
}
