import { useState } from 'react';

import { FlightSearch } from './flight-search';
import { HotelSearch } from './hotel-search';
import { SelectSearch, type SearchKind } from './select-search';
import { TourSearch } from './tour-search';

/** The criteria live in the store, so changing the tab loses none. */
export function SearchHoliday() {
  const [kind, setKind] = useState<SearchKind>('hotel');
  return (
    <>
      <SelectSearch selectSearch={kind} setSelectSearch={setKind} />
      {kind === 'hotel' && <HotelSearch />}
      {kind === 'tour' && <TourSearch />}
      {kind === 'flight' && <FlightSearch onLeave={() => setKind('hotel')} />}
    </>
  );
}
