import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { ModalWindow } from '@/components/dialogs/modal-window';
import { Icon } from '@/components/icon';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';

export interface DialogProps {
  visible: boolean;
  setVisible: (visible: boolean) => void;
}

interface DialogBoxProps {
  /** Prefix of every test identifier inside. */
  testID: string;
  /** Called to close; without it the dialog can't be closed. */
  onClose?: () => void;
  children: ReactNode;
}

export function DialogBox({ testID, onClose, children }: DialogBoxProps) {
  return (
    <ModalWindow label="Uyarı!" onRequestClose={onClose ?? (() => {})}>
      <View style={styles.backdrop}>
        <View style={styles.box} testID={testID}>
          <View style={styles.header}>
            <Text look="heading">Uyarı!</Text>
            {onClose && (
              <Touchable testID={`${testID}-close-button`} hitSlop={12} onPress={onClose}>
                <Icon name="CloseButtonIcon" size={20} color={colors.ink} />
              </Touchable>
            )}
          </View>
          {children}
        </View>
      </View>
    </ModalWindow>
  );
}

interface DialogButtonProps {
  testID: string;
  label: string;
  onPress: () => void;
  outlined?: boolean;
  disabled?: boolean;
  busy?: boolean;
}

export function DialogButton({ label, outlined, busy, ...rest }: DialogButtonProps) {
  return (
    <Touchable {...rest} aria-busy={busy} style={[styles.button, outlined ? styles.outlined : styles.filled]}>
      {busy ? (
        <ActivityIndicator color={colors.white} size="small" />
      ) : (
        <Text look="strong" color={outlined ? colors.hint : colors.white}>
          {label}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: colors.shade,
  },
  box: { width: '100%', maxWidth: 480, padding: 16, gap: 16, borderRadius: 12, backgroundColor: colors.white },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { alignItems: 'center', justifyContent: 'center', height: 44, borderWidth: 1, borderRadius: 22 },
  filled: { borderColor: colors.danger, backgroundColor: colors.danger },
  outlined: { borderColor: colors.hint },
});
