import { StyleSheet, View, type ModalProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/colors';
import { useKeyboardCover } from '@/components/keyboard';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { Drawing } from '@/icons/drawing';
import { WebPage } from '@/platform/web-page';

import { ModalWindow } from './modal-window';

interface WebViewModalProps {
  title?: string;
  url?: string;
  visible: boolean;
  /** Must make `visible` false. */
  closeModal: () => void;
  animationType?: ModalProps['animationType'];
  presentationStyle?: ModalProps['presentationStyle'];
  closeTestID?: string;
}

export function WebViewModal({
  title,
  url,
  visible,
  closeModal,
  animationType = 'slide',
  presentationStyle,
  closeTestID = 'web-view-modal-close-button',
}: WebViewModalProps) {
  const insets = useSafeAreaInsets();
  const { cover, onLayout } = useKeyboardCover();
  return (
    <ModalWindow
      transparent={false}
      label={title || 'Web sayfası'}
      visible={visible}
      animationType={animationType}
      presentationStyle={presentationStyle}
      // Only the close control closes it: inside a page the back key is too easily pressed.
      onRequestClose={() => {}}
    >
      <View
        onLayout={onLayout}
        style={[styles.sheet, { paddingTop: insets.top, paddingBottom: cover || insets.bottom }]}
        testID="web-view-modal"
      >
        <View style={styles.bar}>
          <Text fontSize={16} numberOfLines={1} style={styles.title} testID="web-view-modal-title">
            {title ?? ''}
          </Text>
          <Touchable testID={closeTestID} accessibilityHint="Kapat" onPress={closeModal} style={styles.close}>
            <Drawing name="close" width={24} height={24} />
          </Touchable>
        </View>
        {visible ? <WebPage address={url ?? ''} style={styles.page} testID="web-view-modal-page" /> : null}
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    backgroundColor: colors.white,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingLeft: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  title: {
    flex: 1,
  },
  close: {
    padding: 14,
  },
  page: {
    flex: 1,
  },
});
