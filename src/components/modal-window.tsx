import { Modal, Platform, StyleSheet, View, type ModalProps } from 'react-native';

/** A browser passes a press inside a window on to the card from which the window was opened. */
const keepPresses = Platform.OS === 'web' && {
  onClick: (event: { stopPropagation(): void }) => event.stopPropagation(),
};

/** A clear window over the whole app. Draw it only while it is open: lists hold dozens. */
export function ModalWindow({ children, ...rest }: ModalProps) {
  return (
    <Modal transparent statusBarTranslucent {...rest}>
      <View style={styles.fill} {...keepPresses}>
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
