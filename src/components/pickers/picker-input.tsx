/*
 * Draws a pressable box with the chosen item's label and, next to it, the modal list that a press
 * opens. The open state and the choice on trial live in `useCustomPicker`, while the chosen item
 * belongs to the caller: the box changes its text only when a new `selectedItem` comes in. A tap
 * in the list goes to the hook, the done button reports it through `onItemChange`, and both ways
 * of closing end in an effect that calls `onClose`.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { FieldFrame, type FieldFrameProps } from '@/components/fields/field-frame';
import { Text } from '@/components/text';
import type { PickerItem } from '@/core/records/picker-item';
import { Drawing } from '@/icons/drawing';

import { CustomPickerModal } from './custom-picker-modal';
import { useCustomPicker } from './use-custom-picker';

export interface PickerInputProps {
  items?: PickerItem[];
  selectedItem?: PickerItem | null;
  onItemChange: (item: PickerItem) => void;
  /** Called when the list closes, whether or not something was chosen. */
  onClose?: () => void;
  /** Heading of the list. */
  title?: string;
  placeholder?: string;
  doneButtonLabel?: string;
  /** Whether the list begins with a row for "nothing chosen"; it is reported as an item without a value. */
  isNullable?: boolean;
  error?: boolean;
  errorText?: string;
  AngleMargin?: number;
  visibleAngle?: boolean;
  style?: StyleProp<ViewStyle>;
  leftIcon?: ReactNode;
  testID: string;
  /** Props of the box that differ from the usual. */
  frame?: Pick<FieldFrameProps, 'title' | 'titleStyle' | 'style'>;
}

/**
 * A missing item counts as empty, and so does one whose value is undefined, null or an empty
 * string. A value of 0 would count as a choice.
 */
const isEmpty = (item?: PickerItem | null) => item?.value === undefined || item.value === null || item.value === '';

export function PickerInput({
  items = [],
  selectedItem,
  onItemChange,
  onClose,
  title,
  placeholder,
  doneButtonLabel = 'Tamam',
  isNullable = true,
  error,
  errorText,
  AngleMargin = 25,
  visibleAngle = true,
  style,
  leftIcon,
  testID,
  frame,
}: PickerInputProps) {
  // Some lists come with an empty row of their own.
  const emptyItem = items.find(isEmpty) ?? (isNullable ? { label: '' } : undefined);
  // Puts the empty row first and keeps just one: values 'a', '', 'b' become '', 'a', 'b'. With
  // `isNullable` even an empty `items` gives one row, so the box can still be pressed.
  const choices = emptyItem ? [emptyItem, ...items.filter((item) => !isEmpty(item))] : items;
  // The hook compares values strictly, so an empty selection is translated to the value of the
  // empty row. Without that, a null selection would match no row when the list's own empty row
  // holds ''.
  const picker = useCustomPicker({
    items: choices,
    initialValue: isEmpty(selectedItem) ? emptyItem?.value : selectedItem?.value,
    onChange: onItemChange,
  });

  // `onClose` is called once the caller holds the new choice.
  const [timesClosed, setTimesClosed] = useState(0);
  // Reads the `onClose` of the latest render, so the effect below can depend on the counter alone
  // and doesn't run again when the caller passes a new function.
  const notifyClosed = useEffectEvent(() => onClose?.());
  useEffect(() => {
    // The counter is 0 on mount, when nothing has been closed yet.
    if (timesClosed) notifyClosed();
  }, [timesClosed]);
  // Wraps a handler of the hook so that it also counts the close. The handler goes first:
  // `handleDone` reports the item, then the counter rises, and React renders both updates together
  // before the effect runs.
  const closing = (close: () => void) => () => {
    close();
    setTimesClosed(timesClosed + 1);
  };

  // An empty label also gives way to the placeholder, as with the added row `{ label: '' }`.
  const shown = selectedItem?.label || placeholder;

  return (
    <>
      <FieldFrame
        {...frame}
        testID={testID}
        accessibilityLabel={title || placeholder}
        accessibilityRole="combobox"
        aria-expanded={picker.modalVisible}
        aria-valuetext={shown}
        onPress={choices.length > 0 ? picker.handleOpen : undefined}
        icon={leftIcon}
        end={
          visibleAngle && (
            <View style={{ marginRight: AngleMargin }}>
              <Drawing name="chevron-down" width={14} color={colors.hint} />
            </View>
          )
        }
        error={error}
        errorColor={colors.errorFrame}
        errorText={errorText}
        style={[styles.frame, leftIcon ? styles.afterIcon : null, frame?.style]}
      >
        <View style={style}>
          <Text numberOfLines={1} color={colors.hint}>
            {shown}
          </Text>
        </View>
      </FieldFrame>
      <CustomPickerModal
        visible={picker.modalVisible}
        onClose={closing(picker.handleClose)}
        items={choices}
        value={picker.modalTempValue}
        onSelect={picker.handleSelect}
        onDone={closing(picker.handleDone)}
        doneLabel={doneButtonLabel}
        modalTitle={title || placeholder || undefined}
        emptyLabel={placeholder || undefined}
        testID={`${testID}_modal`}
      />
    </>
  );
}

const styles = StyleSheet.create({
  frame: { marginVertical: 10, paddingRight: 0 },
  afterIcon: { paddingLeft: 12 },
});
