import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { InnerLoader } from '@/components/inner-loader';
import { FilterFoot } from '@/components/results/filter-foot';
import { FilterMainItem } from '@/components/results/filter-main-item';
import { PriceSlider } from '@/components/results/price-slider';
import { rowsInPlace, SelectedFilters } from '@/components/results/selected-filters';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import { useAnalytics } from '@/core/analytics/use-analytics';
import { nightsBetween } from '@/core/helpers/stay';
import type { HotelFilterNode } from '@/core/records/hotel-search';
import { HotelSearchService } from '@/core/services/hotel-search-service';
import { useLoad } from '@/core/services/use-request';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectHotelAccommodationDate,
  selectHotelListData,
  selectHotelState,
  setHotelListData,
} from '@/core/store/hotel';

import { emitGA4FilterEvents, fullRanges } from '../logic/filter-analytics';
import {
  applyChoice,
  choiceOf,
  groupNameOf,
  noChoice,
  removeChip,
  toggleFilter,
  withServerMarks,
} from '../logic/filter-choice';
import { GuestSlider } from '../parts/filter/guest-slider';

export function FilterScreen2() {
  const { closeByPress } = useCloseScreen();
  const { logEvent } = useAnalytics();
  const list = useAppSelector(selectHotelListData);
  const { firstDay, endDay } = useAppSelector(selectHotelAccommodationDate);
  const [choice, setChoice] = useState(() => choiceOf(list));
  const { data: groups = [], isBusy } = useLoad(
    (signal) => new HotelSearchService(selectHotelState(store.getState())).searchFilter(signal),
    ({ filters, selectedFilters }) => {
      setChoice((current) => withServerMarks(current, selectedFilters));
      return filters;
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
    store.dispatch(setHotelListData(next));
  }

  return (
    <Screen
      header={<NavigationBar testID="filter-header" title="Filtreleme" />}
      footer={<FilterFoot testID="filter" disabled={isBusy} onApply={apply} onClear={() => setChoice(noChoice)} />}
      scrollProps={rowsInPlace}
    >
      {isBusy ? (
        <InnerLoader />
      ) : (
        <>
          <View>
            <Text testID="filter-result-text" look="title">
              Sonuçları Daraltın
            </Text>
            <Text testID="filter-result-count" style={styles.count}>
              <Text look="strong" color={colors.warning}>{`${list?.totalRows ?? ''} Otel`}</Text> Listeleniyor
            </Text>
            <SelectedFilters
              filters={choice.chips}
              onRemove={(chip) => setChoice((current) => removeChip(current, chip))}
              testID="filter"
            />
          </View>
          <PriceSlider
            title={`Fiyat ${nightsBetween(firstDay, endDay)} gece`}
            range={fullRanges.price}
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
});
