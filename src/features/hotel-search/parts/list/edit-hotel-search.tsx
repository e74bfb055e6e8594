import { StyleSheet, View } from 'react-native';

import { AirportFields, StayFields } from '@/components/hotel/stay-fields';
import { useHotelTheme } from '@/components/hotel-look';
import { SearchAgain, shortName, TermField } from '@/components/results/search-fields';
import { SearchSummary } from '@/components/results/search-summary';
import { useNudge } from '@/components/use-nudge';

import type { SearchCriteria } from '../../actions/use-search-criteria';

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
  const offset = useNudge(hasChanges);
  const box = { backgroundColor: useHotelTheme().searchBoxColor };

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
    <View style={styles.form}>
      {searchForDynamicPack ? (
        // A package has a fixed destination and a choice of departure airport.
        <AirportFields
          departure={term.departureAirport?.name}
          style={box}
          departureTestID={`${testID}-departure-input`}
          arrivalTestID={`${testID}-arrival-input`}
        />
      ) : (
        <TermField
          name={newTerm?.name || term.name}
          onPress={onDestination}
          onFold={toggleEditMode}
          style={box}
          testID={`${testID}-location-input`}
          foldTestID={`${testID}-location-edit-button`}
        />
      )}
      <StayFields
        stay={newStay ?? stay}
        customersText={(newGuests ?? guests).customersText}
        calendar="HotelCalendarScreen"
        style={box}
        testID={testID}
      />
      <SearchAgain
        label={searchForDynamicPack ? 'Paket Ara' : 'Otel Ara'}
        noticeLabel="Otel Ara"
        hasChanges={hasChanges}
        offset={offset}
        onPress={onSearch}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 8 } });
