import { View } from 'react-native';

import { colors } from '@/components/colors';
import { readDate } from '@/components/dates';
import { ToggleSwitch } from '@/components/fields/toggle-switch';
import type { Form } from '@/components/fields/use-form';
import { typeable } from '@/features/member-sign-in/logic/patterns';

import { genderOf, genders, writeBirthDate, type PersonalValues } from '../logic/personal-form';

import { DatePickerInputBorderless, FormTextInputBorderless, PickerInputBorderless2 } from './borderless';

export function PersonalForm({ form }: { form: Form<PersonalValues> }) {
  const { values, change } = form;
  const { isCitizen, birthDate, gender } = values;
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
      <FormTextInputBorderless
        // Another keyboard needs another field.
        key={String(isCitizen)}
        form={form}
        testID="account-personal-identity-input"
        placeholder="Ekleyin"
        {...(isCitizen
          ? {
              field: 'idCardNumber',
              title: 'T.C. Kimlik Numarası*',
              clean: typeable.citizenNo,
              keyboardType: 'number-pad',
            }
          : {
              field: 'passportNumber',
              title: 'Pasaport Numarası*',
              clean: typeable.passportNo,
              autoCapitalize: 'characters',
            })}
      />
      <ToggleSwitch
        testID="signinup-complete-citizen-switch"
        label="T.C. Vatandaşı Değilim"
        value={!isCitizen}
        onValueChange={(isForeigner) => change({ isCitizen: !isForeigner })}
        trackColor={{ false: colors.line, true: colors.chosen }}
        thumbColor={colors.white}
      />
      <View ref={form.place('birthDate')} collapsable={false}>
        <DatePickerInputBorderless
          testID="account-personal-birthdate-picker"
          title="Doğum Tarihi*"
          placeholder="Doğum Tarihi Ekleyin"
          pickedDate={readDate(birthDate)}
          onDateChange={(date) => change({ birthDate: writeBirthDate(date, birthDate) })}
          error={form.isWrong('birthDate')}
          errorText={form.errorOf('birthDate')}
        />
      </View>
      <View ref={form.place('gender')} collapsable={false}>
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
