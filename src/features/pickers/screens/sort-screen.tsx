/*
 * Offers the sort options in groups and writes the chosen one to the hotel list or the tour list.
 * A press on an option changes only the screen's own state; the store is written when the footer
 * button is pressed, so leaving in another way keeps the old order.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { useCloseScreen } from '@/components/use-close-screen';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectHotelListData, setSelectedSorting } from '@/core/store/hotel';
import { selectTourListData, setTourSelectedSorting } from '@/core/store/tour';

import { findSortOption, sortGroups, toSelectedSorting, type SortOption } from '../logic/sort-options';

/** The order of the hotel list, or of the tour list. */
export function SortScreen({ route }: ScreenProps<HotelModalRoutes, 'SortScreen'>) {
  // Decides both which list the current sorting is read from and which action writes it back, so
  // the two have to agree.
  const { tour } = route.params;
  const { closeByPress } = useCloseScreen();
  const dispatch = useAppDispatch();
  // There may be no list data yet; the sorting is then undefined, and findSortOption still has to
  // return an option, as chosen.id is read without a check.
  const sorting = useAppSelector((state) => (tour ? selectTourListData : selectHotelListData)(state)?.selectedSorting);
  // The function runs on the first render only, so a later change in the store does not undo what
  // has been picked here.
  const [chosen, setChosen] = useState(() => findSortOption(sorting));

  // The order is changed only if closeByPress reports that this press closes the screen; otherwise
  // nothing is dispatched.
  function apply() {
    if (closeByPress()) dispatch((tour ? setTourSelectedSorting : setSelectedSorting)(toSelectedSorting(chosen)));
  }

  // A group may lack a title, so its key is the id of its first option.
  return (
    <Screen
      header={<NavigationBar testID="sort-header" title="Sıralama" hasBottomBorder />}
      footer={<PillButton testID="sort-apply-button" label="Sonucu Göster" color={colors.chosen} onPress={apply} />}
    >
      {sortGroups.map(({ title, options }) => (
        <View key={options[0]?.id} role="radiogroup" aria-label={title} style={styles.group}>
          {title && (
            <Text look="caption" color={colors.hint} style={styles.title}>
              {title}
            </Text>
          )}
          {options.map((option) => (
            <Option
              key={option.id}
              option={option}
              isChosen={option.id === chosen.id}
              onPress={() => setChosen(option)}
            />
          ))}
        </View>
      ))}
    </Screen>
  );
}

/**
 * Holds no state: the screen compares ids and passes the result down, so one option at a time is
 * marked. The dot shows that to the eye, aria-checked to a screen reader.
 */
function Option({ option, isChosen, onPress }: { option: SortOption; isChosen: boolean; onPress: () => void }) {
  return (
    <Touchable
      testID={`sort-option-${option.id}`}
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={styles.option}
    >
      <View style={styles.mark}>{isChosen && <View style={styles.dot} />}</View>
      <Text look="heading" color={colors.ink}>
        {option.label}
      </Text>
    </Touchable>
  );
}

/**
 * The radii are half the sizes, which makes circles. Inside its border the mark is 14 wide, so the
 * dot of 10 has 2 free on each side.
 */
const styles = StyleSheet.create({
  group: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: colors.separator },
  title: { marginTop: 8 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderWidth: 1,
    borderColor: colors.hint,
    borderRadius: 8,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.chosen },
});
