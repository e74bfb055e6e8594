import { navigate } from '@/core/navigation/reference';
import type { HotelListData } from '@/core/records/hotel-search';
import type { TourListData } from '@/core/records/tour';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelListData } from '@/core/store/hotel';
import { selectTourListData } from '@/core/store/tour';

import { ListTools } from './list-tools';

interface FiltSortMapProps {
  isTour?: boolean;
  testID?: string;
}

/** The bar over a result list; a dot marks a filter or an order in use. */
export function FiltSortMap({ isTour = false, testID = 'list' }: FiltSortMapProps) {
  const hotels = useAppSelector(selectHotelListData);
  const tours = useAppSelector(selectTourListData);
  const filter = {
    name: 'filter',
    icon: 'filter',
    label: 'Filtreleme',
    onPress: () => navigate('HotelModal', { screen: isTour ? 'TourFilter' : 'FilterScreen' }),
    isMarked: isFiltered(hotels, tours),
  } as const;
  const sort = {
    name: 'sort',
    icon: 'sort',
    label: 'Sıralama',
    onPress: () => navigate('HotelModal', { screen: 'SortScreen', params: { tour: isTour } }),
    isMarked: Boolean(hotels?.selectedSorting || tours?.selectedSorting),
  } as const;
  const map = {
    name: 'map',
    icon: 'map',
    label: 'Harita',
    onPress: () => navigate('HotelModal', { screen: 'MapScreen' }),
  } as const;
  return <ListTools testID={testID} tools={isTour ? [filter, sort] : [filter, sort, map]} />;
}

type Loaded<Data> = Data | null | undefined;

export function isFiltered(hotels: Loaded<HotelListData>, tours: Loaded<TourListData>) {
  const lists = [hotels?.selectedFilters, tours?.selectedCategories, tours?.selectedFlags];
  const ranges = [hotels?.selectedPrice, hotels?.selectedScore, tours?.selectedPrice];
  return lists.some((list) => list?.length) || ranges.some(Boolean);
}
