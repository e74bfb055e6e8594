import { accountAPI } from '@/core/services/account-api';
import { Failure } from '@/core/services/failures';

/** Has the server send the link for a new password. A refusal comes as a successful answer, with or without a reason. */
export async function askForPassword(email: string, refusalText: string) {
  if (!email.includes('@')) throw new Failure('app', 'Lütfen geçerli bir e-posta adresi giriniz.');
  const answer = await accountAPI.forgotPassword({ email });
  if (!answer?.isSuccess) throw new Failure('app', answer?.resultMessage || refusalText);
}
