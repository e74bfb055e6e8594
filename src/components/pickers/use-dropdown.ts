/*
 * Runs a dropdown whose chosen value belongs to the caller, while the reducer holds whether it is
 * open, where it lies and what is searched. Opening first measures the trigger, since the
 * direction depends on its layout, `maxHeight` and the window's height. A tap passes through
 * `chooseItem` to `onChange`, and the new selection shows once the caller hands in the new
 * `value`. Search text filters `items` here unless `onSearch` is given; then they are shown as the
 * caller supplies them.
 */
import { useReducer, useRef, useState } from 'react';
import { Keyboard, Platform, useWindowDimensions, type View } from 'react-native';

import { measure, type Side } from '@/components/dialogs/measured-overlay';
import { createLatest } from '@/core/helpers/latest';

import {
  chooseItem,
  closedState,
  dropdownReducer,
  filterItems,
  getDirection,
  getSelectedItems,
  type DropdownItem,
} from './dropdown-state';

export interface DropdownOptions {
  items: DropdownItem[];
  /** One item's value; with `multiple` a list of them. */
  value?: unknown;
  multiple?: boolean;
  searchable?: boolean;
  direction?: Side | 'auto';
  maxHeight: number;
  closeOnSelect: boolean;
  onOpen?: () => void;
  onClose?: () => void;
  /** Lets the caller search and hand in other items. */
  onSearch?: (text: string) => void | Promise<unknown>;
  /** Called with the value and its item; with `multiple` the values and their items. Nothing chosen is null. */
  onChange(value: unknown, chosen: DropdownItem | DropdownItem[] | null): void;
}

export function useDropdown({
  items,
  value,
  multiple = false,
  searchable = false,
  direction = 'auto',
  maxHeight,
  closeOnSelect,
  onOpen,
  onClose,
  onSearch,
  onChange,
}: DropdownOptions) {
  const [state, dispatch] = useReducer(dropdownReducer, closedState);
  // Created once by the state initializer and kept across renders, so that searches started in
  // different renders are compared with each other.
  const [searches] = useState(createLatest);
  const triggerRef = useRef<View>(null);
  const { height } = useWindowDimensions();

  function openDropdown() {
    if (state.isOpen) return;
    Keyboard.dismiss();
    // The list opens in the callback, when the layout is known. `onOpen` below doesn't wait for
    // that callback.
    measure(triggerRef.current, (layout) =>
      dispatch({ type: 'OPEN', layout, direction: getDirection(direction, layout, maxHeight, height) }),
    );
    onOpen?.();
  }

  function closeDropdown() {
    // Closing a list that isn't open neither moves the focus nor calls `onClose`.
    if (!state.isOpen) return;
    // The focused row disappears.
    if (Platform.OS === 'web') triggerRef.current?.focus();
    dispatch({ type: 'CLOSE' });
    onClose?.();
  }

  function handleSelectItem(item: DropdownItem) {
    if (item.disabled) return;
    const [next, chosen] = chooseItem(items, value, item, multiple);
    onChange(next, chosen);
    // Comes after `onChange`, so the caller hears of the choice before `onClose`.
    if (closeOnSelect) closeDropdown();
  }

  async function handleSearchChange(text: string) {
    dispatch({ type: 'SET_SEARCH', text });
    const search = onSearch?.(text);
    // A caller that searches synchronously returns nothing, and no loading state is shown.
    if (!search) return;
    const ticket = searches.start();
    dispatch({ type: 'SET_SEARCH_LOADING', isLoading: true });
    await search.catch(() => {}); // the caller shows its own failures
    // If "ab" is typed while the search for "a" still runs, the end of the first must not stop the
    // spinner that now stands for the second.
    if (ticket.isLatest()) dispatch({ type: 'SET_SEARCH_LOADING', isLoading: false });
  }

  return {
    ...state,
    triggerRef,
    filteredItems: searchable && !onSearch ? filterItems(items, state.searchQuery) : items,
    selectedItems: getSelectedItems(items, value, multiple),
    openDropdown,
    closeDropdown,
    toggleDropdown: state.isOpen ? closeDropdown : openDropdown,
    handleSelectItem,
    handleSearchChange,
    // Reports an empty choice but leaves the list open or closed as it was.
    handleClear: () => onChange(null, multiple ? [] : null),
  };
}
