import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';

import { CustomTextInput } from '@/components/fields/custom-text-input';
import { PillButton } from '@/components/pill-button';
import type { AccountStackRoutes } from '@/core/navigation/routes';
import { usePressRequest } from '@/core/services/use-request';
import { showErrorAlert } from '@/core/store/alert';
import { useAppDispatch } from '@/core/store/hooks';

import { AccountService } from '../actions/account-service';
import { useForgottenTarget } from '../actions/use-forgotten-target';
import { useRoad } from '../actions/use-road';
import { useSignInEnd } from '../actions/use-sign-in-end';
import { AddressField } from '../parts/address-field';
import { QuietLink } from '../parts/quiet-link';
import { RoadHeader } from '../parts/road-header';
import { RoadPage } from '../parts/road-page';
import { usePasswordMask } from '../parts/use-password-mask';

export function SignInPasswordScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<AccountStackRoutes>>();
  const dispatch = useAppDispatch();
  const { road, tell } = useRoad('SignInPassword');
  const end = useSignInEnd();
  const { isBusy, send } = usePressRequest();
  const [password, setPassword] = useState('');
  // Signing in ends the road a moment before the screen closes.
  const [{ email }] = useState(road);
  const mask = usePasswordMask('signin-password-toggle');
  useForgottenTarget();

  function signIn() {
    if (password.length < 6 || password.length > 30) {
      return void dispatch(showErrorAlert('Lütfen geçerli bir şifre giriniz.'));
    }
    send(
      () => AccountService.login(email, password),
      ({ user, userFavs }) => {
        setPassword('');
        if (road.processType === 'login') tell({ type: 'passwordAccepted', ...user });
        else send(() => end(road, user, userFavs));
      },
    );
  }

  return (
    <RoadPage
      header={<RoadHeader title="Şifrenizi Giriniz" step={road.step} onClose={() => tell({ type: 'closed' })} />}
    >
      <AddressField isKnown testID="signin-email-input" value={email} autoComplete="username" />
      <CustomTextInput
        {...mask}
        testID="signin-password-input"
        placeholder="Şifre*"
        value={password}
        onChangeText={setPassword}
        editable={!isBusy}
        autoComplete="current-password"
        textContentType="password"
        returnKeyType="go"
        onSubmitEditing={signIn}
      />
      <PillButton testID="signin-login-button" label="Giriş Yap" loading={isBusy} onPress={signIn} />
      <QuietLink
        testID="signin-forget-password-link"
        label="Şifremi Unuttum"
        onPress={() => navigation.navigate('ForgetPassword', { email })}
      />
    </RoadPage>
  );
}
