import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { FilterFoot } from '@/components/results/filter-foot';
import { FilterMainItem } from '@/components/results/filter-main-item';
import { PriceSlider } from '@/components/results/price-slider';
import { SelectedFilters } from '@/components/results/selected-filters';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { useCloseScreen } from '@/components/use-close-screen';
import { formatNumber } from '@/core/helpers/price';
import type { TourFilterGroup, TourFilterItem } from '@/core/records/tour';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { selectTourDateTime, selectTourListData, setTourDateTime, setTourListData } from '@/core/store/tour';

import { applyChoice, choiceOf, fullPrice, isEmpty, noChoice, toggle, toggleCategory } from '../logic/filter-choice';

const marksOf = (items: readonly TourFilterItem[]) => Object.fromEntries(items.map(({ id }) => [id, true]));

export function TourFilterScreen() {
  const { closeByPress } = useCloseScreen();
  const list = useAppSelector(selectTourListData);
  const period = useAppSelector(selectTourDateTime);
  const [choice, setChoice] = useState(() => choiceOf(list, period));
  const { categories, flags, price } = choice;
  const groups = (list?.categories ?? []).filter(({ children }) => children?.length);
  const features: TourFilterGroup = { id: 'flags', name: 'Özellikler', children: list?.flags ?? [] };

  const toggleFlag = (item: TourFilterItem) =>
    setChoice((current) => ({ ...current, flags: toggle(current.flags, item) }));
  const toggleIn = (group: TourFilterGroup) => (item: TourFilterItem) =>
    setChoice((current) => ({ ...current, categories: toggleCategory(current.categories, item, group) }));
  const clear = () => setChoice(noChoice);

  function apply() {
    if (!closeByPress()) return;
    const applied = applyChoice(list, choice);
    store.dispatch(setTourDateTime(applied.period));
    store.dispatch(setTourListData(applied.next));
  }

  return (
    <Screen
      header={<NavigationBar testID="tour-filter-header" title="Filtreleme" />}
      footer={<FilterFoot testID="tour-filter" onApply={apply} onClear={clear} />}
    >
      <Text testID="tour-filter-result-text" look="title">
        Sonuçları Daraltın
      </Text>
      <Text testID="tour-filter-result-count" style={styles.count}>
        <Text look="strong" color={colors.warning}>{`${list?.totalRows ?? 0} Tur`}</Text> Listeleniyor
      </Text>
      {!isEmpty(choice) && (
        <Touchable testID="tour-filter-clear-link" hitSlop={10} onPress={clear} style={styles.clear}>
          <Text look="strong" color={colors.accent}>
            Filtreyi Temizle
          </Text>
        </Touchable>
      )}
      <SelectedFilters
        filters={[...categories, ...flags]}
        onRemove={(item) =>
          setChoice((current) => ({
            ...current,
            categories: current.categories.filter((each) => each !== item),
            flags: current.flags.filter((each) => each !== item),
          }))
        }
        testID="tour-filter"
      />
      <PriceSlider
        title="Fiyat"
        range={fullPrice}
        price={price}
        format={formatNumber}
        onChange={(next) => setChoice((current) => ({ ...current, price: next }))}
        testID="tour-filter-price"
      />
      {groups.map((group) => (
        <TourCategoryFilter
          key={group.id}
          filter={group}
          selectedFilters={marksOf(categories)}
          toggleSelectedFilters={toggleIn(group)}
        />
      ))}
      {!!features.children?.length && (
        <TourCategoryFilter filter={features} selectedFilters={marksOf(flags)} toggleSelectedFilters={toggleFlag} />
      )}
    </Screen>
  );
}

interface TourCategoryFilterProps {
  filter: TourFilterGroup;
  /** Chosen options, by id. */
  selectedFilters: Record<string, boolean>;
  toggleSelectedFilters: (item: TourFilterItem) => void;
}

const TourCategoryFilter = (props: TourCategoryFilterProps) => (
  <FilterMainItem<TourFilterItem> {...props} opensWith={5} testID={`tour-filter-${props.filter.id}`} />
);

const styles = StyleSheet.create({
  count: { marginTop: 2, marginBottom: 16 },
  clear: { alignSelf: 'flex-start', marginBottom: 12 },
});
