import { useState } from 'react';

import { SEARCH_FLIGHT, SEARCH_HOTEL, SEARCH_TOUR } from '@/core/store/flight-enums';

import { FlightSearch } from './flight-search';
import { HotelSearch } from './hotel-search';
import { SelectSearch, type SearchType } from './select-search';
import { TourSearch } from './tour-search';

/** The criteria live in the store, so changing the tab loses none. */
export function SearchHoliday() {
  const [selectSearch, setSelectSearch] = useState<SearchType>(SEARCH_HOTEL);
  return (
    <>
      <SelectSearch selectSearch={selectSearch} setSelectSearch={setSelectSearch} />
      {selectSearch === SEARCH_HOTEL && <HotelSearch />}
      {selectSearch === SEARCH_TOUR && <TourSearch />}
      {selectSearch === SEARCH_FLIGHT && <FlightSearch onLeave={() => setSelectSearch(SEARCH_HOTEL)} />}
    </>
  );
}
