import { navigate } from '@/core/navigation/reference';
import type { HotelListData } from '@/core/records/hotel-search';
import type { TourListData } from '@/core/records/tour';

import { ListTools } from './list-tools';

type ListData = HotelListData | TourListData;

interface FiltSortMapProps {
  list?: ListData | null;
  isTour?: boolean;
  testID?: string;
}

/** Bar over a result list; a dot marks a filter or an order in use. */
export function FiltSortMap({ list, isTour = false, testID = 'list' }: FiltSortMapProps) {
  const filter = {
    name: 'filter',
    icon: 'filter',
    label: 'Filtreleme',
    onPress: () => navigate('HotelModal', { screen: isTour ? 'TourFilter' : 'FilterScreen' }),
    isMarked: isFiltered(list),
  } as const;
  const sort = {
    name: 'sort',
    icon: 'sort',
    label: 'Sıralama',
    onPress: () => navigate('HotelModal', { screen: 'SortScreen', params: { tour: isTour } }),
    isMarked: Boolean(list?.selectedSorting),
  } as const;
  const map = {
    name: 'map',
    icon: 'map',
    label: 'Harita',
    onPress: () => navigate('HotelModal', { screen: 'MapScreen' }),
  } as const;
  return <ListTools testID={testID} tools={isTour ? [filter, sort] : [filter, sort, map]} />;
}

/** Whether anything is chosen that narrows the list: every `selected…` member but the order does. */
export const isFiltered = (list?: ListData | null) =>
  Object.entries({ ...list, selectedSorting: null }).some(
    ([name, chosen]) => name.startsWith('selected') && (Array.isArray(chosen) ? chosen.length > 0 : Boolean(chosen)),
  );
