/*
 * Asks for the password that belongs to the address of the running sign-up and logs in with it.
 * `signIn` checks the length, sends the login and then takes one of two ways: a plain login goes
 * back to the sign-up flow through `notify`, and any other process is finished with `end`. The
 * forgotten password link carries the same address along.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';

import { CustomTextInput } from '@/components/fields/custom-text-input';
import { PillButton } from '@/components/pill-button';
import type { AccountStackRoutes } from '@/core/navigation/routes';
import { usePressRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { showErrorAlert } from '@/core/store/alert';

import { AccountService } from '../actions/account-service';
import { useForgottenTarget } from '../actions/use-forgotten-target';
import { useSignInEnd } from '../actions/use-sign-in-end';
import { useSignUp } from '../actions/use-sign-up';
import { AddressField } from '../parts/address-field';
import { QuietLink } from '../parts/quiet-link';
import { SignUpHeader } from '../parts/sign-up-header';
import { SignUpPage } from '../parts/sign-up-page';
import { usePasswordMask } from '../parts/use-password-mask';

export function SignInPasswordScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<AccountStackRoutes>>();
  const { signUp, notify } = useSignUp('SignInPassword');
  const end = useSignInEnd();
  const { isBusy, send } = usePressRequest();
  // Lives only in this component and is emptied once the login has succeeded.
  const [password, setPassword] = useState('');
  // Signing in resets the sign-up a moment before the screen closes.
  const [{ email }] = useState(signUp);
  const mask = usePasswordMask('signin-password-toggle');
  useForgottenTarget();

  // Called by both the keyboard's go key and the button.
  function signIn() {
    // Lengths from 6 to 30 are let through, both ends included; with 5 or 31 characters the alert
    // appears and nothing is sent.
    if (password.length < 6 || password.length > 30) {
      return void store.dispatch(showErrorAlert('Lütfen geçerli bir şifre giriniz.'));
    }
    send(
      () => AccountService.login(email, password),
      ({ user, userFavs }) => {
        setPassword('');
        // A plain login reports the user's fields as part of the event. Otherwise `end` needs the
        // user and the favourites from this answer, so it can only be sent from here, after the
        // login.
        if (signUp.processType === 'login') notify({ type: 'passwordAccepted', ...user });
        else send(() => end(signUp, user, userFavs));
      },
    );
  }

  // The address field uses the copy taken at mount, so it keeps its text when the sign-up is
  // reset.
  return (
    <SignUpPage
      header={<SignUpHeader title="Şifrenizi Giriniz" step={signUp.step} onClose={() => notify({ type: 'closed' })} />}
    >
      <AddressField isKnown testID="signin-email-input" value={email} autoComplete="username" />
      <CustomTextInput
        {...mask}
        testID="signin-password-input"
        placeholder="Şifre*"
        value={password}
        onChangeText={setPassword}
        editable={!isBusy}
        autoComplete="current-password"
        textContentType="password"
        returnKeyType="go"
        onSubmitEditing={signIn}
      />
      <PillButton testID="signin-login-button" label="Giriş Yap" loading={isBusy} onPress={signIn} />
      <QuietLink
        testID="signin-forget-password-link"
        label="Şifremi Unuttum"
        onPress={() => navigation.navigate('ForgetPassword', { email })}
      />
    </SignUpPage>
  );
}
