/*
 * Shows the current tour search in one of two forms, chosen by isEditMode. Folded, it sums up the
 * committed search; unfolded, it offers fields that prefer the Temp values. The component stores
 * nothing itself: each press goes to a callback, and the changed criteria come back as props.
 */
import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { FieldValue, SearchAgain, SearchField, shortName, TermField } from '@/components/results/search-fields';
import { SearchSummary } from '@/components/results/search-summary';
import { useNudge } from '@/components/use-nudge';
import type { CustomerCounts } from '@/core/records/hotel-search';
import type { TourDateTime, TourSearchTerm } from '@/core/records/tour';
import { Drawing } from '@/icons/drawing';

/** The `tour` slice's committed search and its uncommitted changes. */
interface TourCriteria {
  searchTerm: TourSearchTerm;
  /**
   * Null until the term is changed. Each of the three Temp values is independent, so a search may
   * combine a new term with the old dates and guests.
   */
  searchTermTemp: TourSearchTerm | null;
  dateTime: TourDateTime;
  dateTimeTemp: TourDateTime | null;
  customers: CustomerCounts;
  customersTemp: CustomerCounts | null;
}

interface EditTourSearchProps {
  criteria: TourCriteria;
  isEditMode: boolean;
  toggleEditMode: () => void;
  onTerm: () => void;
  onPeriod: () => void;
  onGuests: () => void;
  onSearch: () => void;
  testID: string;
}

/** The search above the list: a summary, or a form whose changes only the search button commits. */
export function EditTourSearch(props: EditTourSearchProps) {
  const { criteria, isEditMode, toggleEditMode, onTerm, onPeriod, onGuests, onSearch, testID } = props;
  const { searchTerm, searchTermTemp, dateTime, dateTimeTemp, customers, customersTemp } = criteria;
  // Tests for presence, not for difference: picking the same value again still counts as a change.
  const hasChanges = Boolean(searchTermTemp || dateTimeTemp || customersTemp);
  // This hook and the theme hook below must run before the early return, as React needs the same
  // hooks in the same order when the edit mode flips.
  const offset = useNudge(hasChanges);
  const box = { backgroundColor: useHotelTheme().searchBoxColor };

  // The summary reads only committed values, so it keeps describing the search behind the list
  // while changes are pending. Folding doesn't drop those changes; they show again when the form
  // is unfolded.
  if (!isEditMode) {
    return (
      <SearchSummary
        name={shortName(searchTerm.label)}
        details={`${dateTime.name}, ${customers.customersText}`}
        onEdit={toggleEditMode}
        testID={testID}
      />
    );
  }
  // The term falls back only when its Temp value is null, whereas dates and guests also fall back
  // when the Temp text is empty.
  return (
    <View style={styles.form}>
      <TermField
        name={(searchTermTemp ?? searchTerm).label}
        onPress={onTerm}
        onFold={toggleEditMode}
        style={box}
        testID={`${testID}-location-input`}
        foldTestID={`${testID}-edit-button`}
      />
      <SearchField icon="HostingIcon" testID={`${testID}-date-input`} onPress={onPeriod} style={box}>
        <FieldValue label="Dönem" value={dateTimeTemp?.name || dateTime.name} />
      </SearchField>
      <SearchField icon="HostingNumberIcon" testID={`${testID}-customer-input`} onPress={onGuests} style={box}>
        <FieldValue label="Kişi Sayısı" value={customersTemp?.customersText || customers.customersText} />
        <Drawing name="chevron-down" width={12} />
      </SearchField>
      <SearchAgain label="Tur Ara" hasChanges={hasChanges} offset={offset} onPress={onSearch} testID={testID} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 8 } });
