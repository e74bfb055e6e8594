import { ErrorText } from '@/components/error-text';
import { MainButtonNew } from '@/components/main-button';

interface SaveButtonProps {
  /** Why the form wasn't taken. */
  message?: string;
  loading: boolean;
  onPress: () => void;
  testID: string;
}

export function SaveButton({ message, ...rest }: SaveButtonProps) {
  return (
    <>
      <ErrorText style={{ textAlign: 'center' }}>{message}</ErrorText>
      <MainButtonNew label="Değişiklikleri Kaydet" {...rest} />
    </>
  );
}
