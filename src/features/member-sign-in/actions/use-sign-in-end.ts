import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { useAnalytics } from '@/core/analytics/use-analytics';
import { useIsStanding } from '@/core/helpers/use-is-standing';
import type { AccountStackRoutes } from '@/core/navigation/routes';
import { useBackKey } from '@/core/navigation/use-back-key';
import type { RedirectTarget, RegisterProcess, SignedInUser, UserFav } from '@/core/records/member';
import { store } from '@/core/store';
import { selectIsLogin, setLogin } from '@/core/store/account';
import { showAlert } from '@/core/store/alert';

import { addPendingFavourite } from './pending-favourite';
import { isStillWanted, openRedirectTarget, takeRedirectTarget } from './redirect';

/** Time for the page to open before the message shows. */
const MESSAGE_WAITS_MS = 1000;

function showLater(text: string) {
  setTimeout(() => store.dispatch(showAlert({ type: 'success', msg: text })), MESSAGE_WAITS_MS);
}

/**
 * Ends every sign-in and sign-up: the member is signed in, the heart that was pressed as a guest is filled, the screens
 * close, and the page that led to them opens again.
 */
export function useSignInEnd() {
  const navigation = useNavigation<NativeStackNavigationProp<AccountStackRoutes>>();
  const { logUserEmail, logLogin, logSignUp } = useAnalytics();
  const isStanding = useIsStanding();
  // Keeps the screen open once signed in: closing it would lose what is left to do.
  useBackKey(() => selectIsLogin(store.getState()));

  async function report({ processType, email }: RegisterProcess, user: SignedInUser) {
    await logUserEmail(email, user.phoneNumber, user.isLoyaltyMember, user.loyaltyPoint);
    await (processType === 'register' ? logSignUp : logLogin)({ method: 'Default' });
  }

  function leave({ processType }: RegisterProcess, target: RedirectTarget | null) {
    // Nothing opens when the traveller went to another tab meanwhile.
    const opensTarget = target && isStillWanted(target) && navigation.isFocused();
    if (processType === 'loginWithoutProcess' && !opensTarget) {
      navigation.popTo('AccountMain', { fromLoginProcess: true });
    } else {
      navigation.popToTop();
    }
    if (opensTarget) openRedirectTarget(target);
  }

  return async (signUp: RegisterProcess, user: SignedInUser, userFavs: UserFav[] = []) => {
    const target = takeRedirectTarget();
    store.dispatch(setLogin({ user, userFavs }));
    report(signUp, user).catch(() => {});
    const isFavouriteAdded = await addPendingFavourite(target);
    if (isStanding()) leave(signUp, target);
    if (isFavouriteAdded) showLater('Favorilerinize başarıyla eklendi!');
    else if (signUp.processType === 'login') showLater('Üyelik bilgileri başarıyla güncellenmiştir.');
  };
}
