import { SearchSummary, shortName } from '@/components/results/search-summary';
import { useNudge } from '@/components/use-nudge';

import type { SearchCriteria } from '../../actions/use-search-criteria';

import { SearchEditor } from './search-editor';

interface EditHotelSearchProps {
  criteria: SearchCriteria;
  isEditMode: boolean;
  toggleEditMode: () => void;
  onDestination: () => void;
  onSearch: () => void;
  searchForDynamicPack: boolean;
  testID: string;
}

/** The search above the list: a summary, or a form whose changes only the search button commits. */
export function EditHotelSearch(props: EditHotelSearchProps) {
  const { criteria, isEditMode, toggleEditMode, onDestination, onSearch, searchForDynamicPack, testID } = props;
  const { term, newTerm, stay, newStay, guests, newGuests } = criteria;
  const hasChanges = Boolean(newTerm || newStay || newGuests);
  const buttonOffset = useNudge(hasChanges);

  if (!isEditMode) {
    return (
      <SearchSummary
        name={shortName(term.name)}
        details={`${stay.dateText}, ${guests.customersText}`}
        onEdit={toggleEditMode}
        testID={testID}
      />
    );
  }
  return (
    <SearchEditor
      name={newTerm?.name || term.name}
      stay={newStay ?? stay}
      customersText={(newGuests ?? guests).customersText}
      isPackage={searchForDynamicPack}
      departure={term.departureAirport?.name}
      hasChanges={hasChanges}
      buttonOffset={buttonOffset}
      onFold={toggleEditMode}
      onDestination={onDestination}
      onSearch={onSearch}
      testID={testID}
    />
  );
}
