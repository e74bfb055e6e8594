/*
 * Draws a customer form from a list of rows, so that a form is described as data and not as
 * markup. Each row's kind picks a picker, a phone input or a text input, and all of them read from
 * and write to the same form object. The order of the rows also sets the way from one field to the
 * next. Rows need distinct field names, since these serve as keys.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomPhoneInputNew } from '@/components/fields/custom-phone-input';
import type { CustomTextInputProps } from '@/components/fields/custom-text-input';
import { FormTextInput } from '@/components/fields/form-text-input';
import type { Form } from '@/components/fields/use-form';
import { PickerInput } from '@/components/pickers/picker-input';
import { Text } from '@/components/text';

import type { ChoiceRow, FormRow, PhoneRow, TextRow } from '../logic/form-rows';

interface FormFieldsProps<Values extends object> {
  form: Form<Values>;
  rows: FormRow<Values>[];
  /** Prefix of every field's test identifier. */
  testID: string;
}

/** The fields of a customer form, one below the other. */
export function FormFields<Values extends object>({ form, rows, testID }: FormFieldsProps<Values>) {
  return rows.map((row, index) => {
    const following = rows[index + 1];
    // A choice opens a list and can't be typed in, so the field before it gets no next one;
    // neither does the last. Capitals become a dash and a small letter: with the prefix "office",
    // "agenciesName" gives "office-agencies-name".
    const fieldProps = {
      form,
      next: following?.kind === 'choice' ? undefined : following?.field,
      testID: `${testID}-${row.field.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}`,
    };
    return (
      <Fragment key={row.field}>
        {row.label && (
          <Text look="label" style={styles.label}>
            {row.label}
          </Text>
        )}
        {row.kind === 'choice' ? (
          <Choice {...fieldProps} row={row} />
        ) : row.kind === 'phone' ? (
          <Phone {...fieldProps} row={row} />
        ) : (
          <Line {...fieldProps} row={row} />
        )}
      </Fragment>
    );
  });
}

interface FieldProps<Values extends object, Row> {
  form: Form<Values>;
  row: Row;
  next?: keyof Values;
  testID: string;
}

/**
 * next is left out on purpose, as a list has no return key to move on with.
 */
function Choice<Values extends object>({ form, row, testID }: FieldProps<Values, ChoiceRow<Values>>) {
  // The form holds only the key, so the item is looked up on each render; an unknown or empty key
  // selects none. An emptied choice is stored as an empty text. Closing the list counts as leaving
  // the field only if the row asks for it.
  const { field, items, title, placeholder, showsErrorOnceClosed } = row;
  const { values, change, leave, refOf, isWrong, errorOf } = form;
  // The picker is given no ref, so this View carries it; collapsable={false} keeps the View in
  // Android's native tree.
  return (
    <View ref={refOf(field)} collapsable={false}>
      <PickerInput
        testID={testID}
        title={title}
        placeholder={placeholder}
        items={items}
        selectedItem={items.find(({ value }) => value === values[field])}
        onItemChange={({ value }) => change({ [field]: String(value ?? '') } as Partial<Values>)}
        onClose={showsErrorOnceClosed ? () => leave(field) : undefined}
        AngleMargin={20}
        error={isWrong(field)}
        errorText={errorOf(field)}
      />
    </View>
  );
}

/**
 * One input changes two fields, the number under field and the country under callingCode. The
 * casts are needed because TypeScript widens an object with a computed key and loses which field
 * it is.
 */
function Phone<Values extends object>({ form, row, next, testID }: FieldProps<Values, PhoneRow<Values>>) {
  const { field, callingCode, placeholder } = row;
  const { values, change, typing, isWrong, errorOf } = form;
  return (
    <CustomPhoneInputNew
      {...typing(field, next)}
      testID={testID}
      placeholder={placeholder}
      value={String(values[field])}
      onChangeFormattedText={(phone) => change({ [field]: phone } as Partial<Values>)}
      selectedCountryPrefix={String(values[callingCode])}
      setSelectedCountryPrefix={(code) => change({ [callingCode]: code } as Partial<Values>)}
      error={isWrong(field)}
      errorText={errorOf(field)}
    />
  );
}

/** Keyboard of each kind of field. */
const keyboards: Record<TextRow<unknown>['kind'], Partial<CustomTextInputProps>> = {
  text: { autoCapitalize: 'words' },
  name: { autoCapitalize: 'words', autoComplete: 'name' },
  firstName: { autoCapitalize: 'words', autoComplete: 'given-name' },
  lastName: { autoCapitalize: 'words', autoComplete: 'family-name' },
  email: { keyboardType: 'email-address', autoComplete: 'email' },
  number: { keyboardType: 'numeric' },
  address: { autoCapitalize: 'words', autoComplete: 'street-address' },
  note: { autoCapitalize: 'sentences', multiline: true, submitBehavior: 'newline', returnKeyType: 'default' },
};

function Line<Values extends object>({ form, row, next, testID }: FieldProps<Values, TextRow<Values>>) {
  // The default height matters only for a note; other kinds ignore height.
  const { kind, field, label, placeholder, height = 100 } = row;
  const isNote = kind === 'note';
  // The hint joins the label and the current error, as in "Sayı. " followed by the message, and is
  // the label alone when there is no error. Styles for notes become false for other kinds, which
  // React Native skips.
  return (
    <FormTextInput
      form={form}
      field={field}
      next={next}
      testID={testID}
      placeholder={placeholder}
      {...keyboards[kind]}
      {...(label && { accessibilityHint: [label, form.errorOf(field)].filter(Boolean).join('. ') })}
      containerStyle={isNote && [styles.note, { height }]}
      inputStyle={isNote && styles.noteText}
    />
  );
}

const styles = StyleSheet.create({
  label: { marginTop: 8 },
  note: { paddingVertical: 12 },
  noteText: { lineHeight: 20, textAlignVertical: 'top' },
});
