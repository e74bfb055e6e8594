/*
 * Lists periods as radio rows, keeps the picked one in local state and writes it to the store only
 * when applied. The rows and the first choice are worked out once, on opening, from the store and
 * the current date. The route's screen parameter steers both ends: "Detail" brings in the tour's
 * departures, and any screen at all sends the result to the Temp value.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/bars/header';
import { isSamePeriod, RadioButton } from '@/components/fields/radio-button';
import { MainButton } from '@/components/main-button';
import { Screen } from '@/components/screen';
import { useCloseScreen } from '@/components/use-close-screen';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { selectTourDateTime, selectTourDetail, setTourDateTime, setTourDateTimeTemp } from '@/core/store/tour';
import { Drawing } from '@/icons/drawing';
import { showDialog } from '@/platform/dialog';

import { firstChoice, generateDefaultDates, generatePeriods } from '../logic/periods';
import { NO_PERIOD } from '../logic/tour-validation';

/**
 * Picker for a month, or on a tour's page for one of its departures. Only the home form's choice is committed at once.
 */
export function TourCalendarScreen({ route }: ScreenProps<HotelModalRoutes, 'TourCalendar'>) {
  // Absent when the picker isn't opened for a particular screen; its choice is then committed
  // directly.
  const screen = route.params?.screen;
  const isDetail = screen === 'Detail';
  const { closeByPress } = useCloseScreen();
  const tour = useAppSelector(selectTourDetail);
  const committed = useAppSelector(selectTourDateTime);
  // The initialiser runs once per opening, so the rows keep their identity while the user picks,
  // even if the store changes. A tour without departures gets the default months, as does every
  // screen other than the tour's page.
  const [rows] = useState(() => {
    const departures = (isDetail && tour.seasonPeriods) || [];
    return departures.length ? generatePeriods(departures, new Date()) : generateDefaultDates(new Date());
  });
  // Takes the rows built above, so it must come after them. Away from the tour's page an empty
  // object stands in for the tour, so that a tour left in the store has no influence.
  const [choice, setChoice] = useState(() => firstChoice(committed, rows, isDetail ? tour : {}));
  // On a tour's page a whole month selects its first departure.
  const marksFirst = isDetail && !choice.selectedTourDetailPeriod && !rows.some((row) => isSamePeriod(row, choice));

  function apply() {
    // The first choice may be the one for no period. Applying it shows the dialog and returns, so
    // the screen stays open and the store unchanged.
    if (choice.id === NO_PERIOD) return showDialog('Uyarı', 'Lütfen bir tarih seçiniz');
    // The action is handed over as a callback, leaving its moment to the closing. With a screen
    // given, the choice becomes a pending change there; without one it replaces the committed
    // dates.
    closeByPress(() => store.dispatch((screen ? setTourDateTimeTemp : setTourDateTime)(choice)));
  }

  return (
    <Screen
      header={
        <Header
          testID="tour-calendar-header"
          bottomIcon={<Drawing name="HostingIcon" width={20} height={20} />}
          bottomText="Gitmek İstediğiniz Dönem"
        />
      }
      footer={<MainButton label="Uygula" onPress={apply} testID="tour-calendar-apply-button" />}
    >
      <View testID="tour-calendar-flatlist" role="radiogroup" style={styles.rows}>
        {rows.map((row, index) => (
          <RadioButton
            key={row.id}
            item={row}
            selected={choice}
            onSelected={setChoice}
            isTourCalendar
            autoSelected={marksFirst && index === 0}
            testID={`tour-calendar-radio-${index}`}
          />
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ rows: { gap: 20, paddingVertical: 16 } });
