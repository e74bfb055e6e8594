import { useState } from 'react';
import { View } from 'react-native';

import { CalendarScreen } from '@/components/calendar/calendar-screen';
import { formatDateRange } from '@/components/dates';
import { FormScroll } from '@/components/form-scroll';
import { HotelLook } from '@/components/hotel-look';
import { FiltSortMap } from '@/components/lists/filt-sort-map';
import { HighlightedListItem } from '@/components/lists/highlighted-list-item';
import { InView } from '@/components/lists/in-view';
import { ListFavoriteAndShare } from '@/components/lists/list-favorite-and-share';
import { Pagination } from '@/components/lists/pagination';
import { DropdownInner } from '@/components/pickers/dropdown-inner';
import type { DropdownItem } from '@/components/pickers/dropdown-state';
import { Text } from '@/components/text';
import { premiumHotelTheme } from '@/components/themes';
import { selectPublicHolidays } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';

import type { Examples } from './example';

const lists: DropdownItem[] = [
  'Son Gezdiğiniz Oteller',
  'Erken Rezervasyon Fırsatları',
  'Denize Sıfır Oteller',
  'Balayı Otelleri',
  'Her Şey Dahil Aile Otelleri ve Tatil Köyleri',
  'Termal Oteller',
].map((label, id) => ({ id, label, value: id, disabled: id === 3 }));

function Dropdowns() {
  const [one, setOne] = useState<unknown>(null);
  const [many, setMany] = useState<unknown>([1, 2]);
  const common = { items: lists, placeholder: 'Son Gezdiğiniz Oteller' };
  return (
    <View style={{ gap: 12, paddingHorizontal: 20 }}>
      <DropdownInner {...common} value={one} onChange={setOne} visibleItemCount={4} clearable testID="dropdown" />
      <Text>Listenin altında kalan yazı</Text>
      <DropdownInner {...common} value={many} onChange={setMany} multiple showChips searchable testID="chips" />
      <DropdownInner
        {...common}
        value={one}
        onChange={setOne}
        mode="modal"
        theme="outline"
        searchable
        testID="modal-dropdown"
      />
      <DropdownInner
        {...common}
        value={one}
        onChange={setOne}
        mode="inline"
        theme="dark"
        size="small"
        testID="inline"
      />
      <DropdownInner
        {...common}
        value={one}
        onChange={setOne}
        disabled
        error="Lütfen seçiniz."
        label="Liste"
        testID="disabled"
      />
    </View>
  );
}

function Pages() {
  const [page, setPage] = useState(1);
  return (
    <Pagination
      currentPage={page}
      totalItems={45}
      itemsPerPage={20}
      onPrevious={() => setPage(page - 1)}
      onNext={() => setPage(page + 1)}
      testID="pages"
    />
  );
}

function Calendar() {
  const [applied, setApplied] = useState<[start?: number | null, end?: number | null][]>([]);
  const [start, end] = applied.at(-1) ?? [];
  return (
    <View style={{ height: 640 }}>
      <Text testID="calendar-applied">{applied.map((days) => formatDateRange(...days)).join(', ')}</Text>
      <CalendarScreen
        holidays={useAppSelector(selectPublicHolidays)}
        mode="roundTrip"
        screenType="hotel"
        startDate={start}
        endDate={end}
        onApplyDate={(...days) => setApplied([...applied, days])}
      />
    </View>
  );
}

function Watched() {
  const [notes, setNotes] = useState<string[]>([]);
  return (
    <View>
      <Text testID="in-view-notes">{notes.join(', ')}</Text>
      <View style={{ height: 200 }}>
        <FormScroll testID="in-view-scroll">
          {['A', 'B', 'C'].map((name) => (
            <InView
              key={name}
              lowerMargin={60}
              onInViewChange={(isInView) => setNotes((held) => [...held, `${name}${isInView ? '+' : '-'}`])}
              style={{ height: 120, margin: 10, backgroundColor: '#cfe3ff' }}
            >
              <Text>{name}</Text>
            </InView>
          ))}
        </FormScroll>
      </View>
    </View>
  );
}

export const examples: Examples = {
  FiltSortMap: () => (
    <View style={{ gap: 8 }}>
      <FiltSortMap testID="hotel-list" />
      <HotelLook isPremium>
        <FiltSortMap isTour testID="tour-list-filters" />
      </HotelLook>
    </View>
  ),
  ListFavoriteAndShare: () => (
    <View style={{ gap: 8, paddingHorizontal: 20 }}>
      <ListFavoriteAndShare id={1} productName="Zentra Beach" b2cUrl="zentra-beach" testID="first" />
      <HotelLook isPremium>
        <View style={{ padding: 8, backgroundColor: premiumHotelTheme.backgroundColor }}>
          <ListFavoriteAndShare id={2} productName="Zentra Bay" b2cUrl="zentra-bay" testID="second" />
        </View>
      </HotelLook>
    </View>
  ),
  HighlightedListItem: () => (
    <View style={{ paddingHorizontal: 20 }}>
      <HighlightedListItem
        name="Antalya"
        categoryLabel="Antalya, Türkiye"
        searchText="ant"
        onPress={() => {}}
        testID="suggestion"
      />
    </View>
  ),
  InView: Watched,
  DropdownInner: Dropdowns,
  Pagination: Pages,
  CalendarScreen: Calendar,
};
