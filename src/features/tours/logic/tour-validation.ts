import type { CustomerCounts } from '@/core/records/hotel-search';
import type { TourDateTime, TourSearchTerm } from '@/core/records/tour';

/** Id of a period that is still to be chosen. */
export const NO_PERIOD = -1;

/**
 * Returns what is missing for a tour search, or null. A category that a link opened has no `id` at all, and is enough.
 */
export function validateTourSearch(
  { id }: TourSearchTerm,
  period: Pick<TourDateTime, 'id'>,
  { adults }: Pick<CustomerCounts, 'adults'>,
): string | null {
  if (id === '' || id === 0) return 'Lütfen bir tur seçiniz.';
  if (period.id === NO_PERIOD) return 'Lütfen bir tarih seçiniz.';
  if (adults === 0) return 'En az bir yetişkin seçmelisiniz.';
  return null;
}
