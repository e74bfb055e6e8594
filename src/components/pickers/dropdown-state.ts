import type { ReactNode } from 'react';

import type { Frame, Side } from '@/components/dialogs/measured-overlay';

export interface DropdownItem {
  id?: string | number;
  label: string;
  value: unknown;
  disabled?: boolean;
  icon?: ReactNode;
}

export const defaultKeyExtractor = ({ id, value }: DropdownItem) => String(id ?? value);

const isNothing = (value: unknown) => value === null || value === undefined;

export function isItemSelected(item: DropdownItem, value: unknown, multiple = false) {
  if (isNothing(value)) return false;
  return multiple && Array.isArray(value) ? value.includes(item.value) : item.value === value;
}

/** Selected items, in the order of `items`. */
export function getSelectedItems(items: DropdownItem[], value: unknown, multiple = false) {
  const chosen = items.filter((item) => isItemSelected(item, value, multiple));
  return multiple && Array.isArray(value) ? chosen : chosen.slice(0, 1);
}

/** Chosen values, in the order of choosing. */
export function toggleMultipleValue(values: unknown, value: unknown): unknown[] {
  const held: unknown[] = Array.isArray(values) ? values : [];
  return held.includes(value) ? held.filter((each) => each !== value) : [...held, value];
}

export function buildTriggerLabel(chosen: DropdownItem[]) {
  const [first, ...others] = chosen;
  return first && (others.length ? `${first.label} +${others.length} more` : first.label);
}

export function filterItems(items: DropdownItem[], text: string) {
  const typed = text.trim().toLowerCase();
  return items.filter(({ label }) => label.toLowerCase().includes(typed));
}

/** Arguments of `onChange` for a choice: the value, and the items it stands for. */
export function chooseItem(items: DropdownItem[], value: unknown, item: DropdownItem, multiple: boolean) {
  if (!multiple) return item.value === value ? ([null, null] as const) : ([item.value, item] as const);
  const values = toggleMultipleValue(value, item.value);
  return [values.length ? values : null, getSelectedItems(items, values, true)] as const;
}

/** Height of so many rows, with the lines between them and the two borders. */
export function getListLimit(
  { spacing, typography }: { spacing: { itemPaddingV: number }; typography: { itemFontSize: number } },
  rowCount: number,
) {
  const row = 2 * spacing.itemPaddingV + Math.ceil(1.4 * typography.itemFontSize);
  return rowCount * row + (rowCount - 1) + 2;
}

export function getDirection(asked: Side | 'auto', trigger: Frame, limit: number, windowHeight: number): Side {
  if (asked !== 'auto') return asked;
  const below = windowHeight - trigger.y - trigger.height;
  return below >= limit || below >= trigger.y ? 'bottom' : 'top';
}

export interface DropdownState {
  isOpen: boolean;
  isSearchLoading: boolean;
  searchQuery: string;
  resolvedDirection: Side;
  /** Position of the trigger at the last opening. */
  triggerLayout: Frame;
}

export const closedState: DropdownState = {
  isOpen: false,
  isSearchLoading: false,
  searchQuery: '',
  resolvedDirection: 'bottom',
  triggerLayout: { x: 0, y: 0, width: 0, height: 0 },
};

export type DropdownAction =
  | { type: 'OPEN'; layout: Frame; direction: Side }
  | { type: 'CLOSE' }
  | { type: 'SET_SEARCH'; text: string }
  | { type: 'SET_SEARCH_LOADING'; isLoading: boolean };

export function dropdownReducer(state: DropdownState, action: DropdownAction): DropdownState {
  switch (action.type) {
    case 'OPEN':
      return {
        ...state,
        isOpen: true,
        searchQuery: '',
        triggerLayout: action.layout,
        resolvedDirection: action.direction,
      };
    case 'CLOSE':
      return { ...state, isOpen: false, searchQuery: '', isSearchLoading: false };
    case 'SET_SEARCH':
      return { ...state, searchQuery: action.text };
    case 'SET_SEARCH_LOADING':
      return { ...state, isSearchLoading: action.isLoading };
  }
}
