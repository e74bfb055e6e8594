/*
 * Lays out the form for the first guest, from gender to birth date. All values live in the `form`
 * object of the parent: each field reads from it and writes its own part back through `change`.
 * Whether the guest is a citizen decides which identity field is shown and filled.
 */
import { View } from 'react-native';

import { CustomPhoneInput2 } from '@/components/fields/custom-phone-input';
import { FormTextInput } from '@/components/fields/form-text-input';
import type { Form } from '@/components/fields/use-form';
import { CitizenSwitch } from '@/components/person/citizen-switch';
import { GenderChoice } from '@/components/person/gender-choice';
import { IdentityInput } from '@/components/person/identity-input';
import { DatePickerInput } from '@/components/pickers/date-picker-input';
import { getChildBirthDate } from '@/core/helpers/birth-dates';

import type { ContactForm } from '../logic/contact-form';

interface ContactFieldsProps {
  form: Form<ContactForm>;
  /**
   * Left to the parent instead of being written with `change` here, so whatever else depends on
   * the switch can be handled there.
   */
  onCitizenChange: (isCitizen: boolean) => void;
}

/** Fields for the first guest and how to reach them. Errors are shown in a message; here only the field turns red. */
export function ContactFields({ form, onCitizenChange }: ContactFieldsProps) {
  // `change` takes just the values that differ, such as `{ gender }`. The inputs built on
  // `FormTextInput` get the whole form, while the gender choice and the phone input are wired by
  // hand with `refOf`, `typing` and `isWrong`. The phone input fills two values: the number goes
  // to `phone` and the country prefix to `callingCode`.
  const { values, change, refOf, typing, isWrong } = form;
  // Picks `citizenNo` or `passportNo` in two places that must agree: the `next` of the surname and
  // the `field` of the identity input. If they differed, the surname would point to a field that
  // is not on the screen. A passport number is cut to 45 characters.
  const { isCitizen } = values;
  return (
    <View>
      <GenderChoice
        ref={refOf('gender')}
        testID="customers-info"
        selected={values.gender}
        onSelected={(gender) => change({ gender })}
        error={isWrong('gender')}
      />
      <FormTextInput
        form={form}
        field="name"
        next="surname"
        testID="customers-info-name"
        placeholder="Adınız*"
        errorText={undefined}
        autoCapitalize="words"
        autoComplete="given-name"
      />
      <FormTextInput
        form={form}
        field="surname"
        next={isCitizen ? 'citizenNo' : 'passportNo'}
        testID="customers-info-surname"
        placeholder="Soyadınız*"
        errorText={undefined}
        autoCapitalize="words"
        autoComplete="family-name"
      />
      <IdentityInput
        form={form}
        field={isCitizen ? 'citizenNo' : 'passportNo'}
        next="phone"
        isCitizen={isCitizen}
        placeholder={isCitizen ? 'TC Kimlik No*' : 'Pasaport No*'}
        cleanPassport={(text) => text.slice(0, 45)}
        testID="customers-info-identity-input"
        errorText={undefined}
      />
      <CitizenSwitch
        testID="customers-info-citizen-switch"
        labelTestID="customers-info-tc-text"
        isCitizen={isCitizen}
        onChange={onCitizenChange}
      />
      <CustomPhoneInput2
        {...typing('phone', 'email')}
        testID="customers-info-phone-input"
        value={values.phone}
        onChangeFormattedText={(phone) => change({ phone })}
        setSelectedCountryPrefix={(callingCode) => change({ callingCode })}
        selectedCountryPrefix={values.callingCode}
        error={isWrong('phone')}
      />
      <FormTextInput
        form={form}
        field="email"
        clean={(text) => text.trimStart()}
        testID="customers-info-email-input"
        placeholder="E-posta*"
        errorText={undefined}
        keyboardType="email-address"
        autoComplete="email"
      />
      <DatePickerInput
        testID="customers-info-birthdate-picker"
        placeholder="Doğum Tarihi*"
        title="Doğum Tarihi"
        pickedDate={values.birthDate}
        onDateChange={(birthDate) => change({ birthDate })}
        minimumDate={getChildBirthDate(120)}
        maximumDate={getChildBirthDate(18)}
      />
    </View>
  );
}
