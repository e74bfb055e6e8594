/*
 * Lists the sort choices and converts between them and the stored order. A stored order is matched
 * by column and direction together. The first option stands for no order at all, so it is stored
 * as null.
 */
import type { SelectedSorting } from '@/core/records/hotel-search';

export interface SortOption {
  id: number;
  label: string;
  column: string;
  order: 'Asc' | 'Desc';
}

const popular: SortOption = { id: 1, label: 'Popüler', column: 'Default', order: 'Asc' };

/** Options in the order of the screen. */
export const sortGroups: { title?: string; options: SortOption[] }[] = [
  { options: [popular] },
  {
    title: 'Fiyat',
    options: [
      { id: 2, label: 'Fiyat (Artan)', column: 'Price', order: 'Asc' },
      { id: 3, label: 'Fiyat (Azalan)', column: 'Price', order: 'Desc' },
    ],
  },
  // Spelt as the server expects it.
  { options: [{ id: 4, label: 'İndirim Oranı', column: 'Discountratio', order: 'Desc' }] },
  {
    title: 'Kullanıcı Yorumu',
    options: [
      { id: 5, label: 'Puan (Artan)', column: 'Score', order: 'Asc' },
      { id: 6, label: 'Puan (Azalan)', column: 'Score', order: 'Desc' },
    ],
  },
];

/** The option for a stored order, "Popüler" if there is none. */
export function findSortOption(sorting: SelectedSorting | null | undefined): SortOption {
  // With no sorting, its column is undefined and equals none of ours, so the second test, which
  // reads sorting without a guard, isn't reached.
  const options = sortGroups.flatMap((group) => group.options);
  return options.find(({ column, order }) => column === sorting?.sortColumn && order === sorting.sortOrder) ?? popular;
}

/**
 * Score falling becomes { sortOrder: 'Desc', sortColumn: 'Score' }, which findSortOption turns
 * back into option 6.
 */
export const toSelectedSorting = ({ id, order, column }: SortOption): SelectedSorting | null =>
  id === popular.id ? null : { sortOrder: order, sortColumn: column };
