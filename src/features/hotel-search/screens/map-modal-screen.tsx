import { useNavigation } from '@react-navigation/native';

import { InnerLoader } from '@/components/inner-loader';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelListData } from '@/core/store/hotel';

import { useHotelSearch } from '../actions/search-controller';
import { hotelsOnMap } from '../logic/map-hotels';
import { ResultsMap } from '../parts/map/results-map';

/** The list's current page on a map. */
export function MapModalScreen() {
  const navigation = useNavigation();
  const { loading } = useHotelSearch();
  const hotels = useAppSelector(selectHotelListData)?.data;
  return loading ? <InnerLoader /> : <ResultsMap hotels={hotelsOnMap(hotels)} onClose={() => navigation.goBack()} />;
}
