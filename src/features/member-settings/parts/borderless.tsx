import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { CustomTextInput, type CustomTextInputProps } from '@/components/fields/custom-text-input';
import { FormTextInput, type FormTextInputProps } from '@/components/fields/form-text-input';
import { IdentityInput, type IdentityInputProps } from '@/components/person/identity-input';
import { DatePickerInput } from '@/components/pickers/date-picker-input';
import { PickerInput, type PickerInputProps } from '@/components/pickers/picker-input';

/** The settings' fields stand on a line in place of a frame, with their caption above what is in them. */

interface BorderlessProps extends Omit<CustomTextInputProps, 'containerStyle'> {
  /** Without the line: the last one of a card. */
  fullBorderless?: boolean;
}

export function CustomTextInputBorderless({ fullBorderless = false, inputStyle, ...rest }: BorderlessProps) {
  return (
    <CustomTextInput
      {...rest}
      {...typed}
      inputStyle={[typed.inputStyle, rest.multiline && styles.long, inputStyle]}
      containerStyle={[typed.containerStyle, fullBorderless && styles.last]}
    />
  );
}

export function FormTextInputBorderless<Values extends object>(props: FormTextInputProps<Values>) {
  return <FormTextInput {...props} {...typed} />;
}

export function IdentityInputBorderless<Values extends object>(props: IdentityInputProps<Values>) {
  return <IdentityInput {...props} {...typed} />;
}

export function DatePickerInputBorderless(props: ComponentProps<typeof DatePickerInput>) {
  return <DatePickerInput {...props} frameStyle={styles.field} />;
}

export function PickerInputBorderless2(props: Omit<PickerInputProps, 'frame' | 'AngleMargin'>) {
  return <PickerInput {...props} AngleMargin={0} frame={{ title: props.title, style: styles.field }} />;
}

const styles = StyleSheet.create({
  field: {
    height: 'auto',
    minHeight: 60,
    marginVertical: 0,
    paddingVertical: 8,
    paddingHorizontal: 0,
    borderWidth: 0,
    borderBottomWidth: 1,
    borderRadius: 0,
  },
  last: { borderBottomWidth: 0 },
  // The field itself reaches from line to line, to be touched anywhere.
  typed: { paddingVertical: 0 },
  title: { top: 8 },
  input: { minHeight: 60, paddingTop: 22, paddingBottom: 8 },
  // A longer text begins at its top, where a single line is centred.
  long: { paddingTop: 27 },
});

const typed = {
  containerStyle: [styles.field, styles.typed],
  titleStyle: styles.title,
  inputStyle: styles.input,
};
