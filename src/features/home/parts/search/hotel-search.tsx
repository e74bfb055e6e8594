/*
 * Connects hotel search to the store without props. Destination, stay and guests are read with a
 * selector each and handed on as ready texts, beside the presses that open the screens for
 * changing them.
 */
import { navigate } from '@/core/navigation/reference';
import { SEARCH_HOTEL } from '@/core/store/flight-enums';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelAccommodationDate, selectHotelCustomers, selectSearchTerm } from '@/core/store/hotel';

import { startHotelSearch } from '../../actions/start-search';

import { SearchForm } from './search-form';

export function HotelSearch() {
  const term = useAppSelector(selectSearchTerm);
  const stay = useAppSelector(selectHotelAccommodationDate);
  const guests = useAppSelector(selectHotelCustomers);
  return (
    <SearchForm
      testID="hotel-search"
      label={SEARCH_HOTEL}
      onSearch={startHotelSearch}
      fields={[
        {
          name: 'location',
          icon: 'PinIcon',
          value: term.name,
          placeholder: 'Otel, Şehir, Bölge veya Tema Adı',
          // Nothing is awaited or returned here: a newly chosen term arrives through the selector
          // above, which draws the component again.
          onPress: () => navigate('HotelModal', { screen: 'HotelSearchScreen', params: { fromList: false } }),
        },
        {
          name: 'date',
          icon: 'HostingIcon',
          value: stay.dateText,
          placeholder: 'Konaklama Tarihi',
          onPress: () => navigate('HotelModal', { screen: 'HotelCalendarScreen', params: { fromHome: true } }),
        },
        {
          name: 'customer',
          icon: 'HostingNumberIcon',
          value: guests.customersText,
          placeholder: 'Kişi Sayısı',
          // The tour form opens `CustomerNumber` as well, so `type` has to say which search the
          // guests belong to.
          onPress: () =>
            navigate('HotelModal', { screen: 'CustomerNumber', params: { type: 'hotel', fromHome: true } }),
        },
      ]}
    />
  );
}
