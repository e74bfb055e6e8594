/*
 * Shows the form for a member's personal data and hands accepted edits to the parent, which does
 * the saving and gives back isSaving and refusal. A press of the button passes save to the form's
 * check; save then tests the identity and the phone, in that order.
 */
import { useState } from 'react';

import { RestingFields } from '@/components/fields/resting-fields';
import { useForm } from '@/components/fields/use-form';
import { useShowField } from '@/components/form-scroll';
import { isFullNumber, readPhone } from '@/core/helpers/phone';
import { showDialog } from '@/platform/dialog';

import type { MemberData } from '../logic/member-data';
import { findIdentityError, findPersonalErrors, readPersonalForm, startPersonalForm } from '../logic/personal-form';
import { FormSection } from '../parts/form-section';
import { PersonalForm } from '../parts/personal-form';
import { SaveButton } from '../parts/save-button';

export interface SheetProps {
  loaded: MemberData;
  isSaving: boolean;
  /** Reason why the server refused the last edits. */
  refusal: string;
  onSave: (edits: Partial<MemberData>) => void;
}

/** Form for the personal data. Begins with the loaded data each time it opens. */
export function PersonalSheet({ loaded, isSaving, refusal, onSave }: SheetProps) {
  const form = useForm(startPersonalForm(loaded), findPersonalErrors, { errorsShow: 'early' });
  const showField = useShowField();
  const [identityError, setIdentityError] = useState('');

  function save() {
    const error = findIdentityError(form.values);
    // Set even when there is no error: otherwise the message of an earlier press would stay, and
    // it would hide a refusal, since identityError comes first in the button's message.
    setIdentityError(error);
    if (error) return;
    // Judges the number as readPhone puts it together, not as typed. The dialog ends the save, so
    // onSave isn't called.
    if (!isFullNumber(readPhone(form.values.phone).whole)) {
      return showDialog('Hata', 'Geçerli bir telefon numarası girin.');
    }
    onSave(readPersonalForm(form.values, loaded));
  }

  return (
    <>
      <RestingFields isSending={isSaving}>
        <FormSection title="Kişisel Bilgilerim">
          <PersonalForm form={form} />
        </FormSection>
      </RestingFields>
      <SaveButton
        testID="account-personal-save-button"
        message={identityError || refusal}
        loading={isSaving}
        onPress={() => form.check(save, showField)}
      />
    </>
  );
}
