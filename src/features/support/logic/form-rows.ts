import type { PickerItem } from '@/core/records/picker-item';

interface Row<Values> {
  /** Name of a field that holds a text. */
  field: keyof Values & string;
  /** Label above the field. */
  label?: string;
  placeholder?: string;
}

export interface TextRow<Values> extends Row<Values> {
  kind: 'text' | 'name' | 'firstName' | 'lastName' | 'email' | 'number' | 'address' | 'note';
  /** Height of a note; 100 by default. */
  height?: number;
}

export interface PhoneRow<Values> extends Row<Values> {
  kind: 'phone';
  callingCode: keyof Values & string;
}

export interface ChoiceRow<Values> extends Row<Values> {
  kind: 'choice';
  items: PickerItem[];
  /** Heading of the list. */
  title: string;
  /** Whether an error shows as soon as the list was closed. */
  showsErrorOnceClosed?: boolean;
}

/** A field of a customer form. */
export type FormRow<Values> = TextRow<Values> | PhoneRow<Values> | ChoiceRow<Values>;
