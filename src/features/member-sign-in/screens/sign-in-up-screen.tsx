/*
 * Starts the sign-in: the user types an e-mail address, it is looked up, and the result goes to
 * the shared sign-up through `notify`. The sign-up's `processType` then steers this screen, which
 * locks the address and, for a new member, shows the agreement. Hence the one button first looks
 * up and later continues. Whoever comes back here signed in, with a redirect target waiting, is
 * sent on to it at once.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { validateEmail } from '@/components/fields/validation';
import { ConsentBox } from '@/components/legal/consent-box';
import { LegalLink } from '@/components/legal/legal-text';
import { useLegalPage } from '@/components/legal/use-legal-page';
import { PillButton } from '@/components/pill-button';
import { pageAddress } from '@/core/helpers/legal-pages';
import { plainEmail } from '@/core/helpers/text';
import { accountAPI } from '@/core/services/account-api';
import { Failure } from '@/core/services/failures';
import { showErrorMessage } from '@/core/services/messages';
import { usePressRequest } from '@/core/services/use-request';
import { store } from '@/core/store';
import { selectIsLogin, setRegisterProcessDefault } from '@/core/store/account';
import { showErrorAlert } from '@/core/store/alert';

import { openRedirectTarget, takeRedirectTarget } from '../actions/redirect';
import { useSignUp } from '../actions/use-sign-up';
import { AddressField } from '../parts/address-field';
import { PrivacyLine } from '../parts/privacy-line';
import { SignUpHeader } from '../parts/sign-up-header';
import { SignUpPage } from '../parts/sign-up-page';

/**
 * Opened in the same page window as the privacy notice, since both links use the one `openPage`.
 */
const agreementPage = { title: 'Üyelik Sözleşmesi', uri: pageAddress('uyelik-sozlesmesi') };

/** Asks for the e-mail address. Known addresses sign in, new ones sign up. */
export function SignInUpScreen() {
  const { signUp, notify } = useSignUp('SignInUp');
  // Counts only until an address has been looked up; from then on the field shows the one in the
  // sign-up.
  const [typed, setTyped] = useState('');
  const [hasAgreed, setHasAgreed] = useState(false);
  const { isBusy, send } = usePressRequest();
  const { openPage, pageWindow } = useLegalPage({ closeTestID: 'signinup-privacy-policy-close-button' });
  // Runs once on mount, so the screen begins with the default sign-up and not with one from an
  // earlier visit. `void` keeps the result of the dispatch from being returned to React as a
  // cleanup.
  useEffect(() => void store.dispatch(setRegisterProcessDefault()), []);
  useWayBackForMembers();

  const isNew = signUp.processType === 'register';
  // An empty `processType` means that no address has been looked up yet.
  const isUnderWay = signUp.processType !== '';

  // For a new address the first press looks it up, which brings up the agreement; the next press
  // continues if the box is ticked and raises an alert if not.
  function press() {
    if (isUnderWay) {
      if (isNew && !hasAgreed) store.dispatch(showErrorAlert('Üyelik sözleşmesini kabul etmelisiniz.'));
      else notify({ type: 'continued' });
      return;
    }
    // The tidied address is what gets checked, looked up and passed on, not the raw text.
    const email = plainEmail(typed);
    if (!validateEmail(email)) return void store.dispatch(showErrorAlert('Lütfen geçerli bir e-posta adresi giriniz.'));
    send(
      () => accountAPI.getByEmail({ email }),
      (answer) => {
        // Agreed to for another address, maybe.
        setHasAgreed(false);
        // An answer without a member counts as a failure; it isn't taken to mean that the address
        // is new.
        if (answer?.member) notify({ type: 'lookedUp', email, member: answer.member });
        else showErrorMessage(new Failure('app', 'Kullanıcı bilgileri alınamadı.'));
      },
    );
  }

  // The field is locked during the look-up and after it, so the agreement is given for the address
  // that was looked up.
  return (
    <SignUpPage
      header={
        <SignUpHeader
          title="Zentravoya'a Hoş Geldiniz."
          step={signUp.step}
          onClose={() => notify({ type: 'closed' })}
        />
      }
      explanation="E-posta adresini girerek hesabına giriş yapabilir veya üye olabilirsiniz."
    >
      <AddressField
        isKnown={isUnderWay}
        testID="signinup-email-input"
        placeholder="E-Posta*"
        value={isUnderWay ? signUp.email : typed}
        onChangeText={setTyped}
        editable={!isBusy && !isUnderWay}
        textContentType="username"
        returnKeyType="go"
        onSubmitEditing={press}
      />
      <PrivacyLine openPage={openPage} testID="signinup-privacy-policy-link" />
      {isNew && (
        <ConsentBox
          testID="signinup-membership-contract-checkbox"
          textTestID="signinup-membership-contract-text"
          isChecked={hasAgreed}
          onValueChange={setHasAgreed}
        >
          <LegalLink page={agreementPage} onPress={openPage}>
            Üyelik Sözleşmesi
          </LegalLink>
          {"'ni okudum, kabul ediyorum."}
        </ConsentBox>
      )}
      <PillButton testID="signinup-continue-button" label="Devam Et" loading={isBusy} onPress={press} />
      {pageWindow}
    </SignUpPage>
  );
}

/** Takes members straight to the page that sent them to sign in. */
function useWayBackForMembers() {
  const navigation = useNavigation();
  // Runs whenever the screen gains focus. Without `useCallback` the function would be new on each
  // render, and the effect would run again each time while the screen is focused.
  useFocusEffect(
    useCallback(() => {
      // The login state is read at the moment of focus. For a guest `&&` stops before
      // `takeRedirectTarget`, so the target is left for after the sign-in.
      const target = selectIsLogin(store.getState()) && takeRedirectTarget();
      if (!target) return;
      // Leaves this page before the target opens, so that it doesn't stay behind it.
      navigation.goBack();
      openRedirectTarget(target);
    }, [navigation]),
  );
}
