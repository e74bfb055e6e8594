/*
 * Joins the texts kept in the store with press handlers, in the shape that the hotel and tour
 * forms draw from. A field only opens its picker and waits for no answer: a new choice shows when
 * the store changes and a selector draws the hook's user again. The search buttons pass through
 * the same focus check as the fields.
 */
import { useNavigation } from '@react-navigation/native';

import { navigate } from '@/core/navigation/reference';
import type { RootRoutes } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelAccommodationDate, selectHotelCustomers, selectSearchTerm } from '@/core/store/hotel';
import { selectTour } from '@/core/store/tour';

import type { SearchForms } from '../parts/search/search-holiday';

import { startHotelSearch, startTourSearch } from './start-search';

/** Values of the hotel form and the tour form, and the screens that their fields open. */
export function useSearchForms(): SearchForms {
  const navigation = useNavigation();
  // A second, hasty press must not open two screens or search twice.
  const once = (act: () => void) => () => {
    // Focus is read at the time of the press, not while drawing. Once `navigate` has put the modal
    // in front, a second press finds this screen unfocused and does nothing.
    if (navigation.isFocused()) act();
  };
  // The tour pickers live in `HotelModal` too, so one helper serves both forms.
  const open = (page: RootRoutes['HotelModal']) => once(() => navigate('HotelModal', page));

  const term = useAppSelector(selectSearchTerm);
  const stay = useAppSelector(selectHotelAccommodationDate);
  const guests = useAppSelector(selectHotelCustomers);
  const tour = useAppSelector(selectTour);
  return {
    hotel: {
      fields: {
        location: { value: term.name, onPress: open({ screen: 'HotelSearchScreen', params: { fromList: false } }) },
        date: { value: stay.dateText, onPress: open({ screen: 'HotelCalendarScreen', params: { fromHome: true } }) },
        customer: {
          value: guests.customersText,
          onPress: open({ screen: 'CustomerNumber', params: { type: 'hotel', fromHome: true } }),
        },
      },
      onSearch: once(startHotelSearch),
    },
    tour: {
      fields: {
        location: { value: tour.searchTerm.label, onPress: open({ screen: 'TourSearch', params: {} }) },
        date: { value: tour.dateTime.name, onPress: open({ screen: 'TourCalendar', params: {} }) },
        customer: {
          value: tour.customers.customersText,
          onPress: open({ screen: 'CustomerNumber', params: { type: 'tour', fromHome: true } }),
        },
      },
      onSearch: once(startTourSearch),
    },
  };
}
