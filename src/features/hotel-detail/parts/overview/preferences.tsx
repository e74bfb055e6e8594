import { Animated, StyleSheet, View } from 'react-native';

import { AirportFields, ChangesNotice, StayFields } from '@/components/hotel/stay-fields';
import { useHotelTheme } from '@/components/hotel-look';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { useNudge } from '@/components/use-nudge';
import type { AirportRecord } from '@/core/records/flight';
import type { AccommodationDate, CustomerCounts } from '@/core/records/hotel-search';

export interface PreferencesProps {
  /** What the page was priced for. */
  accommodationDate: AccommodationDate;
  customers: CustomerCounts;
  /** What has been chosen since. */
  newStay: AccommodationDate | null;
  newCustomers: CustomerCounts | null;
  /** A package flies from `departureAirport`. */
  dynamicPack: boolean;
  departureAirport?: AirportRecord;
  childAcceptance: boolean;
  onUpdate: () => void;
}

/** For whom and when; another choice has its prices after the button. */
export function Preferences(props: PreferencesProps) {
  const { accommodationDate, customers, newStay, newCustomers, childAcceptance, onUpdate } = props;
  const { dynamicPack, departureAirport: from } = props;
  const theme = useHotelTheme();
  const hasChanges = Boolean(newStay || newCustomers);
  const buttonOffset = useNudge(hasChanges);
  const field = { backgroundColor: theme.inputBackgroundColor, borderWidth: 1, borderColor: theme.inputBorderColor };
  const frame = theme.prefrencesBackgroundColor === 'transparent' && { borderWidth: 1 };
  return (
    <View style={styles.block}>
      <View
        style={[
          styles.box,
          { backgroundColor: theme.prefrencesBackgroundColor, borderColor: theme.inputBorderColor },
          frame,
        ]}
      >
        <Text testID="hotel-detail-preferences-title" fontFamily="semibold" color={theme.textColor}>
          {`${customers.adults + customers.children} Misafir için Tercihleriniz`}
        </Text>
        {dynamicPack && (
          <AirportFields
            departure={from?.code && `${from.cityName} (${from.code})`}
            style={field}
            departureTestID="hotel-detail-departure-airport-input"
            arrivalTestID="hotel-detail-arrival-airport-input"
          />
        )}
        <StayFields
          stay={newStay ?? accommodationDate}
          customersText={(newCustomers ?? customers).customersText}
          calendar="HotelCalendarScreen2"
          childAcceptance={childAcceptance}
          style={field}
          testID="hotel-detail"
        />
        <Animated.View style={{ transform: [{ translateX: buttonOffset }] }}>
          <PillButton
            testID="hotel-detail-update-button"
            label="Güncelle"
            color={theme.searchButtonBackground}
            onPress={onUpdate}
            textStyle={{ color: theme.searchButtonTextColor }}
          />
        </Animated.View>
      </View>
      {hasChanges && <ChangesNotice button="Güncelle" testID="hotel-detail-warning-message" />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, marginTop: 1, padding: 16, paddingBottom: 0 },
  box: { gap: 10, padding: 14, borderRadius: 12 },
});
