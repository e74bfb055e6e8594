import { useState } from 'react';

import { useCodeConfirmation } from '@/components/dialogs/use-code-confirmation';
import { ErrorText } from '@/components/error-text';
import { PillButton } from '@/components/pill-button';

import { useRoad } from '../actions/use-road';
import { AddressField } from '../parts/address-field';
import { RoadHeader } from '../parts/road-header';
import { RoadPage } from '../parts/road-page';

export function EmailConfirmScreen() {
  const { road, tell } = useRoad('EmailConfirm');
  const { confirm, codeDialog } = useCodeConfirmation('emailconfirm-otp-modal');
  const [wasLeft, setWasLeft] = useState(false);

  function sendCode() {
    setWasLeft(false);
    confirm({
      email: road.email,
      onConfirmed: () => tell({ type: 'emailConfirmed' }),
      onLeft: () => setWasLeft(true),
    });
  }

  return (
    <RoadPage
      header={<RoadHeader title="E-posta Adresini Doğrula" step={road.step} onClose={() => tell({ type: 'closed' })} />}
      explanation={`${road.email} adresine e-posta ile iletilen 6 haneli doğrulama kodunu gir.`}
    >
      <AddressField isKnown testID="emailconfirm-email-input" title="E-posta Adresiniz*" value={road.email} />
      {wasLeft && (
        <ErrorText testID="emailconfirm-error-message">
          Devam etmek için e-posta adresinizi doğrulamanız gerekmektedir.
        </ErrorText>
      )}
      <PillButton testID="emailconfirm-send-code-button" label="Doğrulama Kodu Gönder" onPress={sendCode} />
      {codeDialog}
    </RoadPage>
  );
}
