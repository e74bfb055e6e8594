import type { CategoryMenuItem, CategorySubmenuItem } from '@/core/records/start-up';

/** Only hotels and tours show how many there are. */
export const showsTotals = ({ title = '' }: CategoryMenuItem) => /otel|tur/.test(title.toLowerCase());

/** "header" unfolds a second level, "count" is a line with its number of results, "picture" leads to its page. */
export type RowForm = 'header' | 'count' | 'picture';

export function rowForm({ image, submenu }: CategorySubmenuItem, hasTotals: boolean, isSecondLevel: boolean): RowForm {
  if (!hasTotals) return 'picture';
  if (!isSecondLevel && submenu?.length) return 'header';
  return image ? 'picture' : 'count';
}
