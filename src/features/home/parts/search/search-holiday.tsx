/*
 * Switches between hotel, tour and flight search, starting with hotel. The selected tab is the
 * only state, and just the chosen form is mounted. The caller draws the flight form and receives a
 * callback that selects the hotel tab again.
 */
import { useState, type ReactNode } from 'react';

import { SEARCH_FLIGHT, SEARCH_HOTEL, SEARCH_TOUR } from '@/core/helpers/flight-enums';

import { SearchForm, type SearchFormData } from './search-form';
import { SelectSearch, type SearchType } from './select-search';

export interface SearchForms {
  hotel: SearchFormData;
  tour: SearchFormData;
}

interface SearchHolidayProps extends SearchForms {
  /** Draws the flight form; `onLeave` returns to the first tab. */
  renderFlight: (onLeave: () => void) => ReactNode;
}

/** Tabs with a search form each. Their values are kept outside, so changing the tab loses nothing. */
export function SearchHoliday({ hotel, tour, renderFlight }: SearchHolidayProps) {
  // The same constants serve as tab values and as labels of the search buttons, so changing one
  // changes the text on screen.
  const [selectSearch, setSelectSearch] = useState<SearchType>(SEARCH_HOTEL);
  return (
    <>
      <SelectSearch selectSearch={selectSearch} setSelectSearch={setSelectSearch} />
      {selectSearch === SEARCH_HOTEL && (
        <SearchForm {...hotel} placeholders={hotelPlaceholders} label={SEARCH_HOTEL} testID="hotel-search" />
      )}
      {selectSearch === SEARCH_TOUR && (
        <SearchForm {...tour} placeholders={tourPlaceholders} label={SEARCH_TOUR} testID="tour-search" />
      )}
      {selectSearch === SEARCH_FLIGHT && renderFlight(() => setSelectSearch(SEARCH_HOTEL))}
    </>
  );
}

/**
 * Declared below the component but ready in time, since they are read only when it renders, after
 * the module has run.
 */
const hotelPlaceholders = {
  location: 'Otel, Şehir, Bölge veya Tema Adı',
  date: 'Konaklama Tarihi',
  customer: 'Kişi Sayısı',
};

const tourPlaceholders = {
  location: 'Tur Adı veya Bölge Seçiniz',
  date: 'Dönem Seçiniz',
  customer: 'Kişi Sayısı Seçiniz',
};
