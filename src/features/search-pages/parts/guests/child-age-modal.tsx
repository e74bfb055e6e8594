/*
 * Warns that the children's ages are still to be chosen; the parent holds the visibility, and both
 * ways of leaving the box, onClose and onBack, call closeAlert.
 */
import { MessageBox, MessageLine } from '@/components/dialogs/message-box';

interface ChildAgeModalProps {
  modalVisible: boolean;
  closeAlert: () => void;
}

export function ChildAgeModal({ modalVisible, closeAlert }: ChildAgeModalProps) {
  if (!modalVisible) return null;
  return (
    <MessageBox
      title="Uyarı"
      icon="warning-icon"
      onClose={closeAlert}
      onBack={closeAlert}
      testID="customer-number-modal"
    >
      <MessageLine>Lütfen çocukların yaşını seçiniz</MessageLine>
    </MessageBox>
  );
}
