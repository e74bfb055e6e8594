import { Modal, Platform, StyleSheet, View, type ModalProps } from 'react-native';

/** A browser passes a press inside a window on to the card from which the window was opened. */
const keepPresses = Platform.OS === 'web' && {
  onClick: (event: { stopPropagation(): void }) => event.stopPropagation(),
};

/** A browser gives the focus to the first thing that takes it: a button would open with a frame around it. */
const holdFocus = Platform.OS === 'web' && <View tabIndex={-1} style={{ outlineWidth: 0 }} />;

/** A clear window over the whole app. Draw it only while it is open: lists hold dozens. */
export function ModalWindow({ children, ...rest }: ModalProps) {
  return (
    <Modal transparent statusBarTranslucent {...rest}>
      <View style={styles.fill} {...keepPresses}>
        {holdFocus}
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
