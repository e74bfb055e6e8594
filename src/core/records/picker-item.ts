/** A row of a list to choose from. One without a value stands for "nothing chosen". */
export interface PickerItem {
  label: string;
  value?: string | number | null;
  disabled?: boolean;
}
