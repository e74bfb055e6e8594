/*
 * Collects the remaining details of a sign-up and sends them. `SignInUpCompleteScreen` supplies
 * the sign-up and the header, and `SignUpForm` owns the values, the checks and the request.
 * Pressing the button runs `form.check`, which is given `submit`; that registers a new member or
 * updates an existing one, and `end` then finishes the sign-in. Changed values are handed back
 * when the form goes away, so that they can be filled in again.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { RestingFields } from '@/components/fields/resting-fields';
import { useForm } from '@/components/fields/use-form';
import { useShowField } from '@/components/form-scroll';
import { useLegalPage } from '@/components/legal/use-legal-page';
import { MainButton } from '@/components/main-button';
import { useBackKey } from '@/core/navigation/use-back-key';
import type { RegisterProcess, SignUpData } from '@/core/records/member';
import { usePressRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { showErrorAlertList } from '@/core/store/alert';

import { AccountService } from '../actions/account-service';
import { useRegistration } from '../actions/use-registration';
import { useSignInEnd } from '../actions/use-sign-in-end';
import { useSignUp } from '../actions/use-sign-up';
import { useStoredData } from '../actions/use-stored-data';
import { emptyForm, findLastErrors, getSignInUpValidationSchema, readStoredData } from '../logic/sign-up-form';
import { CompleteForm } from '../parts/complete-form';
import { ConsentForm } from '../parts/consent-form';
import { PasswordForm } from '../parts/password-form';
import { SignUpHeader } from '../parts/sign-up-header';
import { SignUpPage } from '../parts/sign-up-page';

export function SignInUpCompleteScreen() {
  const { signUp, notify } = useSignUp('SignInUpComplete');
  // Signing in resets the sign-up a moment before the screen closes.
  const [own] = useState(signUp);
  return (
    <SignUpPage
      header={
        <SignUpHeader title="Üyelik Bilgilerini Tamamla" step={own.step} onClose={() => notify({ type: 'closed' })} />
      }
    >
      <SignUpForm signUp={own} onLeave={(form) => notify({ type: 'formLeft', form })} />
    </SignUpPage>
  );
}

interface SignUpFormProps {
  signUp: RegisterProcess;
  /** Called with the values of a form that isn't as it began, without the passwords. */
  onLeave: (data: SignUpData) => void;
}

/**
 * A separate component, so the form starts from the fixed copy of the sign-up and its unmount can
 * be told apart from the screen's own work.
 */
function SignUpForm({ signUp, onLeave }: SignUpFormProps) {
  const { processType } = signUp;
  // Decides two things together: whether the password fields are shown and whether `submit`
  // registers or updates.
  const isNew = processType === 'register';
  const end = useSignInEnd();
  const showField = useShowField();
  // Later spreads win: blanks first, then what an earlier visit left in the sign-up. A sign-up
  // without a saved form leaves the blanks as they are.
  const form = useForm({ ...emptyForm, ...signUp.form }, getSignInUpValidationSchema(processType));
  const register = useRegistration();
  const { openPage, pageWindow } = useLegalPage();
  const { isBusy, send } = usePressRequest();
  useStoredData(signUp, (stored) => form.change(readStoredData(stored)));
  // As an effect event it reads the values of the latest render. A plain function captured by the
  // effect below would see the form as it was at the first render.
  const leave = useEffectEvent(() => {
    // Pulls both passwords out, so `data` holds just the other fields.
    const { password, rePassword, ...data } = form.values;
    if (form.hasChanged) onLeave(data);
  });
  // The effect only returns its cleanup, so `leave` runs when the form unmounts and not when it
  // appears.
  useEffect(() => () => leave(), []);
  // Blocks the back key while the sign-up is being sent.
  useBackKey(() => isBusy);

  // Makes a last check of its own before sending; if it finds errors, they are shown together in
  // one alert and no request goes out.
  function submit() {
    const { values } = form;
    const errors = findLastErrors(values, processType);
    if (errors.length) return void store.dispatch(showErrorAlertList(errors));
    // Both calls answer with the user and the favourites, so the same second step can hand them to
    // `end`.
    send(
      () => (isNew ? register(values, signUp) : AccountService.updateOnMemberComplete(values, signUp)),
      ({ user, userFavs }) => send(() => end(signUp, user, userFavs)),
    );
  }

  return (
    <>
      <RestingFields isSending={isBusy} style={styles.fields}>
        <CompleteForm form={form} />
        {isNew && <PasswordForm form={form} />}
        <ConsentForm form={form} openPage={openPage} />
      </RestingFields>
      <MainButton
        testID="signinup-complete-register-button"
        label="Üye Ol"
        loading={isBusy}
        onPress={() => form.check(submit, showField)}
      />
      {pageWindow}
    </>
  );
}

const styles = StyleSheet.create({ fields: { gap: 12 } });
