import { useNudge } from '@/components/use-nudge';
import type { AccommodationDate, CustomerCounts } from '@/core/records/hotel-search';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectHotelAccommodationDateTemp,
  selectHotelCustomersTemp,
  selectSearchTerm,
  selectSearchTermTemp,
} from '@/core/store/hotel';

import { SearchForm } from './search-form';
import { SearchSummary } from './search-summary';

interface EditHotelSearchProps {
  isEditMode: boolean;
  toggleEditMode: () => void;
  onSearch: () => void;
  accommodationDate: AccommodationDate;
  customers: CustomerCounts;
  searchForDynamicPack?: boolean;
  testID: string;
}

/** What was searched for. Unfolded it is edited there, in copies that only the search button commits. */
export function EditHotelSearch({
  isEditMode,
  toggleEditMode,
  onSearch,
  accommodationDate,
  customers,
  searchForDynamicPack = false,
  testID,
}: EditHotelSearchProps) {
  const term = useAppSelector(selectSearchTerm);
  const newTerm = useAppSelector(selectSearchTermTemp);
  const newStay = useAppSelector(selectHotelAccommodationDateTemp);
  const newGuests = useAppSelector(selectHotelCustomersTemp);
  const hasChanges = Boolean(newTerm || newStay || newGuests);
  const buttonOffset = useNudge(hasChanges);

  if (!isEditMode) {
    return (
      <SearchSummary
        name={term.name}
        details={`${accommodationDate.dateText}, ${customers.customersText}`}
        onEdit={toggleEditMode}
        testID={testID}
      />
    );
  }
  return (
    <SearchForm
      name={newTerm?.name || term.name}
      stay={newStay ?? accommodationDate}
      customersText={(newGuests ?? customers).customersText}
      departure={searchForDynamicPack ? term.departureAirport?.name || 'İstanbul Tümü' : undefined}
      hasChanges={hasChanges}
      buttonOffset={buttonOffset}
      onFold={toggleEditMode}
      onSearch={onSearch}
      testID={testID}
    />
  );
}
