import { useEffect, useState, useSyncExternalStore } from 'react';
import { ActivityIndicator } from 'react-native';

import { CustomTextInput } from '@/components/fields/custom-text-input';
import { Text } from '@/components/text';
import { selectAppWatcher } from '@/core/store/app-watcher';
import { useAppSelector } from '@/core/store/hooks';

import { DialogBox, DialogButton, type DialogProps } from './dialog';
import { watcherLink } from './watcher-link';

/** Links the app to the watcher that shows the typed code. */
export function AppWatcherModal({ visible, setVisible }: DialogProps) {
  const { registeredApp } = useAppSelector(selectAppWatcher);
  const { isConnected, id, isBusy, error } = useSyncExternalStore(watcherLink.subscribe, watcherLink.get);
  const [code, setCode] = useState('');

  useEffect(() => {
    if (visible) watcherLink.open();
  }, [visible]);

  if (!visible) return null;

  const close = () => {
    watcherLink.close();
    setVisible(false);
  };

  const body = () => {
    if (isBusy) return <ActivityIndicator />;
    if (!isConnected) return <Text>{"App Watcher'a bağlanılamadı."}</Text>;
    if (registeredApp) {
      return (
        <>
          <Text>{`App Watcher'a başarıyla bağlanıldı: ${id}`}</Text>
          <DialogButton
            testID="app-watcher-modal-disconnect-button"
            label="Bağlantıyı Kes"
            onPress={watcherLink.unregister}
          />
        </>
      );
    }
    return (
      <>
        <Text>İlk 6 haneyi giriniz:</Text>
        <CustomTextInput
          testID="app-watcher-modal-code-input"
          placeholder="App Watcher Kodu"
          value={code}
          onChangeText={setCode}
          onFocus={watcherLink.clearError}
          error={error !== ''}
          errorText={error}
        />
        <DialogButton
          testID="app-watcher-modal-connect-button"
          label="Bağlan"
          onPress={() => watcherLink.register(code)}
        />
        <DialogButton testID="app-watcher-modal-cancel-button" label="İptal" onPress={close} outlined />
      </>
    );
  };

  return (
    <DialogBox testID="app-watcher-modal" onClose={close}>
      {body()}
    </DialogBox>
  );
}
