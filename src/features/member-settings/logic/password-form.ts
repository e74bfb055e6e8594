import { atLeast, atMost, followRules, required } from '@/components/fields/rules';

export const emptyPasswords = { currentPassword: '', newPassword: '', confirmPassword: '' };

export const findPasswordErrors = followRules<typeof emptyPasswords>({
  currentPassword: [required],
  newPassword: [required, atLeast(8), atMost(30)],
  confirmPassword: [required, (text, { newPassword }) => (text === newPassword ? undefined : 'Şifreler eşleşmiyor')],
});
