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
import { openRedirectTarget, takeRedirectTarget } from './redirect';

/** First comes the page that opens, then what there is to say. */
const MESSAGE_WAITS_MS = 1000;

function tell(text: string) {
  setTimeout(() => store.dispatch(showAlert({ type: 'success', msg: text })), MESSAGE_WAITS_MS);
}

/**
 * The one end of every sign-in and sign-up: the member is signed in, the heart that was pressed as a guest is filled,
 * the road closes, and the page that led to it opens again.
 */
export function useSignInEnd() {
  const navigation = useNavigation<NativeStackNavigationProp<AccountStackRoutes>>();
  const { logUserEmail, logLogin, logSignUp } = useAnalytics();
  const isStanding = useIsStanding();
  // What is left to do would be lost with the screen.
  useBackKey(() => selectIsLogin(store.getState()));

  async function report({ processType, email }: RegisterProcess, user: SignedInUser) {
    await logUserEmail(email, user.phoneNumber, user.isLoyaltyMember, user.loyaltyPoint);
    await (processType === 'register' ? logSignUp : logLogin)({ method: 'Default' });
  }

  function leave({ processType }: RegisterProcess, target: RedirectTarget | null) {
    // Whoever went to another tab meanwhile stays there.
    const opensTarget = target && navigation.isFocused();
    if (processType === 'loginWithoutProcess' && !opensTarget) {
      navigation.popTo('AccountMain', { fromLoginProcess: true });
    } else {
      navigation.popToTop();
    }
    if (opensTarget) openRedirectTarget(target);
  }

  return async (road: RegisterProcess, user: SignedInUser, userFavs: UserFav[] = []) => {
    const target = takeRedirectTarget();
    store.dispatch(setLogin({ user, userFavs }));
    report(road, user).catch(() => {});
    const isFavouriteAdded = await addPendingFavourite(target);
    if (isStanding()) leave(road, target);
    if (isFavouriteAdded) tell('Favorilerinize başarıyla eklendi!');
    else if (road.processType === 'login') tell('Üyelik bilgileri başarıyla güncellenmiştir.');
  };
}
