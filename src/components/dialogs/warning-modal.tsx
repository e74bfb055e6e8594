import { StyleSheet, useWindowDimensions } from 'react-native';

import { colors } from '@/components/colors';
import { PillButton } from '@/components/pill-button';

import { MessageBox, MessageLine } from './message-box';

interface WarningModalProps {
  visible: boolean;
  /** Called to close the dialog, always with false. */
  setVisible: (isVisible: false) => void;
  text: string;
  onConfirm: () => void;
  confirmText?: string;
  cancelText?: string;
  isConfirmButtonBackgroundColorBlue?: boolean;
  isCancelButtonBackgroundColorBlue?: boolean;
}

/** Asks yes or no. It never hides itself, and only its own buttons answer. */
export function WarningModal({
  visible,
  setVisible,
  text,
  onConfirm,
  confirmText = 'Evet',
  cancelText = 'Hayır',
  isConfirmButtonBackgroundColorBlue = false,
  isCancelButtonBackgroundColorBlue = false,
}: WarningModalProps) {
  const width = useWindowDimensions().width / 3.2;
  if (!visible) return null;

  const close = () => setVisible(false);
  const button = (name: string, label: string, onPress: () => void, color: string) => (
    <PillButton
      testID={`warning-modal-${name}-button`}
      accessibilityLabel={label}
      label={label}
      color={color}
      onPress={onPress}
      style={[styles.button, { width, borderColor: color === colors.danger ? color : buttonColors.neutral }]}
      textStyle={color === colors.white && { color: buttonColors.neutral }}
    />
  );
  return (
    <MessageBox
      title="Uyarı!"
      icon="warning-icon"
      onClose={close}
      testID="warning-modal"
      buttons={
        <>
          {button(
            'confirm',
            confirmText,
            onConfirm,
            isConfirmButtonBackgroundColorBlue ? colors.selected : colors.danger,
          )}
          {button('cancel', cancelText, close, isCancelButtonBackgroundColorBlue ? colors.selected : colors.white)}
        </>
      }
    >
      <MessageLine>{text}</MessageLine>
    </MessageBox>
  );
}

const buttonColors = { neutral: '#999' };

const styles = StyleSheet.create({
  button: { flexShrink: 1, minHeight: 44, borderWidth: 1 },
});
