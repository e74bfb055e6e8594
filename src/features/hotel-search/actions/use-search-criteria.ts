import { useAppSelector } from '@/core/store/hooks';
import {
  selectHotelAccommodationDate,
  selectHotelAccommodationDateTemp,
  selectHotelCustomers,
  selectHotelCustomersTemp,
  selectSearchTerm,
  selectSearchTermTemp,
} from '@/core/store/hotel';

/** What was searched for, and what has been chosen since, as far as anything has. */
export function useSearchCriteria() {
  return {
    term: useAppSelector(selectSearchTerm),
    newTerm: useAppSelector(selectSearchTermTemp),
    stay: useAppSelector(selectHotelAccommodationDate),
    newStay: useAppSelector(selectHotelAccommodationDateTemp),
    guests: useAppSelector(selectHotelCustomers),
    newGuests: useAppSelector(selectHotelCustomersTemp),
  };
}

export type SearchCriteria = ReturnType<typeof useSearchCriteria>;
