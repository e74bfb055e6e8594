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
import { useAppDispatch } from '@/core/store/hooks';

import { openRedirectTarget, takeRedirectTarget } from '../actions/redirect';
import { useRoad } from '../actions/use-road';
import { AddressField } from '../parts/address-field';
import { PrivacyLine } from '../parts/privacy-line';
import { RoadHeader } from '../parts/road-header';
import { RoadPage } from '../parts/road-page';

const agreementPage = { title: 'Üyelik Sözleşmesi', uri: pageAddress('uyelik-sozlesmesi') };

/** The one door to signing in and up: the address tells which of the two it is. */
export function SignInUpScreen() {
  const dispatch = useAppDispatch();
  const { road, tell } = useRoad('SignInUp');
  const [typed, setTyped] = useState('');
  const [hasAgreed, setHasAgreed] = useState(false);
  const { isBusy, send } = usePressRequest();
  const { openPage, pageWindow } = useLegalPage({ closeTestID: 'signinup-privacy-policy-close-button' });
  useEffect(() => void dispatch(setRegisterProcessDefault()), [dispatch]);
  useWayBackForMembers();

  const isNew = road.processType === 'register';
  const isUnderWay = road.processType !== '';

  function press() {
    if (isUnderWay) {
      if (isNew && !hasAgreed) dispatch(showErrorAlert('Üyelik sözleşmesini kabul etmelisiniz.'));
      else tell({ type: 'wentOn' });
      return;
    }
    const email = plainEmail(typed);
    if (!validateEmail(email)) return void dispatch(showErrorAlert('Lütfen geçerli bir e-posta adresi giriniz.'));
    send(
      () => accountAPI.getByEmail({ email }),
      (answer) => {
        if (answer?.member) tell({ type: 'lookedUp', email, member: answer.member });
        else showErrorMessage(new Failure('app', 'Kullanıcı bilgileri alınamadı.'));
      },
    );
  }

  return (
    <RoadPage
      header={
        <RoadHeader title="Zentravoya'a Hoş Geldiniz." step={road.step} onClose={() => tell({ type: 'closed' })} />
      }
      explanation="E-posta adresini girerek hesabına giriş yapabilir veya üye olabilirsiniz."
    >
      <AddressField
        isKnown={isUnderWay}
        testID="signinup-email-input"
        placeholder="E-Posta*"
        value={isUnderWay ? road.email : typed}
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
    </RoadPage>
  );
}

/** Whoever is signed in already goes straight to the page that asked for it. */
function useWayBackForMembers() {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      const target = selectIsLogin(store.getState()) && takeRedirectTarget();
      if (!target) return;
      navigation.goBack();
      openRedirectTarget(target);
    }, [navigation]),
  );
}
