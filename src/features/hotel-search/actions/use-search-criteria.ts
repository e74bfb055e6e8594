/*
 * Gathers destination, stay and guests from the store in one object, each beside its pending
 * change.
 */
import { useAppSelector } from '@/core/store/hooks';
import {
  selectHotelAccommodationDate,
  selectHotelAccommodationDateTemp,
  selectHotelCustomers,
  selectHotelCustomersTemp,
  selectSearchTerm,
  selectSearchTermTemp,
} from '@/core/store/hotel';

/** The committed search, and its uncommitted changes (`new…`), null where there are none. */
export function useSearchCriteria() {
  // The object is new on every render, so effects and memos should depend on its fields, not on
  // the whole.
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
