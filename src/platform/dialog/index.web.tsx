import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';

import { backKey } from '../back/index.web';

import { withButtons } from './buttons';
import type { DialogButton, ShowDialog } from './types';

interface Dialog {
  title: string;
  message: string;
  buttons: DialogButton[];
}

let waiting: Dialog[] = [];
const watchers = new Set<() => void>();

function setWaiting(dialogs: Dialog[]) {
  waiting = dialogs;
  watchers.forEach((watcher) => watcher());
}

function watch(watcher: () => void) {
  watchers.add(watcher);
  return () => watchers.delete(watcher);
}

export const showDialog: ShowDialog = (title, message, buttons) =>
  setWaiting([...waiting, { title, message, buttons: withButtons(buttons) }]);

/** Shows one dialog after the other, including those requested before it was drawn. */
export function DialogHost() {
  const dialog = useSyncExternalStore(watch, () => waiting[0]);
  return dialog ? (
    <OpenDialog {...dialog} onClose={() => setWaiting(waiting.filter((other) => other !== dialog))} />
  ) : null;
}

function OpenDialog({ title, message, buttons, onClose }: Dialog & { onClose: () => void }) {
  function press(button: DialogButton | undefined) {
    if (!button) return;
    onClose();
    button.onPress?.();
  }
  const leave = () =>
    press(buttons.find(({ style }) => style === 'cancel') ?? (buttons.length === 1 ? buttons[0] : undefined));
  const handleBack = useEffectEvent(leave);
  useEffect(() => backKey.onDialogPress(() => handleBack()), []);

  return (
    <Modal transparent animationType="fade" onRequestClose={leave}>
      <View style={styles.backdrop}>
        <View style={styles.box} role="alert" testID="dialog">
          {title ? <Text style={styles.title}>{title}</Text> : null}
          {message ? <Text style={styles.message}>{message}</Text> : null}
          <View style={buttons.length > 2 ? styles.column : styles.row}>
            {buttons.map((button, index) => (
              <Pressable
                key={index}
                testID={`dialog-button-${index}`}
                accessibilityRole="button"
                onPress={() => press(button)}
                style={({ pressed }) => [styles.button, pressed && styles.pressed]}
              >
                <Text style={[styles.buttonText, button.style && styles[button.style]]}>{button.text}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

const text = { fontFamily: 'Poppins-Medium', color: '#3f536c' };

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    backgroundColor: 'rgba(20,30,45,0.45)',
  },
  box: {
    width: '100%',
    maxWidth: 320,
    gap: 8,
    padding: 20,
    paddingBottom: 12,
    borderRadius: 14,
    backgroundColor: '#fff',
    boxShadow: '0 12px 32px rgba(20,30,45,0.25)',
  },
  title: { ...text, fontSize: 16, lineHeight: 22 },
  message: { ...text, fontSize: 14, lineHeight: 20, opacity: 0.85 },
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, marginTop: 8 },
  column: { alignItems: 'flex-end', marginTop: 8 },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 8 },
  pressed: { backgroundColor: 'rgba(63,83,108,0.08)' },
  buttonText: { ...text, fontSize: 14 },
  default: {},
  cancel: { opacity: 0.7 },
  destructive: { color: '#d92d3a' },
});
