import type { HotelRoom } from '@/core/records/hotel-page';

/** Attribute texts without line breaks, and without the size, which is shown separately. */
export function normalizeAttributes({ attributes = [], area }: Pick<HotelRoom, 'attributes' | 'area'>) {
  return attributes
    .map(({ name = '' }) => name.replace(/\r?\n/g, '').trim())
    .filter((name) => name && name !== String(area));
}
