/*
 * Puts together the account home from the login state in the store. A guest gets the invitation to
 * sign in and the menu; a member gets the profile, the last favourites and reviews, and either the
 * club section or the offer to join. useSummary tells whether the page has to wait for its data,
 * and until then only the bar at the top is drawn. The sections do no navigating themselves where
 * a callback is passed to them: the routes are chosen here.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { colors } from '@/components/colors';
import { Column } from '@/components/column';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { getResponsiveFontSize } from '@/core/helpers/size';
import { openInTabs } from '@/core/navigation/reference';
import type { AccountStackRoutes, ScreenProps } from '@/core/navigation/routes';
import { performGlobalLogout } from '@/core/services/global-logout';
import { APP_VERSION } from '@/core/settings';
import { store } from '@/core/store';
import { selectIsLogin, selectUser, selectUserDetail, setRegisterProcessDefault } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

import { useSummary } from '../actions/use-summary';
import { ZvClubLogin } from '../parts/club/zv-club-login';
import { ZvClubSection } from '../parts/club/zv-club-section';
import { FavoritesAndComments } from '../parts/favorites-and-comments';
import { LoginSection } from '../parts/login-section';
import { MenuSection, type MenuRoute } from '../parts/menu-section';
import { ProfileSection } from '../parts/profile-section';

/** The account home: of a guest, a member, or a member of the club. */
export function AccountScreen({ route }: ScreenProps<AccountStackRoutes, 'AccountMain'>) {
  const navigation = useNavigation<NativeStackNavigationProp<AccountStackRoutes>>();
  const isLogin = useAppSelector(selectIsLogin);
  const user = useAppSelector(selectUser);
  const detail = useAppSelector(selectUserDetail);
  // Both conditions count, so a membership flag in the user record has no effect without a login.
  // Everything below that depends on the club uses this value and not the flag itself.
  const isLoyaltyMember = isLogin && user.isLoyaltyMember;
  // The route may be opened without params, which counts as not coming from a sign-in.
  const { isWaiting } = useSummary(route.params?.fromLoginProcess ?? false);

  function signIn() {
    // The registration state in the store is put back to its default before the sign-in screen
    // opens, so that the screen doesn't start from what an earlier attempt left there.
    store.dispatch(setRegisterProcessDefault());
    navigation.navigate('SignInUp');
  }

  function open(name: MenuRoute) {
    // Reservations is the one menu route that is given params here; the others are opened by name
    // alone. The branch also narrows the type of name, so that each call to navigate matches its
    // route.
    if (name === 'Reservations') navigation.navigate(name, { fromAccountScreen: true });
    else navigation.navigate(name);
  }

  // Going back from the bar leads to the Home tab instead of the previous screen. The logout
  // promise is deliberately not awaited: the page follows the store, and turns into the guest's
  // page once isLogin is false.
  return (
    <Screen
      testID="account-screen"
      backgroundColor={colors.ground}
      header={<NavigationBar title="Profil" isMarginHorizontalAuto onBackPressReplace={() => openInTabs('Home')} />}
      contentStyle={styles.content}
    >
      {!isWaiting && (
        <Column style={styles.column}>
          {isLogin ? <ProfileSection user={user} detail={detail} /> : <LoginSection onPress={signIn} />}
          {isLoyaltyMember && (
            <ZvClubSection
              point={user.loyaltyPoint}
              onHistoryPress={() => navigation.navigate('LoyaltyAccountDetail')}
            />
          )}
          {isLogin && (
            <>
              <FavoritesAndComments
                type="favorite"
                items={detail.favoritesLastTwo}
                onPress={() => navigation.navigate('Favorites')}
              />
              <FavoritesAndComments
                type="comment"
                items={detail.commentsLastTwo}
                onPress={() => navigation.navigate('Review')}
              />
            </>
          )}
          <MenuSection
            isLogin={isLogin}
            isLoyaltyMember={isLoyaltyMember}
            open={open}
            onLogout={() => void performGlobalLogout(false)}
          />
          {isLogin && !isLoyaltyMember && <ZvClubLogin user={user} />}
          {!!APP_VERSION && (
            <Text fontSize={getResponsiveFontSize(12, 16)} color={colors.hint} style={styles.version}>
              {`v${APP_VERSION}`}
            </Text>
          )}
        </Column>
      )}
    </Screen>
  );
}

/**
 * The column grows and the version has an automatic top margin, so the version takes up the spare
 * height above it and sits at the bottom when the sections are short.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  column: { flexGrow: 1 },
  version: { marginTop: 'auto', textAlign: 'center' },
});
