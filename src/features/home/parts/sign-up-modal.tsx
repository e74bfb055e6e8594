import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseCross } from '@/components/close-button';
import { colors } from '@/components/colors';
import { Backdrop, ModalWindow } from '@/components/dialogs/modal-window';
import { Picture } from '@/components/picture';
import { Text } from '@/components/text';

/** Lets the bubble point at the tab "Profil". */
const TAB_BAR_HEIGHT = 49;
const POINTER = 8;

/** Bubble above the account tab that lists a member's advantages. */
export function SignUpModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  if (!visible) return null;
  return (
    <ModalWindow label="Hemen Üye Ol" animationType="fade" onRequestClose={onClose}>
      <View style={[styles.anchor, { bottom: bottom + TAB_BAR_HEIGHT - 20 }]}>
        <View testID="sign-up-invitation" style={styles.bubble}>
          <Picture source={require('@/assets/png/discountIcon.png')} style={styles.picture} />
          <Text look="caption" numberOfLines={2} style={styles.words}>
            {'Hemen Üye Ol,\nİndirimli Fiyatları Görüntüle!'}
          </Text>
          <CloseCross
            testID="sign-up-invitation-close-button"
            icon="close-button"
            size={8}
            hitSlop={14}
            onPress={onClose}
            style={styles.close}
          />
        </View>
        <View style={[styles.pointer, { marginRight: width / 10 - styles.anchor.right - POINTER }]} />
      </View>
      <Backdrop testID="sign-up-invitation-backdrop" color={colors.messageShade} onPress={onClose} />
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  anchor: { position: 'absolute', right: 20 },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minWidth: 240,
    padding: 14,
    paddingRight: 32,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  picture: { width: 32, height: 32 },
  words: { lineHeight: 20 },
  close: { position: 'absolute', top: 8, right: 8 },
  pointer: {
    alignSelf: 'flex-end',
    width: 0,
    height: 0,
    borderTopWidth: POINTER,
    borderLeftWidth: POINTER,
    borderRightWidth: POINTER,
    borderTopColor: colors.white,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
