import { StyleSheet, View } from 'react-native';

import { useHotelTheme } from '@/components/hotel-look';
import { responsive } from '@/components/size-classes';
import { fonts, Text } from '@/components/text';
import type { HotelTheme } from '@/components/themes';
import { Touchable } from '@/components/touchable';
import { navigate } from '@/core/navigation/reference';
import type { HotelListData } from '@/core/records/hotel-search';
import type { TourListData } from '@/core/records/tour';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelListData } from '@/core/store/hotel';
import { selectTourListData } from '@/core/store/tour';
import { Drawing, type DrawingName } from '@/icons/drawing';

interface FiltSortMapProps {
  isTour?: boolean;
  testID?: string;
}

/** The bar over a result list; a dot marks a filter or an order in use. */
export function FiltSortMap({ isTour = false, testID = 'list' }: FiltSortMapProps) {
  const theme = useHotelTheme();
  const hotels = useAppSelector(selectHotelListData);
  const tours = useAppSelector(selectTourListData);
  const styles = createFilterSortMapStyle(theme);

  const button = (name: string, icon: DrawingName, label: string, onPress: () => void, isMarked = false) => (
    <Touchable testID={`${testID}-${name}-button`} onPress={onPress} style={styles.button}>
      <Drawing name={icon} width={16} height={16} color={theme.textColor} />
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      {isMarked && <View testID={`${testID}-${name}-dot`} style={styles.dot} />}
    </Touchable>
  );

  return (
    <View style={styles.row}>
      {button(
        'filter',
        'filter',
        'Filtreleme',
        () => navigate('HotelModal', { screen: isTour ? 'TourFilter' : 'FilterScreen' }),
        isFiltered(hotels, tours),
      )}
      {button(
        'sort',
        'sort',
        'Sıralama',
        () => navigate('HotelModal', { screen: 'SortScreen', params: { tour: isTour } }),
        Boolean(hotels?.selectedSorting || tours?.selectedSorting),
      )}
      {!isTour && button('map', 'map', 'Harita', () => navigate('HotelModal', { screen: 'MapScreen' }))}
    </View>
  );
}

type Loaded<Data> = Data | null | undefined;

export function isFiltered(hotels: Loaded<HotelListData>, tours: Loaded<TourListData>) {
  const lists = [hotels?.selectedFilters, tours?.selectedCategories, tours?.selectedFlags];
  const ranges = [hotels?.selectedPrice, hotels?.selectedScore, tours?.selectedPrice];
  return lists.some((list) => list?.length) || ranges.some(Boolean);
}

export function createFilterSortMapStyle({ backgroundColor, textColor, filterBorder }: HotelTheme) {
  return StyleSheet.create({
    row: { flexDirection: 'row', gap: 10, backgroundColor },
    button: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: 40,
      paddingHorizontal: 4,
      borderWidth: 0.5,
      borderColor: filterBorder,
      borderRadius: 6,
      backgroundColor,
    },
    label: {
      flexShrink: 1,
      marginLeft: 8,
      color: textColor,
      fontFamily: fonts.semibold,
      fontSize: responsive.when.small(10, 12),
      opacity: 0.7,
    },
    dot: {
      position: 'absolute',
      top: 9,
      left: 23,
      width: 8,
      height: 8,
      borderRadius: 4,
      backgroundColor: 'rgb(250, 202, 0)',
    },
  });
}
