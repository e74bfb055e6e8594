import { textOf } from '@/core/helpers/as-sent';

/** "Muğla, Bodrum"; "" unless both are known, since half of it would mislead. */
export const placeText = (city?: string, area?: string) =>
  textOf(city) && textOf(area) ? `${textOf(city)}, ${textOf(area)}` : '';
