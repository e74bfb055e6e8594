import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { FeaturesSvg } from '@/icons/features-svg';

import { colors } from './colors';
import { Icon } from './icon';
import { ModalWindow } from './modal-window';
import { Text } from './text';
import { Touchable } from './touchable';

interface WarningModalProps {
  visible: boolean;
  /** Called to close; what it is given carries nothing. */
  setVisible: (isVisible: false) => void;
  text: string;
  onConfirm: () => void;
  confirmText?: string;
  cancelText?: string;
  isConfirmButtonBackgroundColorBlue?: boolean;
  isCancelButtonBackgroundColorBlue?: boolean;
}

/** Asks yes or no. It never hides itself, and only its own buttons answer. */
export function WarningModal({ visible, ...rest }: WarningModalProps) {
  return visible && <Box {...rest} />;
}

function Box({
  setVisible,
  text,
  onConfirm,
  confirmText = 'Evet',
  cancelText = 'Hayır',
  isConfirmButtonBackgroundColorBlue: isConfirmBlue = false,
  isCancelButtonBackgroundColorBlue: isCancelBlue = false,
}: Omit<WarningModalProps, 'visible'>) {
  const { width } = useWindowDimensions();
  const close = () => setVisible(false);

  const button = (name: string, label: string, look: ViewStyle, color: string, onPress: () => void) => (
    <Touchable
      testID={`warning-modal-${name}-button`}
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.button, { width: width / 3.2 }, look]}
    >
      <Text fontFamily="bold" color={color} style={styles.centred}>
        {label}
      </Text>
    </Touchable>
  );

  return (
    <ModalWindow animationType="none" onRequestClose={() => {}}>
      <SafeAreaView style={styles.overlay}>
        <View accessibilityRole="alert" style={[styles.box, { width: width - 48 }]}>
          <View style={styles.header}>
            <Text fontFamily="semibold" fontSize={20}>
              Uyarı!
            </Text>
            <Touchable
              testID="warning-modal-close-button"
              accessibilityLabel="Kapat"
              hitSlop={12}
              onPress={close}
              style={styles.close}
            >
              <Icon name="CloseButtonIcon" size={20} />
            </Touchable>
          </View>
          <View style={styles.body}>
            <FeaturesSvg icon="warning-icon" width={48} height={48} />
            <Text style={styles.question}>{text}</Text>
            <View style={styles.buttons}>
              {button('confirm', confirmText, isConfirmBlue ? styles.blue : styles.red, colors.white, onConfirm)}
              {button(
                'cancel',
                cancelText,
                isCancelBlue ? styles.blue : styles.outlined,
                isCancelBlue ? colors.white : '#999',
                close,
              )}
            </View>
          </View>
        </View>
      </SafeAreaView>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(63, 83, 108, 0.55)' },
  box: { borderRadius: 13, backgroundColor: colors.white },
  header: { alignItems: 'center', paddingVertical: 14, borderBottomWidth: 1, borderBottomColor: colors.line },
  close: { position: 'absolute', right: 16, top: 18 },
  body: { alignItems: 'center', gap: 16, paddingVertical: 20 },
  question: { paddingHorizontal: 16, lineHeight: 20, textAlign: 'center' },
  buttons: { flexDirection: 'row' },
  button: { marginHorizontal: 12, paddingVertical: 12, borderRadius: 25 },
  centred: { textAlign: 'center' },
  red: { backgroundColor: '#e80000' },
  blue: { borderWidth: 1, borderColor: '#999', backgroundColor: 'rgb(42, 90, 179)' },
  outlined: { borderWidth: 1, borderColor: '#999' },
});
