/*
 * Draws the hotels held in the store on a map, or a loader while the hotel search is running.
 * Guests and dates, also from the store, become one line about the stay. A pressed hotel leads to
 * its page or, if it can't be booked, to the call-back form.
 */
import { InnerLoader } from '@/components/inner-loader';
import { Screen } from '@/components/screen';
import { useCloseScreen } from '@/components/use-close-screen';
import { nightsBetween } from '@/core/helpers/stay';
import { openCallBack } from '@/core/navigation/open-call-back';
import { openHotelPage } from '@/core/navigation/open-hotel-page';
import type { HotelListItem } from '@/core/records/hotel-search';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelAccommodationDate, selectHotelCustomers, selectHotelListData } from '@/core/store/hotel';

import { useHotelSearch } from '../actions/search-controller';
import { hotelsOnMap } from '../logic/map-hotels';
import { ResultsMap } from '../parts/map/results-map';

/** The hotels of the list's current page on a map. */
export function MapModalScreen() {
  const { closeByPress } = useCloseScreen();
  // Only the flag is taken from the search; the hotels are read from the store.
  const { loading } = useHotelSearch();
  const list = useAppSelector(selectHotelListData);
  const { adults, children } = useAppSelector(selectHotelCustomers);
  const { firstDay, endDay } = useAppSelector(selectHotelAccommodationDate);

  function openHotel({ id, hotelName, showBookButton }: HotelListItem) {
    if (!showBookButton) return openCallBack(hotelName);
    openHotelPage({ id, name: hotelName }, { fromList: true, isOverMap: true });
  }

  // Two adults, one child and three nights read "2 Yetişkin 1 Çocuk 3 Gece".
  return (
    <Screen scrolls={false} edges="none">
      {loading ? (
        <InnerLoader />
      ) : (
        <ResultsMap
          hotels={hotelsOnMap(list)}
          stayText={`${adults} Yetişkin ${children} Çocuk ${nightsBetween(firstDay, endDay)} Gece`}
          onHotel={openHotel}
          onClose={() => closeByPress()}
        />
      )}
    </Screen>
  );
}
