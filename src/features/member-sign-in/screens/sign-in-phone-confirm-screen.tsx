/*
 * Has the user confirm a phone number for the running sign-up. The button starts `lookUp`, which
 * asks who holds the number; a free one leads straight to `sendCode` and its dialog, and a
 * confirmed code goes to the sign-up through `notify`. If the holder never confirmed the number, a
 * question comes first, and its link calls `sendCode`. Any other holder is refused with an alert.
 */
import { useState } from 'react';

import { catchSecondTap } from '@/components/dialogs/second-tap';
import { useCodeConfirmation } from '@/components/dialogs/use-code-confirmation';
import { ErrorText } from '@/components/error-text';
import { CustomPhoneInput2 } from '@/components/fields/custom-phone-input';
import { useLegalPage } from '@/components/legal/use-legal-page';
import { PillButton } from '@/components/pill-button';
import { readPhone } from '@/core/helpers/phone';
import { accountAPI } from '@/core/services/account-api';
import { useRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { showErrorAlert } from '@/core/store/alert';

import { useSignUp } from '../actions/use-sign-up';
import { canGetCode, judgeHolder } from '../logic/phone-check';
import { AddressField } from '../parts/address-field';
import { PrivacyLine } from '../parts/privacy-line';
import { QuietLink } from '../parts/quiet-link';
import { SignUpHeader } from '../parts/sign-up-header';
import { SignUpPage } from '../parts/sign-up-page';

export function SignInPhoneConfirmScreen() {
  const { signUp, notify } = useSignUp('PhoneConfirm');
  const { confirm, codeDialog } = useCodeConfirmation('phoneconfirm-otp-modal');
  const { openPage, pageWindow } = useLegalPage();
  const { isBusy, send, cancel } = useRequest();
  // Splits the number the sign-up already has. The parts only fill the first values of the two
  // states below; later edits stay in those states.
  const known = readPhone(signUp.phoneNumber);
  const [typed, setTyped] = useState(known.national);
  const [callingCode, setCallingCode] = useState(known.callingCode);
  // Marks the field for a number that can't get a code as well as for one that is already taken.
  const [isWrong, setIsWrong] = useState(false);
  const [wasLeft, setWasLeft] = useState(false);
  /** Phone number whose holder never confirmed it. */
  const [offered, setOffered] = useState<string>();
  // Worked out anew on each render from both parts, so a change of the calling code alone also
  // makes it another number.
  const phone = readPhone(typed, callingCode).whole;

  /** Drops a look-up that is under way, since the number has changed. */
  function edit(change: () => void) {
    // A look-up keeps the number it began with, so its late answer could otherwise open the dialog
    // for a number that is no longer in the field.
    cancel();
    setIsWrong(false);
    change();
  }

  // Reached from a look-up that found the number free and from the link under the question, which
  // needs no second look-up.
  function sendCode() {
    setIsWrong(false);
    setWasLeft(false);
    confirm({
      phone,
      onConfirmed: (code) => notify({ type: 'phoneConfirmed', phoneNumber: phone, code }),
      onLeft: () => setWasLeft(true),
    });
  }

  function lookUp() {
    // A number that can't get a code is marked at once, without a request.
    if (!canGetCode(phone)) return setIsWrong(true);
    setIsWrong(false);
    setWasLeft(false);
    send(
      (signal) => accountAPI.getByPhoneNumber({ gsm: phone }, signal),
      (answer) => {
        // An answer without a member is judged too, as `undefined`.
        const holder = judgeHolder(answer?.member, signUp);
        if (holder === 'free') return sendCode();
        if (holder === 'unconfirmed') {
          // The question takes the place of the button that was pressed.
          catchSecondTap();
          return setOffered(phone);
        }
        // What is left is a number that someone else holds for good: the field is marked and the
        // alert asks for another number.
        setIsWrong(true);
        store.dispatch(
          showErrorAlert(
            'Bu telefon numarası ile kayıtlı bir hesap bulunmaktadır. Lütfen başka bir telefon numarası giriniz.',
          ),
        );
      },
    );
  }

  return (
    <SignUpPage
      header={
        <SignUpHeader
          title="Telefon Numarasını Doğrula"
          step={signUp.step}
          onClose={() => notify({ type: 'closed' })}
        />
      }
      explanation="Cep telefonunu girerek Zentravoya üyeliğini tamamlayabilirsin."
    >
      <AddressField isKnown testID="phoneconfirm-email-input" placeholder="Email*" value={signUp.email} />
      <CustomPhoneInput2
        testID="phoneconfirm-phone-input"
        value={typed}
        onChangeFormattedText={(text) => edit(() => setTyped(text))}
        setSelectedCountryPrefix={(code) => edit(() => setCallingCode(code))}
        selectedCountryPrefix={callingCode}
        error={isWrong}
        errorText={isWrong ? 'Lütfen geçerli bir telefon numarası giriniz.' : undefined}
      />
      {offered === phone && (
        <>
          <ErrorText>
            Girdiğiniz cep telefonu ile kayıtlı hesap bulunmakta. Eski hesabınızı silip yeni bir hesap açmak ister
            misiniz?
          </ErrorText>
          <QuietLink
            testID="phoneconfirm-new-account-button"
            label="Evet, yeni bir hesap açmak istiyorum."
            disabled={isBusy}
            onPress={sendCode}
          />
        </>
      )}
      {wasLeft && (
        <ErrorText testID="phoneconfirm-verification-error">
          Devam etmek için telefon numarasını doğrulamanız gerekmektedir.
        </ErrorText>
      )}
      <PrivacyLine openPage={openPage} testID="phoneconfirm-privacy-policy-link" />
      <PillButton
        testID="phoneconfirm-send-code-button"
        label="Doğrulama Kodu Gönder"
        loading={isBusy}
        onPress={lookUp}
      />
      {codeDialog}
      {pageWindow}
    </SignUpPage>
  );
}
