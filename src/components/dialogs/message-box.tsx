import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { CloseCross } from '@/components/close-button';
import { colors } from '@/components/colors';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import type { IconName } from '@/icons/feature-table';
import { FeaturesSvg } from '@/icons/features-svg';

import { ModalWindow } from './modal-window';

interface MessageBoxProps {
  title: string;
  icon: IconName;
  children: ReactNode;
  /** Replace the button "TAMAM", which closes the box as the mark in the corner does. */
  buttons?: ReactNode;
  onClose: () => void;
  /** The system's back action; without it the message has to be read. */
  onBack?: () => void;
  testID: string;
}

/** A message over the dimmed app. */
export function MessageBox({ title, icon, children, buttons, onClose, onBack = () => {}, testID }: MessageBoxProps) {
  const { width } = useWindowDimensions();
  return (
    <ModalWindow isMessage label={title || 'Bilgi'} animationType="none" onRequestClose={onBack}>
      <View style={styles.backdrop}>
        <View style={[styles.box, { width: width - 48 }]} accessibilityRole="alert" testID={testID}>
          <View style={styles.header}>
            <Text fontFamily="semibold" fontSize={20}>
              {title}
            </Text>
            <CloseCross testID={`${testID}-close-button`} onPress={onClose} style={styles.close} />
          </View>
          <View style={styles.body}>
            <ScrollView persistentScrollbar style={styles.message} contentContainerStyle={styles.lines}>
              <FeaturesSvg icon={icon} width={48} height={48} />
              {children}
            </ScrollView>
            <View style={styles.buttons}>
              {buttons ?? (
                <PillButton testID={`${testID}-ok-button`} label="TAMAM" onPress={onClose} style={styles.button} />
              )}
            </View>
          </View>
        </View>
      </View>
    </ModalWindow>
  );
}

export function MessageLine({ isBold = false, children }: { isBold?: boolean; children: string }) {
  return (
    <Text fontFamily={isBold ? 'bold' : 'medium'} style={styles.line}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.messageShade },
  box: { maxWidth: 480, maxHeight: '90%', borderRadius: 13, backgroundColor: colors.white },
  header: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 56,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  close: { position: 'absolute', right: 16 },
  body: { flexShrink: 1, alignItems: 'center', padding: 20 },
  // A long message scrolls, so that the button below it stays on the screen.
  message: { flexGrow: 0, flexShrink: 1, alignSelf: 'stretch' },
  lines: { alignItems: 'center' },
  line: { marginTop: 12, lineHeight: 20, textAlign: 'center' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center', gap: 24, marginTop: 20 },
  button: { minWidth: 140, minHeight: 44 },
});
