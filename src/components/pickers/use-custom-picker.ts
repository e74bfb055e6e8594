/*
 * Keeps the value last committed apart from the one tapped in the open list. Opening copies the
 * first into the second, `handleSelect` changes only the second, and `handleDone` copies it back
 * and reports the matching item.
 */
import { useState } from 'react';

import type { PickerItem } from '@/core/records/picker-item';

type Value = PickerItem['value'];

interface CustomPickerState<Item extends PickerItem> {
  items: Item[];
  initialValue?: Value;
  onChange?: (item: Item) => void;
  searchable?: boolean;
}

/**
 * State of a picker list. A tap is a choice on trial until `handleDone` commits it; closing in any other way drops it.
 */
export function useCustomPicker<Item extends PickerItem>({
  items,
  initialValue,
  onChange,
  searchable = false,
}: CustomPickerState<Item>) {
  const [modalVisible, setModalVisible] = useState(false);
  const [searchQuery, setSearchQuery] = useState('');
  const [internalSelectedValue, setInternalSelectedValue] = useState(initialValue);
  const [modalTempValue, setModalTempValue] = useState(initialValue);

  const [callersValue, setCallersValue] = useState(initialValue);
  // Takes over a value changed by the caller during the render itself, so React repeats the render
  // before drawing children with the old one. The choice on trial is left alone, so an open list
  // keeps its tap.
  if (callersValue !== initialValue) {
    setCallersValue(initialValue);
    setInternalSelectedValue(initialValue);
  }

  function handleOpen() {
    setModalTempValue(internalSelectedValue);
    setModalVisible(true);
  }

  function handleClose() {
    setModalVisible(false);
    setSearchQuery('');
  }

  function handleDone() {
    setInternalSelectedValue(modalTempValue);
    // An undefined value can match too, namely a row without a value. If no row matches, nothing
    // is reported, but the list still closes.
    const chosen = items.find((item) => item.value === modalTempValue);
    if (chosen) onChange?.(chosen);
    handleClose();
  }

  const isSearching = searchable && searchQuery.trim() !== '';
  const filteredItems = isSearching
    ? items.filter((item) => item.label.toLowerCase().includes(searchQuery.toLowerCase()))
    : items;

  return {
    modalVisible,
    searchQuery,
    setSearchQuery,
    handleOpen,
    handleClose,
    handleSelect: (item: Item) => setModalTempValue(item.value),
    handleDone,
    filteredItems,
    internalSelectedValue,
    modalTempValue,
  };
}
