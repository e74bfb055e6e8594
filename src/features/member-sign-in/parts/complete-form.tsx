import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { FormTextInput } from '@/components/fields/form-text-input';
import { ToggleSwitch } from '@/components/fields/toggle-switch';
import type { Form } from '@/components/fields/use-form';
import { DatePickerInput } from '@/components/pickers/date-picker-input';

import { typeable } from '../logic/patterns';
import type { SignInUpCompleteValues } from '../logic/sign-up-form';

export interface SignUpFormProps {
  form: Form<SignInUpCompleteValues>;
}

/** Who the member is. */
export function CompleteForm({ form }: SignUpFormProps) {
  const { isCitizen, birthDate } = form.values;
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
      <FormTextInput
        // Another keyboard needs another field.
        key={String(isCitizen)}
        form={form}
        field="citizenNo"
        testID="signinup-complete-citizen-input"
        {...(isCitizen
          ? { placeholder: 'T.C. Kimlik No*', clean: typeable.citizenNo, keyboardType: 'number-pad' }
          : { placeholder: 'Pasaport No*', clean: typeable.passportNo, autoCapitalize: 'characters' })}
      />
      <ToggleSwitch
        testID="signinup-complete-citizen-switch"
        label="T.C. Vatandaşı Değilim"
        value={!isCitizen}
        onValueChange={(isForeigner) => form.change({ isCitizen: !isForeigner, citizenNo: '' })}
        trackColor={{ false: colors.line, true: colors.chosen }}
        thumbColor={colors.white}
      />
      <View ref={form.place('birthDate')} collapsable={false}>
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
