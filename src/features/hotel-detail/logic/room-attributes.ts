import type { HotelRoom } from '@/core/records/hotel-page';

/** What the room has, each on one line; its size is told apart from them. */
export function normalizeAttributes({ attributes = [], area }: Pick<HotelRoom, 'attributes' | 'area'>) {
  return attributes
    .map(({ name }) =>
      String(name ?? '')
        .replace(/\r?\n/g, '')
        .trim(),
    )
    .filter((name) => name && name !== String(area));
}
