/*
 * Draws the fields for personal data on top of a form object that the caller owns. The text fields
 * are tied to it by field name, while the citizen switch and the two pickers write through change.
 * isCitizen decides whether the identity field edits idCardNumber or passportNumber. Nothing is
 * sent from here.
 */
import { View } from 'react-native';

import type { Form } from '@/components/fields/use-form';
import { CitizenSwitch } from '@/components/person/citizen-switch';
import { readBirthDate } from '@/core/helpers/birth-dates';
import { typeable } from '@/core/helpers/patterns';

import { genderOf, genders, writeBirthDate, type PersonalValues } from '../logic/personal-form';

import {
  DatePickerInputBorderless,
  FormTextInputBorderless,
  IdentityInputBorderless,
  PickerInputBorderless2,
} from './borderless';

/**
 * next names the field that follows, and for the phone it has to change with isCitizen, or it
 * would name an identity field that isn't on screen. The phone's clean keeps digits and plus
 * signs: '+90 (555) 12' becomes '+9055512'.
 */
export function PersonalForm({ form }: { form: Form<PersonalValues> }) {
  const { values, change } = form;
  // birthDate is kept in the form's own notation. readBirthDate turns it into a date for the
  // picker, and writeBirthDate gets the previous value along with the new date.
  const { isCitizen, birthDate, gender } = values;
  // The date and gender pickers aren't given the form, so their errors are passed by hand and a
  // View around each carries the ref. collapsable={false} matters on Android, which may otherwise
  // drop a View that does nothing but layout and leave the ref without a native view.
  return (
    <View>
      <FormTextInputBorderless
        form={form}
        field="name"
        next="surname"
        testID="account-personal-name-input"
        title="Ad*"
        placeholder="Adınızı Ekleyin"
        autoCapitalize="words"
        autoComplete="given-name"
      />
      <FormTextInputBorderless
        form={form}
        field="surname"
        next="phone"
        testID="account-personal-surname-input"
        title="Soyad*"
        placeholder="Soyadınızı Ekleyin"
        autoCapitalize="words"
        autoComplete="family-name"
      />
      <FormTextInputBorderless
        form={form}
        field="phone"
        next={isCitizen ? 'idCardNumber' : 'passportNumber'}
        clean={(text) => text.replace(/[^\d+]/g, '')}
        testID="account-personal-phone-input"
        title="Telefon Numarası*"
        placeholder="Telefon Numaranızı Ekleyin"
        keyboardType="phone-pad"
        autoComplete="tel"
      />
      <IdentityInputBorderless
        form={form}
        field={isCitizen ? 'idCardNumber' : 'passportNumber'}
        isCitizen={isCitizen}
        cleanPassport={typeable.passportNo}
        testID="account-personal-identity-input"
        title={isCitizen ? 'T.C. Kimlik Numarası*' : 'Pasaport Numarası*'}
        placeholder="Ekleyin"
      />
      <CitizenSwitch
        testID="signinup-complete-citizen-switch"
        isCitizen={isCitizen}
        onChange={(isNowCitizen) => change({ isCitizen: isNowCitizen })}
      />
      <View ref={form.refOf('birthDate')} collapsable={false}>
        <DatePickerInputBorderless
          testID="account-personal-birthdate-picker"
          title="Doğum Tarihi*"
          placeholder="Doğum Tarihi Ekleyin"
          pickedDate={readBirthDate(birthDate)}
          onDateChange={(date) => change({ birthDate: writeBirthDate(date, birthDate) })}
          error={form.isWrong('birthDate')}
          errorText={form.errorOf('birthDate')}
        />
      </View>
      <View ref={form.refOf('gender')} collapsable={false}>
        <PickerInputBorderless2
          testID="account-personal-gender-picker"
          title="Cinsiyet*"
          placeholder="Cinsiyet Ekleyin"
          items={genders}
          selectedItem={genderOf(gender)}
          onItemChange={({ value }) => change({ gender: String(value) })}
          isNullable={false}
          error={form.isWrong('gender')}
          errorText={form.errorOf('gender')}
        />
      </View>
    </View>
  );
}
