import { StyleSheet, View, type ModalProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/components/colors';
import { ModalWindow } from '@/components/dialogs/modal-window';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { FeaturesSvg } from '@/icons/features-svg';
import { PdfView } from '@/platform/pdf';

interface PdfModalProps {
  title: string;
  url?: string;
  /** Sent with the request for the document; the download is the system's own, and carries none. */
  headers: Record<string, string>;
  visible: boolean;
  closeModal: () => void;
  onDownload: () => void;
  animationType?: ModalProps['animationType'];
  presentationStyle?: ModalProps['presentationStyle'];
}

/** Shows a document over the whole screen. */
export function PdfModal({
  title,
  url = '',
  headers,
  visible,
  closeModal,
  onDownload,
  animationType = 'slide',
  presentationStyle,
}: PdfModalProps) {
  const insets = useSafeAreaInsets();
  return (
    <ModalWindow
      transparent={false}
      label={title}
      visible={visible}
      animationType={animationType}
      presentationStyle={presentationStyle}
      // Only the arrow closes it: a document that is being read is too easily lost.
      onRequestClose={() => {}}
    >
      <View testID="pdf-modal" style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <View style={styles.bar}>
          <Touchable testID="pdf-modal-back-button" accessibilityHint="Geri" onPress={closeModal} style={styles.button}>
            <FeaturesSvg icon="arrow-left" width={20} height={10} color={colors.ink} />
          </Touchable>
          <Text role="heading" look="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Touchable testID="pdf-modal-download-button" onPress={onDownload} style={styles.button}>
            <Text look="strong" color={colors.accent} style={styles.link}>
              İndir
            </Text>
          </Touchable>
        </View>
        {visible && <PdfView testID="pdf-modal-document" address={url} headers={headers} style={styles.document} />}
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  button: { justifyContent: 'center', minHeight: 52, paddingHorizontal: 16 },
  title: { flex: 1 },
  link: { textDecorationLine: 'underline' },
  document: { flex: 1 },
});
