import { useState } from 'react';

import { useCodeConfirmation } from '@/components/dialogs/use-code-confirmation';
import { ErrorText } from '@/components/error-text';
import { CustomPhoneInput2 } from '@/components/fields/custom-phone-input';
import { useLegalPage } from '@/components/legal/use-legal-page';
import { PillButton } from '@/components/pill-button';
import { fullNumber, nationalPart, TURKEY } from '@/core/helpers/phone';
import { accountAPI } from '@/core/services/account-api';
import { useRequest } from '@/core/services/use-request';
import { showErrorAlert } from '@/core/store/alert';
import { useAppDispatch } from '@/core/store/hooks';

import { useRoad } from '../actions/use-road';
import { canGetCode, judgeHolder } from '../logic/phone-check';
import { AddressField } from '../parts/address-field';
import { PrivacyLine } from '../parts/privacy-line';
import { QuietLink } from '../parts/quiet-link';
import { RoadHeader } from '../parts/road-header';
import { RoadPage } from '../parts/road-page';

export function SignInPhoneConfirmScreen() {
  const dispatch = useAppDispatch();
  const { road, tell } = useRoad('PhoneConfirm');
  const { confirm, codeDialog } = useCodeConfirmation('phoneconfirm-otp-modal');
  const { openPage, pageWindow } = useLegalPage();
  const { isBusy, send, cancel } = useRequest();
  const [typed, setTyped] = useState(() => nationalPart(road.phoneNumber));
  const [callingCode, setCallingCode] = useState(TURKEY);
  const [isWrong, setIsWrong] = useState(false);
  const [wasLeft, setWasLeft] = useState(false);
  /** Held by somebody who never confirmed it. */
  const [offered, setOffered] = useState('');
  const phone = fullNumber(typed, callingCode);

  /** Whoever changes the number while it is looked up hasn't asked for the new one yet. */
  function edit(change: () => void) {
    cancel();
    setIsWrong(false);
    change();
  }

  function lookUp() {
    if (!canGetCode(phone)) return setIsWrong(true);
    setIsWrong(false);
    setWasLeft(false);
    send(
      (signal) => accountAPI.getByPhoneNumber({ gsm: phone }, signal),
      (answer) => {
        const holder = judgeHolder(answer?.member, road);
        if (holder === 'free') return sendCode();
        if (holder === 'unconfirmed') return setOffered(phone);
        setIsWrong(true);
        dispatch(
          showErrorAlert(
            'Bu telefon numarası ile kayıtlı bir hesap bulunmaktadır. Lütfen başka bir telefon numarası giriniz.',
          ),
        );
      },
    );
  }

  function sendCode() {
    setIsWrong(false);
    setWasLeft(false);
    confirm({
      phone,
      onConfirmed: (code) => tell({ type: 'phoneConfirmed', phoneNumber: phone, code }),
      onLeft: () => setWasLeft(true),
    });
  }

  return (
    <RoadPage
      header={
        <RoadHeader title="Telefon Numarasını Doğrula" step={road.step} onClose={() => tell({ type: 'closed' })} />
      }
      explanation="Cep telefonunu girerek Zentravoya üyeliğini tamamlayabilirsin."
    >
      <AddressField isKnown testID="phoneconfirm-email-input" placeholder="Email*" value={road.email} />
      <CustomPhoneInput2
        testID="phoneconfirm-phone-input"
        value={typed}
        onChangeFormattedText={(text) => edit(() => setTyped(text))}
        setSelectedCountryPrefix={(code) => edit(() => setCallingCode(code))}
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
    </RoadPage>
  );
}
