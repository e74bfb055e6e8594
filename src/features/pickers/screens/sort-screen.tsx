import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { useLeaveScreen } from '@/components/use-leave-screen';
import type { HotelModalRoutes } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectHotelListData, setSelectedSorting } from '@/core/store/hotel';
import { selectTourListData, setTourSelectedSorting } from '@/core/store/tour';

import { findSortOption, sortGroups, toSelectedSorting, type SortOption } from '../logic/sort-options';

/** The order of the hotel list, or of the tour list. */
export function SortScreen() {
  const { tour } = useRoute<RouteProp<HotelModalRoutes, 'SortScreen'>>().params;
  const { isLeft, leave } = useLeaveScreen();
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const sorting = useAppSelector((state) => (tour ? selectTourListData : selectHotelListData)(state)?.selectedSorting);
  const [chosen, setChosen] = useState(() => findSortOption(sorting));

  function apply() {
    if (isLeft()) return;
    leave();
    dispatch((tour ? setTourSelectedSorting : setSelectedSorting)(toSelectedSorting(chosen)));
  }

  return (
    <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <NavigationBar testID="sort-header" title="Sıralama" />
      <View style={styles.line} />
      <ScrollView contentContainerStyle={styles.groups}>
        {sortGroups.map(({ title, options }) => (
          <View key={options[0]?.id} role="radiogroup" aria-label={title} style={styles.group}>
            {title && (
              <Text fontSize={12} color={colors.hint} style={styles.title}>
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
      </ScrollView>
      <PillButton
        testID="sort-apply-button"
        label="Sonucu Göster"
        color={colors.chosen}
        onPress={apply}
        style={styles.apply}
      />
    </View>
  );
}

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
      <Text fontFamily="semibold" fontSize={16} color={colors.ink}>
        {option.label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  line: { height: 1, backgroundColor: colors.line },
  groups: { paddingHorizontal: 20 },
  group: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: 'rgb(236,238,244)' },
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
  apply: { margin: 16 },
});
