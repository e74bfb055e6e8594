import type { ReactNode } from 'react';
import { ScrollView, View, type NativeScrollEvent, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/text';

import { DropdownItemInner } from './dropdown-item-inner';
import { isItemSelected, type DropdownItem } from './dropdown-state';
import type { DropdownOverrides, DropdownStyles } from './dropdown-styles';

interface DropdownListProps {
  rows: DropdownItem[];
  value: unknown;
  multiple: boolean;
  onSelect: (item: DropdownItem) => void;
  renderItem?: (item: DropdownItem, isSelected: boolean) => ReactNode;
  keyExtractor: (item: DropdownItem) => string;
  onEndReached?: () => void;
  emptyText: string;
  styles: DropdownStyles;
  own: DropdownOverrides;
  style: StyleProp<ViewStyle>;
  testID: string;
  /** Fixed above the rows. */
  children: ReactNode;
}

export function DropdownList(props: DropdownListProps) {
  const { rows, value, multiple, onSelect, renderItem, keyExtractor, onEndReached, styles, own, testID } = props;

  function noticeEnd({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) {
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - 20) onEndReached?.();
  }

  return (
    <View style={[styles.list, props.style, own.listContainer]}>
      {props.children}
      <ScrollView
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => noticeEnd(nativeEvent)}
      >
        {rows.map((item, index) => (
          <View key={keyExtractor(item)} style={index > 0 && styles.separator}>
            <DropdownItemInner
              item={item}
              isSelected={isItemSelected(item, value, multiple)}
              onPress={onSelect}
              renderItem={renderItem}
              styles={styles}
              own={own}
              testID={`${testID}-item-${item.id ?? index}`}
            />
          </View>
        ))}
        {rows.length === 0 && <Text style={styles.empty}>{props.emptyText}</Text>}
      </ScrollView>
    </View>
  );
}
