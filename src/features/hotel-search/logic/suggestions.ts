import type { HotelSearchTerm, HotelTermResult } from '@/core/records/hotel-search';
import { asSearchTerm } from '@/core/services/page-routing';

interface Group {
  caption: string;
  list: keyof HotelTermResult;
  /** The smaller line below the entry's label. */
  details?: (entry: HotelSearchTerm) => string;
}

const groups: Group[] = [
  { caption: 'BÖLGELER', list: 'hotelAreas', details: ({ description = '' }) => description },
  {
    caption: 'OTELLER',
    list: 'hotels',
    details: ({ description, city, country }) => description || [city, country].filter(Boolean).join(', '),
  },
  { caption: 'TEMALAR', list: 'hotelCategories' },
  { caption: 'OTEL TİPLERİ', list: 'hotelTypes' },
];

/** What the server suggests, group by group; one without entries is left out. */
export function listSuggestions(answer: HotelTermResult) {
  return groups
    .map(({ caption, list, details }) => ({
      caption,
      list,
      rows: (answer[list] ?? []).map((entry) => ({
        entry,
        label: entry.label ?? '',
        details: details?.(entry),
      })),
    }))
    .filter(({ rows }) => rows.length > 0);
}

/** That entry of the menu isn't a destination but leads to the list of themes. */
export const leadsToThemes = ({ url }: HotelSearchTerm) => url?.endsWith('otel-kategorileri') ?? false;

/** What is searched for when an entry is picked. */
export const pickTerm = (entry: HotelSearchTerm): HotelSearchTerm => ({
  ...asSearchTerm(entry),
  hasDynamicPack: entry.url?.includes('kibris-otelleri') ?? false,
});
