import type { HotelSearchTerm, HotelTermResult } from '@/core/records/hotel-search';
import { asSearchTerm } from '@/core/services/page-routing';

interface Group {
  caption: string;
  list: keyof HotelTermResult;
  /** Text of the smaller line below the label. */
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

/** The suggestions by group, without empty groups. */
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

/** One menu entry opens the list of themes instead of being a destination. */
export const leadsToThemes = ({ url }: HotelSearchTerm) => url?.endsWith('otel-kategorileri') ?? false;

export const pickTerm = (entry: HotelSearchTerm): HotelSearchTerm => ({
  ...asSearchTerm(entry),
  hasDynamicPack: entry.url?.includes('kibris-otelleri') ?? false,
});
