/*
 * Shows a date in a form field and opens a dialog with a wheel to change it. While the dialog is
 * open, turns of the wheel go into `workingDate` only; the caller hears of a date once, when
 * `close` reads the wheel. Opening by a press runs `open`, which picks the starting date and
 * renews the upper bound, whereas a change of `visible` just shows or hides the dialog and calls
 * nothing back.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { colors } from '@/components/colors';
import { formatDate } from '@/components/dates';
import { ModalWindow } from '@/components/dialogs/modal-window';
import { FieldFrame } from '@/components/fields/field-frame';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';

import { clampDate } from './date-bounds';
import { DateWheel, type DateWheelHandle } from './date-wheel';

interface DatePickerInputProps {
  pickedDate?: Date | null;
  /**
   * Called whenever the button or the back key closes the dialog, even if the date is the same as
   * before.
   */
  onDateChange: (date: Date) => void;
  /** Text while there is no date, and the dialog's heading. */
  placeholder?: string;
  /** Small caption above the date, for a field that starts with one. */
  title?: string;
  error?: boolean;
  errorText?: string;
  minimumDate?: Date;
  /** Now, unless given. */
  maximumDate?: Date;
  /**
   * Where the wheel starts while there is no `pickedDate`; the field itself goes on showing the
   * placeholder.
   */
  defaultDate?: Date;
  textStyle?: StyleProp<TextStyle>;
  frameStyle?: StyleProp<ViewStyle>;
  testID?: string;
  /** Opens and closes the dialog from outside each time it changes. */
  visible?: boolean;
  onOpen?: () => void;
  onClose?: () => void;
}

/** Closing the dialog always reports the date in the middle of the wheel; there is no way to cancel. */
export function DatePickerInput({
  pickedDate,
  onDateChange,
  placeholder,
  title,
  error,
  errorText,
  minimumDate,
  maximumDate,
  defaultDate,
  textStyle,
  frameStyle,
  testID,
  visible,
  onOpen,
  onClose,
}: DatePickerInputProps) {
  const wheel = useRef<DateWheelHandle>(null);
  // A field mounted with `visible` set is open from its first render.
  const [isOpen, setIsOpen] = useState(visible ?? false);
  const [workingDate, setWorkingDate] = useState(() => new Date());
  // Stands for "now" as the upper bound. Being state, it holds still while the dialog is open, and
  // `open` renews it for a field that has been mounted for long.
  const [latestDate, setLatestDate] = useState(workingDate);

  const [wasVisible, setWasVisible] = useState(visible);
  // Setting state during rendering makes React start over before anything is drawn, so no outdated
  // frame appears. `wasVisible` has to be set too, or this would repeat without end. A `visible`
  // that becomes undefined leaves the dialog as it is.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible !== undefined) setIsOpen(visible);
  }

  // Opened from outside, the dialog begins with a date that knows no bounds.
  const wheelDate = clampDate(workingDate, minimumDate, maximumDate ?? latestDate);

  function open() {
    const now = new Date();
    setLatestDate(now);
    // Uses `now` directly, because `latestDate` still holds its old value until the next render.
    // Without a maximum, a picked date in 2030 opened on 5 January 2027 starts the wheel at 5
    // January 2027.
    setWorkingDate(clampDate(pickedDate ?? defaultDate ?? now, minimumDate, maximumDate ?? now));
    setIsOpen(true);
    onOpen?.();
  }

  function close() {
    setIsOpen(false);
    // The wheel is still mounted here, since `setIsOpen` takes effect only with the next render.
    // Reading it catches a row that is in the middle but hasn't been reported through `onChange`
    // yet; `wheelDate` steps in if the wheel gives nothing.
    onDateChange(wheel.current?.read() ?? wheelDate);
    onClose?.();
  }

  const id = testID ?? 'date-picker';
  const name = title || placeholder || 'Tarih';
  const shown = pickedDate ? formatDate(pickedDate) : placeholder;
  // The dialog is mounted only while open, so the wheel starts anew from `wheelDate` each time.
  // The veil is a plain `View`, so a tap beside the card does nothing; the button and the window's
  // close request both run `close`.
  return (
    <>
      <FieldFrame
        testID={id}
        accessibilityLabel={name}
        accessibilityRole="combobox"
        aria-expanded={isOpen}
        aria-valuetext={shown}
        onPress={open}
        title={title}
        end={<Drawing name="chevron-down" width={14} color={colors.hint} />}
        error={error}
        errorText={errorText}
        errorStyle={styles.error}
        style={[styles.frame, frameStyle]}
      >
        <Text numberOfLines={1} color={pickedDate ? colors.ink : colors.hint} style={textStyle}>
          {shown}
        </Text>
      </FieldFrame>
      {isOpen && (
        <ModalWindow label={name} animationType="fade" onRequestClose={close} testID={`${id}-dialog`}>
          <View style={styles.veil}>
            <View style={styles.card}>
              {!!placeholder && (
                <Text role="heading" fontSize={16} style={styles.heading}>
                  {placeholder}
                </Text>
              )}
              <DateWheel
                ref={wheel}
                date={wheelDate}
                onChange={setWorkingDate}
                minimumDate={minimumDate}
                maximumDate={maximumDate ?? latestDate}
                testID={`${id}-wheel`}
              />
              <Touchable
                testID={`${id}-confirm-button`}
                accessibilityLabel="Seç"
                onPress={close}
                style={styles.confirm}
              >
                <Text fontSize={16} color={pickerColors.confirm}>
                  Seç
                </Text>
              </Touchable>
            </View>
          </View>
        </ModalWindow>
      )}
    </>
  );
}

/**
 * Has to stand above `hairline` and `styles`, which read it while the module loads.
 */
const pickerColors = { confirm: '#007AFF', line: '#E5E5EA', backdrop: 'rgba(0, 0, 0, 0.5)' };

const hairline = { borderColor: pickerColors.line };

/**
 * `overflow` on the card cuts its contents off at the rounded corners.
 */
const styles = StyleSheet.create({
  frame: { paddingHorizontal: 20 },
  error: { marginTop: 4, marginLeft: 4, marginBottom: 0 },
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: pickerColors.backdrop },
  card: { minWidth: 300, borderRadius: 12, backgroundColor: colors.white, overflow: 'hidden' },
  heading: { ...hairline, padding: 16, borderBottomWidth: StyleSheet.hairlineWidth, textAlign: 'center' },
  confirm: { ...hairline, alignItems: 'center', padding: 16, borderTopWidth: StyleSheet.hairlineWidth },
});
