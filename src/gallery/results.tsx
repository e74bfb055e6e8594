import { useState } from 'react';
import { View } from 'react-native';

import { MenuRow } from '@/components/lists/menu-row';
import { EmptyNotice } from '@/components/results/empty-notice';
import { FilterFoot } from '@/components/results/filter-foot';
import { FilterMainItem } from '@/components/results/filter-main-item';
import { PriceSlider } from '@/components/results/price-slider';
import { FieldValue, SearchAgain, SearchField, TermField } from '@/components/results/search-fields';
import { SearchSummary } from '@/components/results/search-summary';
import { SelectedFilters } from '@/components/results/selected-filters';
import { formatNumber } from '@/core/helpers/price';
import type { HotelFilterNode } from '@/core/records/hotel-search';

import type { Examples } from './example';

const cities: HotelFilterNode[] = ['İstanbul', 'Ankara', 'İzmir', 'Bursa', 'Antalya', 'Gaziantep', 'Kars'].map(
  (name, id) => ({
    id,
    name,
  }),
);
const pools: HotelFilterNode[] = [{ id: 'p', name: 'Havuz', children: [{ id: 'a', name: 'Aquapark' }] }, ...cities];
const nothing = () => {};

function Filters() {
  const [chosen, setChosen] = useState<HotelFilterNode[]>([cities[1]!, cities[5]!]);
  const [price, setPrice] = useState({ min: 0, max: 250_000 });
  const toggle = (node: HotelFilterNode) =>
    setChosen((held) => (held.includes(node) ? held.filter((each) => each !== node) : [...held, node]));
  const group = {
    selectedFilters: Object.fromEntries(chosen.map(({ id }) => [id, true])),
    toggleSelectedFilters: toggle,
  };
  return (
    <View style={{ paddingHorizontal: 20 }}>
      <SelectedFilters filters={chosen} onRemove={toggle} testID="results" />
      <PriceSlider
        title="Fiyat"
        range={{ min: 0, max: 1_000_000 }}
        price={price}
        onChange={setPrice}
        format={formatNumber}
        testID="results-price"
      />
      <FilterMainItem {...group} filter={{ id: 1, name: 'Otel Olanakları', children: pools }} testID="results-tree" />
      <FilterMainItem
        {...group}
        opensWith={5}
        filter={{ id: 2, name: 'Kalkış Noktası', children: cities }}
        testID="results-flat"
      />
      <FilterFoot onApply={nothing} onClear={() => setChosen([])} testID="results" />
    </View>
  );
}

export const examples: Examples = {
  'Filter rows, chips, price and foot': Filters,
  'SearchSummary and its form': () => (
    <View style={{ gap: 8, paddingHorizontal: 16 }}>
      <SearchSummary name="Karadeniz Turları" details="Mart 2030, 2 Yetişkin" onEdit={nothing} testID="sum" />
      <TermField name="Karadeniz Turları" onPress={nothing} onFold={nothing} testID="term" foldTestID="fold" />
      <SearchField icon="HostingIcon" onPress={nothing} testID="period">
        <FieldValue label="Dönem" value="Mart 2030" />
      </SearchField>
      <SearchAgain label="Tur Ara" hasChanges offset={0} onPress={nothing} testID="again" />
    </View>
  ),
  EmptyNotice: () => <EmptyNotice text="Arama kriterlerinize uygun tur bulunamadı." />,
  MenuRow: () => (
    <View>
      <MenuRow title="Kültür Turları" onPress={nothing} testID="menu-row" />
      <MenuRow title="Yakınımdaki Oteller" isBusy onPress={nothing} testID="menu-row-busy" />
    </View>
  ),
};
