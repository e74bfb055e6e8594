/*
 * Shows which dates and how many guests a tour's page stands for, in a box with two fields that
 * can be pressed. The component keeps no state: committed values and their Temp counterparts come
 * in through the criteria, and presses go out through the callbacks. A Temp value wins over the
 * committed one on screen, and its mere presence marks the box as changed, even if both are equal.
 */
import { DATE_FORMATS, formatDate, formatDateRange } from '@/components/dates';
import { PreferencesBox } from '@/components/product-page/preferences-box';
import { FieldValue, SearchField } from '@/components/results/search-fields';
import type { CustomerCounts } from '@/core/records/hotel-search';
import type { TourDateTime, TourDetail } from '@/core/records/tour';
import { Drawing } from '@/icons/drawing';

import { isDayTour } from '../../logic/tour-choice';

export interface TourCriteria {
  dateTime: TourDateTime;
  /**
   * Null means that there is no pending change; anything else turns on the box's changed state.
   */
  dateTimeTemp: TourDateTime | null;
  customers: CustomerCounts;
  customersTemp: CustomerCounts | null;
}

interface TourPreferencesProps {
  tour: TourDetail;
  /** Criteria for which the page was loaded, and later changes. */
  criteria: TourCriteria;
  onPeriod: () => void;
  onGuests: () => void;
  onUpdate: () => void;
}

const title = 'Gitmek İstediğiniz Dönem';

/** The chosen departure, or else the dates on the page. */
function periodText(tour: TourDetail, { dateTime, dateTimeTemp }: TourCriteria) {
  const { dateBegin, dateEnd } = tour;
  // The name is what counts, so a pending choice without a departure, or with a nameless one,
  // falls back to the committed departure and only then to the tour's own dates.
  const chosen = dateTimeTemp?.selectedTourDetailPeriod?.name || dateTime.selectedTourDetailPeriod?.name;
  if (chosen) return chosen;
  // A day tour shows its begin alone, and its end is ignored.
  return isDayTour(tour)
    ? formatDate(dateBegin, DATE_FORMATS.LONG_DATE)
    : formatDateRange(dateBegin, dateEnd, DATE_FORMATS.LONG_DATE);
}

export function TourPreferences({ tour, criteria, onPeriod, onGuests, onUpdate }: TourPreferencesProps) {
  const { dateTimeTemp, customers, customersTemp } = criteria;
  return (
    <PreferencesBox
      testID="tour-detail"
      title={title}
      hasChanges={!!(dateTimeTemp || customersTemp)}
      onUpdate={onUpdate}
    >
      {(field) => (
        <>
          <SearchField icon="HostingIcon" testID="tour-detail-date-input" onPress={onPeriod} style={field}>
            <FieldValue label={title} value={periodText(tour, criteria)} />
          </SearchField>
          <SearchField icon="HostingNumberIcon" testID="tour-detail-customer-input" onPress={onGuests} style={field}>
            <FieldValue label="Kişi Sayısı" value={(customersTemp ?? customers).customersText} />
            <Drawing name="chevron-down" width={12} />
          </SearchField>
        </>
      )}
    </PreferencesBox>
  );
}
