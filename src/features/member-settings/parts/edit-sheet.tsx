import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { BottomSheet } from '@/components/dialogs/bottom-sheet';
import { FormScroll } from '@/components/form-scroll';

interface EditSheetProps {
  visible: boolean;
  onDismiss: () => void;
  children: ReactNode;
}

/** A form that rises over the page; its fields stay in view above the keyboard. */
export function EditSheet({ children, ...rest }: EditSheetProps) {
  return (
    <BottomSheet {...rest}>
      <FormScroll contentContainerStyle={styles.content}>{children}</FormScroll>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 16 } });
