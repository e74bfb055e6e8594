import type { ReactNode } from 'react';

import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

import type { DropdownItem } from './dropdown-state';
import type { DropdownOverrides, DropdownStyles } from './dropdown-styles';

interface DropdownItemInnerProps {
  item: DropdownItem;
  isSelected: boolean;
  onPress: (item: DropdownItem) => void;
  /** Draws the row's content; the row stays pressable. */
  renderItem?: (item: DropdownItem, isSelected: boolean) => ReactNode;
  styles: DropdownStyles;
  own: DropdownOverrides;
  testID: string;
}

export function DropdownItemInner({
  item,
  isSelected,
  onPress,
  renderItem,
  styles,
  own,
  testID,
}: DropdownItemInnerProps) {
  const look = [
    styles.item,
    own.item,
    isSelected && [styles.itemSelected, own.selectedItem],
    item.disabled && [styles.itemDisabled, own.disabledItem],
  ];
  const textLook = [styles.itemText, own.itemText, isSelected && [styles.itemTextSelected, own.selectedItemText]];
  return (
    <Touchable
      testID={testID}
      accessibilityLabel={item.label}
      aria-selected={isSelected}
      disabled={item.disabled}
      dim={0.65}
      onPress={() => onPress(item)}
      style={!renderItem && look}
    >
      {renderItem?.(item, isSelected) ?? (
        <>
          {item.icon}
          <Text numberOfLines={1} style={textLook}>
            {item.label}
          </Text>
          {isSelected && <Text style={styles.tick}>✓</Text>}
        </>
      )}
    </Touchable>
  );
}
