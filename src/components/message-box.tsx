import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { FeaturesSvg } from '@/icons/features-svg';

import { colors } from './colors';
import { ModalWindow } from './modal-window';
import { Text } from './text';
import { Touchable } from './touchable';

interface MessageBoxProps {
  title: string;
  icon: string;
  children: ReactNode;
  onClose: () => void;
  /** The system's back action; without it the message has to be read. */
  onBack?: () => void;
  testID: string;
}

/** A message over the dimmed app, with one way on. */
export function MessageBox({ title, icon, children, onClose, onBack = () => {}, testID }: MessageBoxProps) {
  const { width } = useWindowDimensions();
  return (
    <ModalWindow animationType="none" onRequestClose={onBack}>
      <View style={styles.backdrop}>
        <View style={[styles.box, { width: width - 48 }]} accessibilityRole="alert" testID={testID}>
          <View style={styles.header}>
            <Text fontFamily="semibold" fontSize={16}>
              {title}
            </Text>
            <Touchable testID={`${testID}-close-button`} hitSlop={12} onPress={onClose}>
              <FeaturesSvg icon="close-modal" color={colors.ink} />
            </Touchable>
          </View>
          <View style={styles.body}>
            <FeaturesSvg icon={icon} width={48} height={48} />
            <ScrollView style={styles.lines}>{children}</ScrollView>
            <Touchable testID={`${testID}-ok-button`} onPress={onClose} style={styles.button}>
              <Text fontFamily="semibold" color={colors.white}>
                TAMAM
              </Text>
            </Touchable>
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
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.45)' },
  box: { maxWidth: 480, maxHeight: '90%', borderRadius: 12, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  body: { flexShrink: 1, alignItems: 'center', padding: 20 },
  // A long message scrolls, so that the button below it stays on the screen.
  lines: { flexGrow: 0, flexShrink: 1, alignSelf: 'stretch' },
  line: { marginTop: 12, lineHeight: 20, textAlign: 'center' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 140,
    height: 44,
    marginTop: 20,
    borderRadius: 22,
    backgroundColor: colors.button,
  },
});
