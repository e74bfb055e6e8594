import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { InnerLoader } from '@/components/inner-loader';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import { useAnalytics } from '@/core/analytics/use-analytics';
import { listOf } from '@/core/helpers/as-sent';
import { nightsBetween } from '@/core/helpers/stay';
import type { HotelFilterNode } from '@/core/records/hotel-search';
import { HotelSearchService } from '@/core/services/hotel-search-service';
import { useLoad } from '@/core/services/use-request';
import { store } from '@/core/store';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  selectHotelAccommodationDate,
  selectHotelListData,
  selectHotelState,
  setHotelListData,
} from '@/core/store/hotel';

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
  const { closeByPress } = useCloseScreen();
  const dispatch = useAppDispatch();
  const { logEvent } = useAnalytics();
  const list = useAppSelector(selectHotelListData);
  const { firstDay, endDay } = useAppSelector(selectHotelAccommodationDate);
  const [choice, setChoice] = useState(() => choiceOf(list));
  const { data: groups = [], isBusy } = useLoad(
    (signal) => new HotelSearchService(selectHotelState(store.getState())).searchFilter(signal),
    ({ filters, selectedFilters }) => {
      setChoice((current) => withServerMarks(current, selectedFilters));
      return listOf(filters);
    },
  );

  const toggle = (node: HotelFilterNode) => setChoice((current) => toggleFilter(current, node));

  function apply() {
    if (!closeByPress()) return;
    const { next, price, hasChanged } = applyChoice(list, choice, groups);
    if (hasChanged) {
      const { applied, score } = choice;
      const groupName = (id: HotelFilterNode['id']) => groupNameOf(groups, id);
      emitGA4FilterEvents(logEvent, applied, groupName, price.min, price.max, score.min, score.max);
    }
    dispatch(setHotelListData(next));
  }

  return (
    <Screen
      header={<NavigationBar testID="filter-header" title="Filtreleme" />}
      footer={
        <View style={styles.buttons}>
          <PillButton
            testID="filter-show-results-button"
            label="Sonuçları Göster"
            color={colors.chosen}
            disabled={isBusy}
            onPress={apply}
            style={styles.apply}
          />
          <PillButton
            testID="filter-clear-button"
            label="Temizle"
            color={colors.white}
            disabled={isBusy}
            onPress={() => setChoice(noChoice)}
            style={styles.clear}
            textStyle={styles.clearText}
          />
        </View>
      }
    >
      {isBusy ? (
        <InnerLoader />
      ) : (
        <>
          <Text testID="filter-result-text" look="title">
            Sonuçları Daraltın
          </Text>
          <Text testID="filter-result-count" style={styles.count}>
            <Text look="strong" color={colors.warning}>{`${list?.totalRows ?? ''} Otel`}</Text> Listeleniyor
          </Text>
          <SelectedFilters
            filters={choice.chips}
            onRemove={(chip) => setChoice((current) => removeChip(current, chip))}
          />
          <PriceSlider
            nights={nightsBetween(firstDay, endDay)}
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
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  count: { marginTop: 2, marginBottom: 16 },
  buttons: { flexDirection: 'row', gap: 12 },
  // The longer label stays on one line on a narrow phone.
  apply: { flex: 3 },
  clear: { flex: 2, borderWidth: 1, borderColor: colors.chosen },
  clearText: { color: colors.chosen },
});
