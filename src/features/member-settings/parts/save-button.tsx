/*
 * Puts the save button below the text of a refusal.
 */
import { ErrorText } from '@/components/error-text';
import { MainButtonNew } from '@/components/main-button';

interface SaveButtonProps {
  /** Reason why the server refused the form. */
  message?: string;
  loading: boolean;
  onPress: () => void;
  testID: string;
}

/**
 * message is taken out because the rest is spread on the button, which needs loading, onPress and
 * testID alone.
 */
export function SaveButton({ message, ...rest }: SaveButtonProps) {
  return (
    <>
      <ErrorText style={{ textAlign: 'center' }}>{message}</ErrorText>
      <MainButtonNew label="Değişiklikleri Kaydet" {...rest} />
    </>
  );
}
