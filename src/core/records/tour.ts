import type { SelectedSorting } from './hotel-search';

export interface TourSearchTerm {
  /** "" while nothing is picked; a category that a link opened has none. */
  id?: string | number;
  image?: string;
  caption: string;
  label: string;
  subLabel?: string;
  /** "Tour" or "TourCategory"; "" while nothing is picked. */
  type: string;
  params?: Record<string, unknown>;
  parent?: string;
  url: string;
}

export interface TourDetailPeriod {
  name: string;
  firstDay: string;
  endDay: string;
}

/** The name "Farketmez" means any period. */
export interface TourDateTime {
  id: number;
  name: string;
  firstDay: string;
  endDay: string;
  firstDayYearMonth: string;
  endDayYearMonth: string;
  selectedTourDetailPeriod: TourDetailPeriod | null;
}

export interface TourListData {
  currentPage?: number;
  searchTrigger?: boolean;
  selectedSorting?: SelectedSorting | null;
  selectedCategories?: unknown[];
  selectedFlags?: unknown[];
  selectedPrice?: unknown;
  [key: string]: unknown;
}

/** The open tour as the server sent it; the empty record while none is open. */
export interface TourDetail {
  id?: string | number;
  headerId?: string | number;
  accommodations?: unknown[];
  [key: string]: unknown;
}
