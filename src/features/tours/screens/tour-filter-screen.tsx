import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { isFiltered } from '@/components/lists/filt-sort-map';
import { FilterFoot } from '@/components/results/filter-foot';
import { FilterMainItem } from '@/components/results/filter-main-item';
import { PriceSlider } from '@/components/results/price-slider';
import { rowsInPlace, SelectedFilters } from '@/components/results/selected-filters';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { useCloseScreen } from '@/components/use-close-screen';
import { formatNumber } from '@/core/helpers/price';
import type { TourFilterChoice, TourFilterGroup, TourFilterItem } from '@/core/records/tour';
import { store } from '@/core/store';
import { useAppSelector } from '@/core/store/hooks';
import { selectTourDateTime, selectTourListData, setTourDateTime, setTourListData } from '@/core/store/tour';

import { applyFilter, fullPrice, startFilter, toggle, toggleCategory, toLimit } from '../logic/filter-choice';
import { noChoice } from '../logic/search-query';

const marksOf = (items: readonly TourFilterItem[]) => Object.fromEntries(items.map(({ id }) => [id, true]));

export function TourFilterScreen() {
  const { closeByPress } = useCloseScreen();
  const stored = useAppSelector(selectTourListData);
  const period = useAppSelector(selectTourDateTime);
  const [list, setList] = useState(() => startFilter(stored, period));
  const { selectedCategories, selectedFlags, selectedPrice, categories = [], flags = [], totalRows } = list;
  const choose = (choice: Partial<TourFilterChoice>) => setList((current) => ({ ...current, ...choice }));
  const clear = () => choose(noChoice);

  function apply() {
    if (!closeByPress()) return;
    const applied = applyFilter(list);
    store.dispatch(setTourDateTime(applied.period));
    store.dispatch(setTourListData(applied.next));
  }

  return (
    <Screen
      header={<NavigationBar testID="tour-filter-header" title="Filtreleme" />}
      footer={<FilterFoot testID="tour-filter" onApply={apply} onClear={clear} />}
      scrollProps={rowsInPlace}
    >
      <View>
        <Text testID="tour-filter-result-text" look="title">
          Sonuçları Daraltın
        </Text>
        <Text testID="tour-filter-result-count" style={styles.count}>
          <Text look="strong" color={colors.warning}>{`${totalRows} Tur`}</Text> Listeleniyor
        </Text>
        {isFiltered(list) && (
          <Touchable testID="tour-filter-clear-link" hitSlop={10} onPress={clear} style={styles.clear}>
            <Text look="strong" color={colors.accent}>
              Filtreyi Temizle
            </Text>
          </Touchable>
        )}
        <SelectedFilters
          filters={[...selectedCategories, ...selectedFlags]}
          onRemove={(item) =>
            choose({
              selectedCategories: selectedCategories.filter((each) => each !== item),
              selectedFlags: selectedFlags.filter((each) => each !== item),
            })
          }
          testID="tour-filter"
        />
      </View>
      <PriceSlider
        title="Fiyat"
        range={fullPrice}
        price={selectedPrice ?? fullPrice}
        format={formatNumber}
        onChange={(price) => choose({ selectedPrice: toLimit(price) })}
        testID="tour-filter-price"
      />
      {categories
        .filter(({ children }) => children?.length)
        .map((group) => (
          <TourCategoryFilter
            key={group.id}
            filter={group}
            selectedFilters={marksOf(selectedCategories)}
            toggleSelectedFilters={(item) =>
              choose({ selectedCategories: toggleCategory(selectedCategories, item, group) })
            }
          />
        ))}
      {flags.length > 0 && (
        <TourCategoryFilter
          filter={{ id: 'flags', name: 'Özellikler', children: flags }}
          selectedFilters={marksOf(selectedFlags)}
          toggleSelectedFilters={(item) => choose({ selectedFlags: toggle(selectedFlags, item) })}
        />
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
