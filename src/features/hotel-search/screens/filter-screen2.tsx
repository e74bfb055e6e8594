import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { InnerLoaderAbsolute } from '@/components/inner-loader';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { useLeaveScreen } from '@/components/use-leave-screen';
import { useAnalytics } from '@/core/analytics/use-analytics';
import { createLatest } from '@/core/helpers/latest';
import type { HotelFilterNode } from '@/core/records/hotel-search';
import { HotelSearchService } from '@/core/services/hotel-search-service';
import { showErrorMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectHotelListData, selectHotelState, setHotelListData } from '@/core/store/hotel';

import { emitGA4FilterEvents } from '../logic/filter-analytics';
import {
  applyChoice,
  choiceOf,
  groupNameOf,
  noChoice,
  removeChip,
  toggleFilter,
  withServerMarks,
} from '../logic/filter-choice';
import { FilterMainItem } from '../parts/filter/filter-main-item';
import { GuestSlider } from '../parts/filter/guest-slider';
import { PriceSlider } from '../parts/filter/price-slider';
import { SelectedFilters } from '../parts/filter/selected-filters';

export function FilterScreen2() {
  const { isLeft, leave } = useLeaveScreen();
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { logEvent } = useAnalytics();
  const list = useAppSelector(selectHotelListData);
  const [choice, setChoice] = useState(() => choiceOf(list));
  const [groups, setGroups] = useState<HotelFilterNode[]>([]);
  const [isLoading, setIsLoading] = useState(true);

  useEffect(() => {
    const request = createLatest();
    void loadFilters(request.start());
    return request.cancel;

    async function loadFilters({ signal, isLatest }: ReturnType<typeof request.start>) {
      try {
        const answer = await new HotelSearchService(selectHotelState(store.getState())).searchFilter(signal);
        if (!isLatest()) return;
        setGroups(answer.filters ?? []);
        setChoice((current) => withServerMarks(current, answer.selectedFilters));
        setIsLoading(false);
      } catch (error) {
        if (isLatest()) showErrorMessage(error, setIsLoading);
      }
    }
  }, []);

  const toggle = (node: HotelFilterNode) => setChoice((current) => toggleFilter(current, node));

  function apply() {
    if (isLeft()) return;
    const { next, price, hasChanged } = applyChoice(list, choice, groups);
    if (hasChanged) {
      const { applied, score } = choice;
      const groupName = (id: HotelFilterNode['id']) => groupNameOf(groups, id);
      emitGA4FilterEvents(logEvent, applied, groupName, price.min, price.max, score.min, score.max);
    }
    leave();
    dispatch(setHotelListData(next));
  }

  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={[styles.page, { paddingTop: insets.top, paddingLeft: insets.left, paddingRight: insets.right }]}
    >
      <NavigationBar testID="filter-header" title="Filtreleme" />
      <View style={styles.body}>
        {isLoading ? (
          <InnerLoaderAbsolute />
        ) : (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <Text testID="filter-result-text" fontFamily="semibold" fontSize={18}>
              Sonuçları Daraltın
            </Text>
            <Text testID="filter-result-count" style={styles.count}>
              <Text fontFamily="semibold" color="#c2570c">{`${list?.totalRows ?? ''} Otel`}</Text> Listeleniyor
            </Text>
            <SelectedFilters
              filters={choice.chips}
              onRemove={(chip) => setChoice((current) => removeChip(current, chip))}
            />
            <PriceSlider
              price={choice.price}
              onChange={(price) => setChoice((current) => ({ ...current, price }))}
              testID="filter-price"
            />
            <GuestSlider
              score={choice.score}
              onChange={(score) => setChoice((current) => ({ ...current, score }))}
              testID="filter-guest"
            />
            {groups.map((group) => (
              <FilterMainItem
                key={group.id}
                filter={group}
                selectedFilters={choice.marks}
                toggleSelectedFilters={toggle}
                testID={`filter-${group.id}`}
              />
            ))}
          </ScrollView>
        )}
      </View>
      <View style={[styles.footer, { paddingBottom: 12 + insets.bottom }]}>
        <PillButton
          testID="filter-show-results-button"
          label="Sonuçları Göster"
          color={colors.chosen}
          disabled={isLoading}
          onPress={apply}
          style={styles.button}
        />
        <PillButton
          testID="filter-clear-button"
          label="Temizle"
          color={colors.white}
          disabled={isLoading}
          onPress={() => setChoice(noChoice)}
          style={[styles.button, styles.outlined]}
          textStyle={styles.clear}
        />
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  body: { flex: 1 },
  content: { paddingHorizontal: 20, paddingBottom: 24 },
  count: { marginTop: 2, marginBottom: 16 },
  footer: {
    flexDirection: 'row',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: 'rgb(236,238,244)',
  },
  button: { flex: 1 },
  outlined: { borderWidth: 1, borderColor: colors.chosen },
  clear: { color: colors.chosen },
});
