/*
 * Offers to send a password reset e-mail to the address that came with the route. The button sends
 * the request through `askForPassword`, and once that is through the user goes on to
 * `EmailCheckScreen` with the same address. The link at the bottom closes the screen instead.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { Header } from '@/components/bars/header';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import type { AccountStackRoutes, ScreenProps } from '@/core/navigation/routes';
import { unexpectedText } from '@/core/services/failures';
import { usePressRequest } from '@/core/services/use-request';

import { askForPassword } from '../actions/ask-for-password';
import { AddressField } from '../parts/address-field';
import { QuietLink } from '../parts/quiet-link';
import { SignUpPage } from '../parts/sign-up-page';

export function ForgetPasswordModalScreen({ route }: ScreenProps<AccountStackRoutes, 'ForgetPassword'>) {
  // Taken from the route and never changed here, so the address shown is the one the request uses
  // and the one the next screen names.
  const email = route.params?.email ?? '';
  const navigation = useNavigation<NativeStackNavigationProp<AccountStackRoutes>>();
  const { closeByPress } = useCloseScreen();
  // `isBusy` puts the button into its loading state and also removes the link back.
  const { isBusy, send } = usePressRequest();

  const press = () =>
    send(
      () => askForPassword(email, unexpectedText),
      // Unlike `navigate`, this calls nobody back from another tab.
      () => navigation.push('EmailCheckScreen', { email }),
    );

  // The link is gone while the request runs, so it can't close the screen just before the push to
  // the next one.
  return (
    <SignUpPage header={<Header closeRight />}>
      <Text testID="forget-password-title" role="heading" look="title">
        Şifrenizi mi unuttunuz?
      </Text>
      <Text testID="forget-password-description" style={{ lineHeight: 21 }}>
        Yeni şifre belirlemek için kayıtlı e-posta adresinizi yazınız. Şifre değiştirme linkini e-posta ile adresinize
        göndereceğiz.
      </Text>
      <AddressField isKnown testID="forget-password-email-input" placeholder="E-Posta" value={email} />
      <PillButton testID="forget-password-send-button" label="Gönder" loading={isBusy} onPress={press} />
      {!isBusy && (
        <QuietLink testID="forget-password-back-to-login" label="Üye Girişine Dönün" onPress={() => closeByPress()} />
      )}
    </SignUpPage>
  );
}
