/*
 * Offers the sort options as radio rows and stores the chosen one for the list named by the tour
 * flag. The stored order is turned into an option on opening, presses change local state alone,
 * and applying turns the option back into a stored order. The flag picks both the selector and the
 * action, so the two lists don't mix.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { ChoiceRow } from '@/components/fields/choice-row';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelListData, setSelectedSorting } from '@/core/store/hotel';
import { selectTourListData, setTourSelectedSorting } from '@/core/store/tour';

import { findSortOption, sortGroups, toSelectedSorting } from '../logic/sort-options';

/** Chooses the order of the hotel or tour list. */
export function SortScreen({ route }: ScreenProps<HotelModalRoutes, 'SortScreen'>) {
  const { tour } = route.params;
  const { closeByPress } = useCloseScreen();
  // Choosing the selector inside keeps this one hook call for both lists; a list without data
  // gives undefined, which counts as no order.
  const sorting = useAppSelector((state) => (tour ? selectTourListData : selectHotelListData)(state)?.selectedSorting);
  // Passed as a function, so the lookup runs at the first render alone.
  const [chosen, setChosen] = useState(() => findSortOption(sorting));

  function apply() {
    // Closing comes first, and the order is stored only if closeByPress returns a truthy value.
    if (closeByPress()) store.dispatch((tour ? setTourSelectedSorting : setSelectedSorting)(toSelectedSorting(chosen)));
  }

  // One option is chosen across all groups, so a press in one group clears the mark in another.
  // Groups are keyed by their first option, as some have no title.
  return (
    <Screen
      header={<NavigationBar testID="sort-header" title="Sıralama" hasBottomBorder />}
      footer={<PillButton testID="sort-apply-button" label="Sonucu Göster" color={colors.selected} onPress={apply} />}
    >
      {sortGroups.map(({ title, options }) => (
        <View key={options[0]?.id} role="radiogroup" aria-label={title} style={styles.group}>
          {title && (
            <Text look="caption" color={colors.hint} style={styles.title}>
              {title}
            </Text>
          )}
          {options.map((option) => (
            <ChoiceRow
              key={option.id}
              testID={`sort-option-${option.id}`}
              label={option.label}
              isChosen={option.id === chosen.id}
              onPress={() => setChosen(option)}
            />
          ))}
        </View>
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  group: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: colors.separator },
  title: { marginTop: 8 },
});
