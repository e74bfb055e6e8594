/*
 * Draws the fields of a single passenger on top of a form object owned by the caller: values are
 * read from it, and edits go back as partial changes. The passenger type decides which fields
 * appear and which birth dates are allowed, while citizenship decides how the identity field
 * behaves. Each text field names the one that follows it, and that chain has to match the fields
 * really drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ModalSelectionHeader } from '@/components/bars/modal-selection-header';
import { CustomPhoneInput2 } from '@/components/fields/custom-phone-input';
import { FormTextInput } from '@/components/fields/form-text-input';
import type { Form } from '@/components/fields/use-form';
import { CitizenSwitch } from '@/components/person/citizen-switch';
import { GenderChoice } from '@/components/person/gender-choice';
import { IdentityInput } from '@/components/person/identity-input';
import { DatePickerInput } from '@/components/pickers/date-picker-input';
import { PassengerType } from '@/core/helpers/flight-enums';
import { typeable } from '@/core/helpers/patterns';

import { birthBounds, type PassengerFormData } from '../../logic/payment/passenger-form';

interface PassengerFormProps {
  form: Form<PassengerFormData>;
  /** "2. Yetişkin" */
  title: string;
  /**
   * Prefix for the fields' own ids: "p1" gives "p1-firstName", "p1-birthDate" and so on.
   */
  testID: string;
}

/** Form of a passenger. Only adults are asked for phone and e-mail address. */
export function PassengerForm({ form, title, testID }: PassengerFormProps) {
  // For the two names, `isWrong` is combined with a check for blank text, so a name of spaces
  // alone keeps its error mark.
  const { values, change, isWrong, typing } = form;
  // The country code is kept without its plus sign: "+90" from the picker is stored as "90", and
  // the sign is put back when the value is handed to the phone field.
  const { passengerType, isNonCitizen, countryCode } = values;
  // Worked out once, on mounting. A different `passengerType` in a form that stays mounted would
  // not move the limits.
  const [bounds] = useState(() => birthBounds(passengerType));
  // Every type other than adult takes the short path: no phone or e-mail field, and the last name
  // leads straight to the identity number.
  const isAdult = passengerType === PassengerType.Adult;
  /** The error mark of a name disappears as soon as one is typed; the others stay until the next press. */
  const name = (field: 'firstName' | 'lastName') => ({
    form,
    field,
    testID: `${testID}-${field}`,
    error: isWrong(field) && !values[field].trim(),
    errorText: undefined,
    autoCapitalize: 'words' as const,
  });

  // Switching back to citizen empties `idNumber`, because a passport number must not be left in a
  // field that now asks for a national identity number. The placeholder changes with the same
  // flag. The latest allowed birth date is also the default date given to the picker.
  return (
    <View testID={testID}>
      <ModalSelectionHeader title={title} style={styles.title} />
      <GenderChoice testID={`${testID}-gender`} selected={values.gender} onSelected={(gender) => change({ gender })} />
      <FormTextInput {...name('firstName')} next="lastName" placeholder="Adınız*" autoComplete="given-name" />
      <FormTextInput
        {...name('lastName')}
        next={isAdult ? 'phoneNumber' : 'idNumber'}
        placeholder="Soyadınız*"
        autoComplete="family-name"
      />
      {isAdult && (
        <>
          <CustomPhoneInput2
            {...typing('phoneNumber', 'email')}
            testID={`${testID}-phoneNumber`}
            value={values.phoneNumber}
            onChangeFormattedText={(phoneNumber) => change({ phoneNumber })}
            setSelectedCountryPrefix={(root) => change({ countryCode: root.replace('+', '') })}
            selectedCountryPrefix={`+${countryCode}`}
            error={isWrong('phoneNumber')}
          />
          <FormTextInput
            form={form}
            field="email"
            next="idNumber"
            testID={`${testID}-email`}
            placeholder="E-Posta*"
            errorText={undefined}
            keyboardType="email-address"
            autoComplete="email"
          />
        </>
      )}
      <DatePickerInput
        testID={`${testID}-birthDate`}
        placeholder="Doğum Tarihiniz*"
        pickedDate={values.birthDate}
        onDateChange={(birthDate) => change({ birthDate })}
        minimumDate={bounds.earliest}
        maximumDate={bounds.latest}
        defaultDate={bounds.latest}
        error={isWrong('birthDate')}
      />
      <IdentityInput
        form={form}
        field="idNumber"
        isCitizen={!isNonCitizen}
        cleanCitizen={typeable.eitherNo}
        testID={`${testID}-idNumber`}
        placeholder={isNonCitizen ? 'Pasaport Numarası*' : 'T.C Kimlik Numaranız*'}
        errorText={undefined}
      />
      <CitizenSwitch
        testID={`${testID}-isNonCitizen`}
        label="T.C Vatandaşı Değil"
        isCitizen={!isNonCitizen}
        // The number stays when citizenship is switched off: it may be the passport's already.
        onChange={(isCitizen) => change(isCitizen ? { isNonCitizen: false, idNumber: '' } : { isNonCitizen: true })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: 0 } });
