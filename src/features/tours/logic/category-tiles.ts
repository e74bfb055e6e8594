import { generateId } from '@/core/helpers/text';
import type { TourCategoryPage, TourCategoryTile } from '@/core/records/tour';

/** Tiles of the categories. The first and the last one are as wide as the page. */
export function categoryTiles(page: TourCategoryPage | undefined): TourCategoryTile[] {
  const entries = page?.original?.components?.[0]?.TourCategory ?? [];
  return entries.map(({ title = '', url = '', image, price, currency }, index) => ({
    id: generateId(8),
    caption: title,
    label: title,
    subLabel: title,
    name: title,
    parent: '',
    url,
    type: 'TourCategory',
    params: {},
    image,
    price,
    currency,
    isFullWidth: index === 0 || index === entries.length - 1,
  }));
}
