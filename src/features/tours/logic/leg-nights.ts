import type { TourAccommodation } from '@/core/records/tour';

/** "1. 2. Gece Otel Seçimi"; empty for a leg without a night. */
export function nightsTitle({ daysBeg = 0, daysEnd = 0 }: TourAccommodation) {
  if (daysBeg >= daysEnd) return '';
  const nights = Array.from({ length: daysEnd - daysBeg }, (_, index) => daysBeg + index);
  return `${nights.join('. ')}. Gece Otel Seçimi`;
}
