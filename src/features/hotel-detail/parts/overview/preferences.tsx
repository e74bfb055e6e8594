/*
 * Shows the search the prices are based on and lets the guest change it. Edited dates and guests
 * are held in the criteria beside the current ones: the fields show the edit where there is one,
 * the title keeps to the current guests, and any edit tells PreferencesBox that there are changes.
 */
import { AirportFields, StayFields } from '@/components/hotel/stay-fields';
import { PreferencesBox } from '@/components/product-page/preferences-box';
import type { SearchCriteria } from '@/features/hotel-search/actions/use-search-criteria';

export interface PreferencesProps {
  criteria: SearchCriteria;
  /** Prices include flights. */
  dynamicPack: boolean;
  childAcceptance: boolean;
  /**
   * Handed to PreferencesBox unchanged; nothing is applied here.
   */
  onUpdate: () => void;
}

export function Preferences({ criteria, dynamicPack, childAcceptance, onUpdate }: PreferencesProps) {
  const { term, stay, newStay, guests, newGuests } = criteria;
  // The airport text needs a code. With city 'İzmir' and code 'ADB' it reads "İzmir (ADB)"; an
  // empty city name falls back to the airport's name.
  const from = term.departureAirport;
  return (
    <PreferencesBox
      testID="hotel-detail"
      title={`${guests.adults + guests.children} Misafir için Tercihleriniz`}
      hasChanges={!!(newStay || newGuests)}
      onUpdate={onUpdate}
    >
      {(field) => (
        <>
          {dynamicPack && (
            <AirportFields
              departure={from?.code && `${from.cityName || from.name} (${from.code})`}
              style={field}
              departureTestID="hotel-detail-departure-airport-input"
              arrivalTestID="hotel-detail-arrival-airport-input"
            />
          )}
          <StayFields
            stay={newStay ?? stay}
            customersText={(newGuests ?? guests).customersText}
            calendar="HotelCalendarScreen2"
            childAcceptance={childAcceptance}
            style={field}
            testID="hotel-detail"
          />
        </>
      )}
    </PreferencesBox>
  );
}
