import { useCodeConfirmation } from '@/components/dialogs/use-code-confirmation';
import { useQuestion } from '@/components/dialogs/use-question';
import { useCloseScreen } from '@/components/use-close-screen';
import { accountAPI } from '@/core/services/account-api';
import { leaveClub } from '@/core/services/club-membership';
import { changeMember } from '@/core/services/member-change';
import { store } from '@/core/store';
import { selectUser, setLogout } from '@/core/store/account';

const deleteAccount = (otpCode: string, onDone: () => void) =>
  changeMember({
    ask: ({ memberId, memberLoginId }) =>
      accountAPI.deleteAccount({ memberId, memberLoginId, newsletterPassive: 1, otpCode }),
    onDone() {
      store.dispatch(setLogout());
      onDone();
    },
    success: 'Hesabınız başarıyla silindi.',
  });

/** Deletes the account or ends the club membership, after a question and a code. Draw `dialogs` anywhere in the screen. */
export function useAccountManagement() {
  const { close } = useCloseScreen();
  const { ask, questionDialog } = useQuestion();
  const { confirm, codeDialog } = useCodeConfirmation();

  function confirmByCode(title: string, purpose: string, onConfirmed: (code: string) => void) {
    const { phoneNumber: phone } = selectUser(store.getState());
    const text = `${phone} numaralı telefonunuza gelen doğrulama kodu ile ${purpose}`;
    confirm({ phone, words: { title, text }, onConfirmed });
  }

  return {
    deleteAccount: () =>
      ask('Hesabınızı silmek istediğinize emin misiniz?', () =>
        confirmByCode('Hesabınızı Silin', 'hesabınızı silebilirsiniz.', (code) => void deleteAccount(code, close)),
      ),
    leaveClub: () =>
      ask('VA Rude üyeliğinizi sonlandırmak istediğinize emin misiniz?', () =>
        confirmByCode(
          'VA Rude Üyeliğinizi Sonlandırın',
          'VA Rude Üyeliğinizi sonlandırabilirsiniz.',
          (code) => void leaveClub(code, close),
        ),
      ),
    dialogs: (
      <>
        {questionDialog}
        {codeDialog}
      </>
    ),
  };
}
