/*
 * Puts a form into a bottom sheet, where it scrolls and stays centred at a width of at most 640.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { BottomSheet } from '@/components/dialogs/bottom-sheet';
import { FormScroll } from '@/components/form-scroll';

interface EditSheetProps {
  /** Name of the sheet for screen readers. */
  label: string;
  visible: boolean;
  /**
   * EditSheet keeps no visibility of its own, so the caller has to set visible to false here.
   */
  onDismiss: () => void;
  children: ReactNode;
}

export function EditSheet({ children, ...rest }: EditSheetProps) {
  return (
    <BottomSheet {...rest}>
      <FormScroll contentContainerStyle={styles.content}>{children}</FormScroll>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { alignSelf: 'center', gap: 16, width: '100%', maxWidth: 640, padding: 16 },
});
