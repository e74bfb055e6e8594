import { useEffect, useEffectEvent, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useShowField } from '@/components/form-scroll';
import { AirportFields, StayFields } from '@/components/hotel/stay-fields';
import { useHotelTheme } from '@/components/hotel-look';
import { PillButton } from '@/components/pill-button';
import { ChangesNotice } from '@/components/results/search-fields';
import { Text } from '@/components/text';
import { useNudge } from '@/components/use-nudge';
import type { SearchCriteria } from '@/features/hotel-search/actions/use-search-criteria';

export interface PreferencesProps {
  criteria: SearchCriteria;
  /** Prices include flights. */
  dynamicPack: boolean;
  childAcceptance: boolean;
  onUpdate: () => void;
  /** Hears when the button should come into view. What it returns ends that. */
  onCall: (show: () => void) => () => void;
}

/** Dates and guests. Changes take effect by the button below them. */
export function Preferences({ criteria, dynamicPack, childAcceptance, onUpdate, onCall }: PreferencesProps) {
  const { term, stay, newStay, guests, newGuests } = criteria;
  const from = term.departureAirport;
  const theme = useHotelTheme();
  const hasChanges = Boolean(newStay || newGuests);
  const buttonOffset = useNudge(hasChanges);
  const button = useRef<View>(null);
  const showField = useShowField();
  const listen = useEffectEvent(() => onCall(() => showField(button.current)));
  useEffect(() => listen(), []);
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
        <Text testID="hotel-detail-preferences-title" look="strong" color={theme.textColor}>
          {`${guests.adults + guests.children} Misafir için Tercihleriniz`}
        </Text>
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
        <Animated.View ref={button} style={{ transform: [{ translateX: buttonOffset }] }}>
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
