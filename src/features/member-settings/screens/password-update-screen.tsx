/*
 * Lets a member change the password. A press on the button goes through form.check, which calls
 * save once the fields have no errors; save asks for a yes, and only then is the request sent
 * through changeMember. Success closes the page. isBusy shows the button as loading.
 */
import { StyleSheet, View } from 'react-native';

import { CardPage } from '@/components/card-page';
import { useQuestion } from '@/components/dialogs/use-question';
import { FormTextInput } from '@/components/fields/form-text-input';
import { useForm } from '@/components/fields/use-form';
import { useShowField } from '@/components/form-scroll';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import { accountAPI } from '@/core/services/account-api';
import { changeMember } from '@/core/services/member-change';
import { usePressRequest } from '@/core/services/use-request';
import { FeaturesSvg } from '@/icons/features-svg';

import { useCloseWithMember } from '../actions/use-close-with-member';
import { emptyPasswords, findPasswordErrors } from '../logic/password-form';
import { FormSection } from '../parts/form-section';
import { SaveButton } from '../parts/save-button';

export function PasswordUpdateScreen() {
  return (
    <CardPage title="Şifre Bilgilerim">
      <PasswordForm />
    </CardPage>
  );
}

/**
 * Rendered inside CardPage and not merged with the screen, so its hooks run below CardPage and can
 * read a context provided there.
 */
function PasswordForm() {
  const { close } = useCloseScreen();
  useCloseWithMember();
  // With 'early', typing into one field already marks the other empty ones as required.
  const form = useForm(emptyPasswords, findPasswordErrors, { errorsShow: 'early' });
  const showField = useShowField();
  const { ask, questionDialog } = useQuestion();
  const { isBusy, send } = usePressRequest();

  function save() {
    // Both values are taken here and kept by the callbacks below, so what is sent is what was
    // checked. They aren't trimmed, because a space can be part of a password: ' old ' is sent
    // with both its spaces.
    const { currentPassword: oldPassword, newPassword } = form.values;
    ask('Şifreyi değiştirmek istediğinize emin misiniz?.', () =>
      send(() =>
        changeMember({
          // The member's ids are handed in by changeMember and not read from a render of this
          // form.
          ask: ({ memberId, memberLoginId }) =>
            accountAPI.updatePassword({ memberId, memberLoginId, oldPassword, newPassword }),
          onDone: close,
          success: 'Şifreniz başarıyla güncellendi.',
        }),
      ),
    );
  }

  // Shared by the new password and its repetition, so that the system treats both as a password
  // being created and doesn't fill in the old one. `as const` keeps the literal types that the
  // input's props ask for.
  const newPassword = { autoComplete: 'new-password', textContentType: 'newPassword' } as const;
  // confirmPassword is there for the comparison alone and isn't part of the request. As the last
  // field it names no next one.
  return (
    <FormSection>
      <FormTextInput
        form={form}
        field="currentPassword"
        next="newPassword"
        testID="password-update-current-input"
        placeholder="Mevcut Şifre"
        secureText
        autoComplete="current-password"
        textContentType="password"
      />
      <FormTextInput
        {...newPassword}
        form={form}
        field="newPassword"
        next="confirmPassword"
        testID="password-update-new-input"
        placeholder="Yeni Şifre"
        secureText
      />
      <FormTextInput
        {...newPassword}
        form={form}
        field="confirmPassword"
        testID="password-update-confirm-input"
        placeholder="Yeni Şifre (Tekrar)"
        secureText
      />
      <View style={styles.hint}>
        <FeaturesSvg icon="info" width={20} height={20} />
        <Text look="note" style={styles.text}>
          Şifreniz en az 8 karakterli olup bir özel sayı ve bir özel işaret içermelidir.
        </Text>
      </View>
      <SaveButton testID="password-update-save-button" loading={isBusy} onPress={() => form.check(save, showField)} />
      {questionDialog}
    </FormSection>
  );
}

const styles = StyleSheet.create({
  hint: { flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: 12 },
  text: { flex: 1, lineHeight: 18 },
});
