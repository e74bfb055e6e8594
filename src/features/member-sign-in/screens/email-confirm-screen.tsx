/*
 * Has the user confirm the e-mail address of the running sign-up with a code. The button opens the
 * code dialog for `signUp.email`; a confirmed code moves the sign-up on through `notify`, while
 * leaving the dialog brings up a hint on this screen. The address is only shown here.
 */
import { useState } from 'react';

import { useCodeConfirmation } from '@/components/dialogs/use-code-confirmation';
import { ErrorText } from '@/components/error-text';
import { PillButton } from '@/components/pill-button';

import { useSignUp } from '../actions/use-sign-up';
import { AddressField } from '../parts/address-field';
import { SignUpHeader } from '../parts/sign-up-header';
import { SignUpPage } from '../parts/sign-up-page';

export function EmailConfirmScreen() {
  const { signUp, notify } = useSignUp('EmailConfirm');
  const { confirm, codeDialog } = useCodeConfirmation('emailconfirm-otp-modal');
  // Set when the dialog is left without a confirmation, and the only thing that shows the hint.
  const [wasLeft, setWasLeft] = useState(false);

  function sendCode() {
    // Takes an earlier hint away while the dialog is tried again.
    setWasLeft(false);
    confirm({
      email: signUp.email,
      onConfirmed: () => notify({ type: 'emailConfirmed' }),
      onLeft: () => setWasLeft(true),
    });
  }

  return (
    <SignUpPage
      header={
        <SignUpHeader title="E-posta Adresini Doğrula" step={signUp.step} onClose={() => notify({ type: 'closed' })} />
      }
      explanation={`${signUp.email} adresine e-posta ile iletilen 6 haneli doğrulama kodunu gir.`}
    >
      <AddressField isKnown testID="emailconfirm-email-input" title="E-posta Adresiniz*" value={signUp.email} />
      {wasLeft && (
        <ErrorText testID="emailconfirm-error-message">
          Devam etmek için e-posta adresinizi doğrulamanız gerekmektedir.
        </ErrorText>
      )}
      <PillButton testID="emailconfirm-send-code-button" label="Doğrulama Kodu Gönder" onPress={sendCode} />
      {codeDialog}
    </SignUpPage>
  );
}
