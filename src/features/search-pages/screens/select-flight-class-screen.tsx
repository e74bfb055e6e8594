/*
 * Lists the cabin classes as radio rows and stores the pressed one while closing. The labels' keys
 * are the class values, so the rows come straight from PreferredClassLabels. The close button
 * leaves without a choice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalSelectionHeader } from '@/components/bars/modal-selection-header';
import { CloseButton } from '@/components/close-button';
import { colors } from '@/components/colors';
import { ChoiceRow } from '@/components/fields/choice-row';
import { Screen } from '@/components/screen';
import { useCloseScreen } from '@/components/use-close-screen';
import { PreferredClassLabels, type PreferredClass } from '@/core/helpers/flight-enums';
import { store } from '@/core/store';
import { selectPreferredClass, setPreferredClass } from '@/core/store/airport';
import { useAppSelector } from '@/core/store/hooks';
import { Drawing } from '@/icons/drawing';

/** Picker for the cabin class; a press chooses it at once. */
export function SelectFlightClassScreen() {
  const { closeByPress } = useCloseScreen();
  const stored = useAppSelector(selectPreferredClass);
  // Taken from the store at the first render; afterwards only a press moves the mark.
  const [marked, setMarked] = useState(stored);

  // Mark and store change together inside the callback, so neither does if closeByPress doesn't
  // run it.
  const handleSelect = (cabinClass: PreferredClass) =>
    closeByPress(() => {
      setMarked(cabinClass);
      store.dispatch(setPreferredClass(cabinClass));
    });

  // Object.entries gives the keys as strings, hence Number before comparing with the mark and
  // before storing; without it no row would show as chosen.
  return (
    <Screen
      header={
        <View style={styles.header}>
          <ModalSelectionHeader
            icon={<Drawing name="ClassFilledIcon" width={20} />}
            title="Kabin/sınıf"
            style={styles.title}
          />
          <CloseButton onPress={() => closeByPress()} />
        </View>
      }
    >
      <View role="radiogroup" aria-label="Kabin/sınıf">
        {Object.entries(PreferredClassLabels).map(([value, label], index) => (
          <ChoiceRow
            key={value}
            testID={`flight-class-option-${index}`}
            label={label}
            isChosen={Number(value) === marked}
            onPress={() => handleSelect(Number(value))}
          />
        ))}
      </View>
    </Screen>
  );
}

/**
 * The lines run along the close button too, so the row draws them and the title's own are set to
 * 0.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.divider,
  },
  title: { flex: 1, borderTopWidth: 0, borderBottomWidth: 0 },
});
