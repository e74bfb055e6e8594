/*
 * Tells the user that a password reset e-mail went to the address in the route, and lets them send
 * it to another one. `EmailCheckModalScreen` shows the address and folds the help in and out.
 * `SendElsewhere` keeps its own address and request, and when the request is through it replaces
 * the screen with one for the new address. The close button returns to the first screen of the
 * stack.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CloseButton } from '@/components/close-button';
import { colors } from '@/components/colors';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { AccountStackRoutes, ScreenProps } from '@/core/navigation/routes';
import { showSuccessMessage } from '@/core/services/messages';
import { usePressRequest } from '@/core/services/use-request';
import { Drawing } from '@/icons/drawing';

import { askForPassword } from '../actions/ask-for-password';
import { AddressField } from '../parts/address-field';
import { SignUpPage } from '../parts/sign-up-page';

export function EmailCheckModalScreen({ route }: ScreenProps<AccountStackRoutes, 'EmailCheckScreen'>) {
  // The route's parameters may be missing, in which case the address line stays blank.
  const email = route.params?.email ?? '';
  const navigation = useNavigation<NativeStackNavigationProp<AccountStackRoutes>>();
  // Also decides whether `SendElsewhere` is mounted at all, so folding the help away drops the
  // address typed there.
  const [isHelpOpen, setIsHelpOpen] = useState(false);

  return (
    <SignUpPage header={<CloseButton testID="email-check-close-button" onPress={() => navigation.popToTop()} />}>
      <View style={styles.icon}>
        <Drawing name="email-sent" width={64} color={colors.selected} />
      </View>
      <Text testID="email-check-title" role="heading" look="title" style={styles.centred}>
        E-postanızı kontrol edin
      </Text>
      <Text testID="email-check-email-address" look="emphasis" style={styles.centred}>
        {email}
      </Text>
      <Text testID="email-check-description" style={styles.centred}>
        adresinize şifre sıfırlama e-postası gönderdik
      </Text>
      <Touchable
        testID="email-check-did-not-receive-button"
        aria-expanded={isHelpOpen}
        onPress={() => setIsHelpOpen(!isHelpOpen)}
        style={styles.toggle}
      >
        <Text look="strong" color={colors.selected}>
          E-posta almadınız mı?
        </Text>
        <Drawing name={isHelpOpen ? 'chevron-up' : 'chevron-down'} width={14} color={colors.selected} />
      </Touchable>
      {isHelpOpen && <SendElsewhere />}
    </SignUpPage>
  );
}

/**
 * The new address lives here and not in the screen above, which keeps showing the one from its
 * route until it is replaced.
 */
function SendElsewhere() {
  const navigation = useNavigation<NativeStackNavigationProp<AccountStackRoutes>>();
  const { isBusy, send } = usePressRequest();
  const [email, setEmail] = useState('');

  // Shared by the keyboard's send key and the button. The message and the move to the new screen
  // are in the second function, so they wait for `askForPassword`.
  const press = () =>
    send(
      () => askForPassword(email, 'Bir hata oluştu'),
      () => {
        showSuccessMessage('Şifre sıfırlama e-postası gönderildi.');
        // `replace` swaps the current screen for a fresh one: trying three addresses still leaves
        // one such screen on the stack, and the new one starts with its help folded.
        navigation.replace('EmailCheckScreen', { email });
      },
    );

  return (
    <View style={styles.help}>
      <Text testID="email-check-spam-message" style={styles.centred}>
        E-Postanızın spam kutusunu kontrol edin
      </Text>
      <Text color={colors.hint} style={styles.centred}>
        veya
      </Text>
      <Text testID="email-check-new-email-message" style={styles.centred}>
        Yeni bir mail adresi girin
      </Text>
      <AddressField
        testID="email-check-new-email-input"
        placeholder="E-Posta"
        value={email}
        onChangeText={setEmail}
        returnKeyType="send"
        onSubmitEditing={press}
      />
      <PillButton testID="email-check-send-button" label="Gönder" loading={isBusy} onPress={press} />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { alignItems: 'center', paddingTop: 8 },
  centred: { textAlign: 'center' },
  toggle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 44 },
  help: { gap: 4 },
});
