import { textOf } from '@/core/helpers/as-sent';
import type { PickerItem } from '@/core/records/picker-item';

/** The rows of a list that the server sends as labels by their keys. */
export const objectToPickerItems = (labels?: Record<string, string>): PickerItem[] =>
  Object.entries(labels ?? {}).map(([value, label]) => ({ label: textOf(label), value }));

/** Forms hold the key of what was chosen and send its label. */
export const labelOf = (items: PickerItem[], key: string) => items.find(({ value }) => value === key)?.label ?? key;

/** For lists whose labels are sent as they are. */
export const itemsOf = (...labels: string[]): PickerItem[] => labels.map((label) => ({ label, value: label }));
