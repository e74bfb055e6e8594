/*
 * Renders the personal part of the last sign-up form: names, identity number and birth date. It
 * keeps no state of its own; values and errors are read from the form object, and edits go back
 * through it. The citizen flag ties the identity input and the switch together.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { FormTextInput } from '@/components/fields/form-text-input';
import type { Form } from '@/components/fields/use-form';
import { CitizenSwitch } from '@/components/person/citizen-switch';
import { IdentityInput } from '@/components/person/identity-input';
import { DatePickerInput } from '@/components/pickers/date-picker-input';
import { typeable } from '@/core/helpers/patterns';

import type { SignInUpCompleteValues } from '../logic/sign-up-form';

/**
 * The consent and password parts take these props as well, so the three can work on one form
 * object.
 */
export interface SignUpFormProps {
  form: Form<SignInUpCompleteValues>;
}

/**
 * Switching between citizen and foreigner empties the number in the same change, because one kind
 * of number is not valid as the other. The date picker is wired by hand: closing it counts as
 * leaving the field. Its wrapper isn't collapsable, since Android may otherwise flatten a plain
 * view away and leave the ref without a native view.
 */
export function CompleteForm({ form }: SignUpFormProps) {
  const { isCitizen, birthDate } = form.values;
  // Undefined means no error to show; the picker needs this both as a flag and as text.
  const birthDateError = form.errorOf('birthDate');
  return (
    <View>
      <FormTextInput
        form={form}
        field="name"
        next="surname"
        clean={typeable.name}
        testID="signinup-complete-name-input"
        placeholder="Adınız*"
        autoCapitalize="words"
        autoComplete="given-name"
      />
      <FormTextInput
        form={form}
        field="surname"
        next="citizenNo"
        clean={typeable.name}
        testID="signinup-complete-surname-input"
        placeholder="Soyadınız*"
        autoCapitalize="words"
        autoComplete="family-name"
      />
      <View style={styles.divider} />
      <IdentityInput
        form={form}
        field="citizenNo"
        isCitizen={isCitizen}
        cleanPassport={typeable.passportNo}
        testID="signinup-complete-citizen-input"
        placeholder={isCitizen ? 'T.C. Kimlik No*' : 'Pasaport No*'}
      />
      <CitizenSwitch
        testID="signinup-complete-citizen-switch"
        isCitizen={isCitizen}
        onChange={(isNowCitizen) => form.change({ isCitizen: isNowCitizen, citizenNo: '' })}
      />
      <View ref={form.refOf('birthDate')} collapsable={false}>
        <DatePickerInput
          testID="signinup-complete-birthdate-picker"
          placeholder="Doğum Tarihi*"
          pickedDate={birthDate}
          onDateChange={(date) => form.change({ birthDate: date })}
          onClose={() => form.leave('birthDate')}
          error={birthDateError !== undefined}
          errorText={birthDateError}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ divider: { height: 1, marginVertical: 8, backgroundColor: colors.separator } });
