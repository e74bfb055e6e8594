/*
 * Draws a form field that shows the label of the chosen row and opens a list to change it. The
 * state of that list comes from `useCustomPicker`; the component ties it to the frame and to
 * `CustomPickerModal`. Two values are in play: the temporary one marked in the open list, and the
 * chosen one shown in the field, which a tap on a row leaves alone until the list's button commits
 * it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { FieldFrame } from '@/components/fields/field-frame';
import { Text } from '@/components/text';
import type { PickerItem } from '@/core/records/picker-item';
import { Drawing } from '@/icons/drawing';

import { CustomPickerModal } from './custom-picker-modal';
import { useCustomPicker } from './use-custom-picker';

interface CustomPickerProps<Item extends PickerItem> {
  label?: string;
  placeholder?: string;
  /**
   * Left undefined, the field keeps its own choice. Otherwise the caller has to pass back what
   * `onChange` reports, or the field goes on showing the old row.
   */
  value?: Item['value'];
  items: Item[];
  onChange?: (item: Item) => void;
  disabled?: boolean;
  error?: boolean;
  /**
   * Takes precedence over the standard error text; without an error it appears in the hint colour.
   */
  helperText?: string;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  /** Called by a press instead of opening the list. */
  onPress?: () => void;
  modalTitle?: string;
  searchable?: boolean;
  searchPlaceholder?: string;
  required?: boolean;
  testID: string;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  inputTextStyle?: StyleProp<TextStyle>;
  itemStyle?: StyleProp<ViewStyle>;
}

export function CustomPicker<Item extends PickerItem>({
  label,
  placeholder = 'Seçiniz',
  value,
  items,
  onChange,
  disabled = false,
  error = false,
  helperText,
  leftIcon,
  rightIcon,
  onPress,
  modalTitle,
  searchable = false,
  searchPlaceholder,
  required = false,
  testID,
  containerStyle,
  inputContainerStyle,
  inputTextStyle,
  itemStyle,
}: CustomPickerProps<Item>) {
  const picker = useCustomPicker({ items, initialValue: value, onChange, searchable });
  // Only undefined hands over to the hook's own value; an empty string still counts as given by
  // the caller.
  const current = value === undefined ? picker.internalSelectedValue : value;
  // Looks through the full `items` rather than the filtered ones, so a running search can't blank
  // the field. A value without a row gives undefined, and the placeholder takes its place.
  const shown = items.find((item) => item.value === current);

  // With an `onPress` of the caller's the list isn't mounted at all. The modal's title falls back
  // from `modalTitle` to `label`, and `||` skips empty strings as well; the final `undefined` lets
  // the modal's own default heading apply, which an empty string would suppress.
  return (
    <View style={containerStyle}>
      {!!label && (
        <Text fontFamily="bold" fontSize={11} style={styles.label}>
          {label}
          {required && <Text color={colors.error}> *</Text>}
        </Text>
      )}
      <FieldFrame
        testID={testID}
        accessibilityLabel={label || modalTitle || placeholder}
        accessibilityRole="combobox"
        aria-expanded={picker.modalVisible}
        aria-valuetext={shown?.label ?? placeholder}
        disabled={disabled}
        onPress={onPress ?? picker.handleOpen}
        icon={leftIcon}
        end={
          <View style={styles.end}>
            {rightIcon ?? (
              <Drawing name={picker.modalVisible ? 'chevron-up' : 'chevron-down'} width={14} color={colors.hint} />
            )}
          </View>
        }
        error={error}
        errorText={helperText || (error ? 'Bir seçim yapmalısınız.' : '')}
        errorStyle={[styles.helper, !error && { color: colors.hint }]}
        style={[styles.field, disabled && styles.disabled, inputContainerStyle]}
      >
        <Text numberOfLines={1} color={shown ? colors.ink : colors.hint} style={inputTextStyle}>
          {shown?.label ?? placeholder}
        </Text>
      </FieldFrame>
      {!onPress && (
        <CustomPickerModal
          visible={picker.modalVisible}
          onClose={picker.handleClose}
          items={picker.filteredItems}
          value={picker.modalTempValue}
          onSelect={picker.handleSelect}
          onDone={picker.handleDone}
          modalTitle={modalTitle || label || undefined}
          searchable={searchable}
          searchPlaceholder={searchPlaceholder}
          searchQuery={picker.searchQuery}
          setSearchQuery={picker.setSearchQuery}
          testID={`${testID}_modal`}
          itemStyle={itemStyle}
        />
      )}
    </View>
  );
}

/**
 * Order matters where these are combined: `disabled` follows `field` and turns its white pale, and
 * `inputContainerStyle` comes after both.
 */
const styles = StyleSheet.create({
  label: { marginBottom: 4 },
  field: { marginVertical: 0, backgroundColor: colors.white },
  disabled: { backgroundColor: colors.pale, opacity: 0.7 },
  end: { marginLeft: 10 },
  helper: { marginTop: 4, marginBottom: 0 },
});
