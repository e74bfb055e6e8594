/*
 * Shows the fields that suit the chosen type of invoice. `invoiceFields` gives the order of the
 * fields for that type, and `fieldProps` uses it to link each input to the one after it. Values
 * live in the parent's form; the tax office is picked elsewhere and arrives here as a name to
 * display.
 */
import { StyleSheet } from 'react-native';

import { FormTextInput } from '@/components/fields/form-text-input';
import type { Form } from '@/components/fields/use-form';
import { CitizenSwitch } from '@/components/person/citizen-switch';
import { IdentityInput } from '@/components/person/identity-input';
import { withoutBlanks } from '@/core/helpers/text';

import { changeCitizen } from '../logic/identity';
import { invoiceFields, type InvoiceForm } from '../logic/invoice-form';

import { ChoiceInput } from './choice-input';

interface InvoiceFieldsProps {
  form: Form<InvoiceForm>;
  taxOfficeName: string;
  onTaxOffice: () => void;
}

/**
 * `as const` keeps the type at the literal 'words'; as a plain string it would not fit the
 * `autoCapitalize` prop.
 */
const names = { autoCapitalize: 'words' } as const;

/** Fields of an invoice. Values of another type stay, and come back with it. */
export function InvoiceFields({ form, taxOfficeName, onTaxOffice }: InvoiceFieldsProps) {
  const { type, isCitizen } = form.values;
  const fields = invoiceFields[type];
  // The last field gets an undefined `next`, since nothing lies beyond the end of the list. A
  // field should be in the list of the present type: for one that is missing, `indexOf` gives -1
  // and `next` would be the first field.
  const fieldProps = (field: (typeof fields)[number]) => ({ form, field, next: fields[fields.indexOf(field) + 1] });
  // The two type checks overlap on purpose of layout: 'individual' shows just the person,
  // 'corporate' just the company and its tax number, and a type that is neither shows person and
  // company together, without the tax number.
  const isPerson = type !== 'corporate';
  return (
    <>
      {isPerson && (
        <>
          <FormTextInput
            {...fieldProps('firstName')}
            {...names}
            testID="add-invoice-name-input"
            placeholder="Adınız*"
          />
          <FormTextInput
            {...fieldProps('lastName')}
            {...names}
            testID="add-invoice-surname-input"
            placeholder="Soyadınız*"
          />
        </>
      )}
      {type !== 'individual' && (
        <>
          <FormTextInput
            {...fieldProps('companyName')}
            {...names}
            testID="add-invoice-company-title-input"
            placeholder="Firma Ünvanı*"
          />
          <ChoiceInput
            testID="add-invoice-tax-office-input"
            label="Vergi Dairesi"
            text={taxOfficeName}
            onPress={onTaxOffice}
          />
        </>
      )}
      {type === 'corporate' && (
        <FormTextInput
          {...fieldProps('taxNumber')}
          testID="add-invoice-tax-number-input"
          placeholder="Vergi Numarası*"
          clean={withoutBlanks}
          keyboardType="number-pad"
        />
      )}
      <FormTextInput
        {...fieldProps('email')}
        testID="add-invoice-email-input"
        placeholder="E-posta*"
        keyboardType="email-address"
        autoComplete="email"
      />
      {isPerson && (
        <>
          <IdentityInput
            {...fieldProps('documentNo')}
            testID="add-invoice-citizen-input"
            isCitizen={isCitizen}
            placeholder={isCitizen ? 'T.C. Kimlik No*' : 'Pasaport No*'}
            cleanPassport={(text) => text.slice(0, 11)}
            errorText={undefined}
          />
          <CitizenSwitch
            testID="add-invoice-citizen-switch"
            labelTestID="add-invoice-tc-text"
            isCitizen={isCitizen}
            onChange={(isNowCitizen) => form.change(changeCitizen(isNowCitizen))}
          />
        </>
      )}
      <FormTextInput
        {...fieldProps('address')}
        testID="add-invoice-address-input"
        placeholder="Fatura Adresi"
        autoCapitalize="sentences"
        multiline
        submitBehavior="newline"
        returnKeyType="default"
        numberOfLines={5}
        containerStyle={styles.address}
        inputStyle={styles.addressLines}
      />
    </>
  );
}

/**
 * The height includes the padding: 130 less twice 12 leaves 106, enough for the five lines of 20
 * that the address asks for. `textAlignVertical` makes the text start at the top on Android.
 */
const styles = StyleSheet.create({
  address: { height: 130, paddingVertical: 12 },
  addressLines: { lineHeight: 20, textAlignVertical: 'top' },
});
