import { textOf } from '@/core/helpers/as-sent';

/** "Muğla, Bodrum". Half of it would mislead. */
export const placeText = (city?: string, area?: string) =>
  textOf(city) && textOf(area) ? `${textOf(city)}, ${textOf(area)}` : '';
