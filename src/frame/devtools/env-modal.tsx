import { useState } from 'react';

import { Text } from '@/components/text';
import { store } from '@/core/store';
import { selectEnvironment, setEnvironment } from '@/core/store/config';
import { useAppSelector } from '@/core/store/hooks';

import { DialogBox, DialogButton, type DialogProps } from './dialog';

/** Time for the new name to reach the phone's storage. */
const storingMs = 1000;

const names = { production: 'Production', development: 'Development' };

/** Switches the stored environment. From then on the app can only be restarted. */
export function EnvModal({ visible, setVisible }: DialogProps) {
  const current = useAppSelector(selectEnvironment);
  const [chosen, setChosen] = useState<keyof typeof names>();
  const [isChanged, setIsChanged] = useState(false);

  if (!visible) return null;
  if (isChanged) {
    return (
      <DialogBox testID="env-modal">
        <Text>Ortam değiştirildi. Lütfen uygulamayı yeniden başlatın.</Text>
      </DialogBox>
    );
  }

  const target = chosen ?? (current === 'development' ? 'production' : 'development');
  const isBusy = chosen !== undefined;
  const close = () => setVisible(false);
  const change = () => {
    setChosen(target);
    store.dispatch(setEnvironment(target));
    setTimeout(() => setIsChanged(true), storingMs);
  };

  return (
    <DialogBox testID="env-modal" onClose={close}>
      <Text>{names[target]} ortamına geçmek istediğine emin misin?</Text>
      <DialogButton
        testID="env-modal-change-button"
        label="Ortam Değiştir"
        onPress={change}
        disabled={isBusy}
        busy={isBusy}
      />
      <DialogButton testID="env-modal-cancel-button" label="İptal" onPress={close} disabled={isBusy} outlined />
    </DialogBox>
  );
}
