import type { PickerItem } from '@/core/records/picker-item';

/** Picker items of a list that the server sends as labels by their keys. */
export const objectToPickerItems = (labels?: Record<string, string>): PickerItem[] =>
  Object.entries(labels ?? {}).map(([value, label]) => ({ label, value }));

/** Label of a chosen key: forms hold the key and send the label. */
export const labelOf = (items: PickerItem[], key: string) => items.find(({ value }) => value === key)?.label ?? key;

/** Picker items whose labels are sent as they are. */
export const itemsOf = (...labels: string[]): PickerItem[] => labels.map((label) => ({ label, value: label }));
