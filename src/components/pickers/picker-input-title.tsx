import { StyleSheet } from 'react-native';

import { fonts } from '@/components/text';
import type { PickerItem } from '@/core/records/picker-item';

import { PickerInput, type PickerInputProps } from './picker-input';

const isText = (value: unknown) => typeof value === 'string';
const isValid = (item?: PickerItem | null) => isText(item?.label) && isText(item?.value);

/**
 * Picker with its title inside the box, for lists from a server: rows without texts are left out. When nothing fits the
 * caller's choice it shows the first row, without reporting it. With no rows at all the title stands alone and can't be
 * pressed.
 */
export function PickerInputTitle({
  items,
  selectedItem,
  onItemChange,
  isNullable = false,
  ...rest
}: Omit<PickerInputProps, 'leftIcon' | 'frame'>) {
  const validItems = Array.isArray(items) ? items.filter(isValid) : [];
  const shownItem = validItems.find((item) => item.value === selectedItem?.value) ?? validItems[0];
  return (
    <PickerInput
      // A new list begins without the choice of the old one.
      key={validItems.map((item) => item.value).join('_')}
      {...rest}
      items={validItems}
      selectedItem={shownItem}
      onItemChange={(item) => {
        if (isValid(item)) onItemChange(item);
      }}
      isNullable={isNullable && validItems.length > 0}
      placeholder={validItems.length > 0 ? rest.placeholder : undefined}
      frame={{ title: rest.title, titleStyle: styles.title }}
    />
  );
}

const styles = StyleSheet.create({ title: { fontFamily: fonts.medium, fontSize: 14 } });
