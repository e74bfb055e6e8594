/*
 * Renders the consents of the last sign-up form and the links to their legal texts. Ticks go
 * straight into the shared form, and a pressed link is left to the caller's openPage. The explicit
 * consent is the one box here with a ref and an error, as it is the one with a field rule; a
 * missing message channel is found later by findLastErrors.
 */
import { StyleSheet, View } from 'react-native';

import { ConsentBox } from '@/components/legal/consent-box';
import { LegalLink, LegalText } from '@/components/legal/legal-text';
import { AGREEMENTS, type LegalDocument } from '@/core/helpers/legal-pages';

import type { SignInUpCompleteValues } from '../logic/sign-up-form';

import type { SignUpFormProps } from './complete-form';

interface ConsentFormProps extends SignUpFormProps {
  openPage: (page: LegalDocument) => void;
}

/**
 * The const assertion keeps the field names literal, so that each can index the form's values. A
 * further channel also has to be added to noChannels and to the rule that wants at least one.
 */
const channels = [
  { field: 'emailConfirm', label: 'E-posta', testID: 'signinup-complete-email-checkbox' },
  { field: 'smsConfirm', label: 'SMS', testID: 'signinup-complete-sms-checkbox' },
  { field: 'callConfirm', label: 'Telefon', testID: 'signinup-complete-call-checkbox' },
] as const;

/**
 * Spread into the change when consent to messages is withdrawn. Without it a ticked SMS box would
 * vanish from the screen but remain true in the form. When consent is given, nothing is added and
 * the channels keep their values.
 */
const noChannels: Partial<SignInUpCompleteValues> = { emailConfirm: false, smsConfirm: false, callConfirm: false };

/**
 * The channel boxes are rendered while messageConfirm is true. Each one writes its own field
 * through a computed key, so one handler serves them all.
 */
export function ConsentForm({ form, openPage }: ConsentFormProps) {
  const { values, change } = form;
  // Builds the page from the agreement's entry, and the key type turns a misspelt agreement into a
  // type error. The words are passed separately because the sentence around a link inflects them,
  // with the Turkish suffix outside the link.
  const link = (agreement: keyof typeof AGREEMENTS, words: string) => {
    const { TITLE, URI } = AGREEMENTS[agreement];
    return (
      <LegalLink page={{ title: TITLE, uri: URI }} onPress={openPage}>
        {words}
      </LegalLink>
    );
  };
  return (
    <View style={styles.boxes}>
      <ConsentBox
        testID="signinup-complete-club-checkbox"
        isChecked={values.clubConfirm}
        onValueChange={(clubConfirm) => change({ clubConfirm })}
      >
        {link('ZV_CLUB_MEMBERSHIP', 'VA Rude Üyelik Sözleşmesi')}
        {"'ni ve "}
        {link('ZV_CLUB_CONSENT', 'VA Rude Açık Rıza Metinleri')}
        {"'ni onaylıyorum."}
      </ConsentBox>
      <LegalText>
        {link('ZV_CLUB_LIGHTING_TEXT', 'VA Rude Aydınlatma Metni')}
        {"'ne ulaşabilirsiniz."}
      </LegalText>
      <View ref={form.refOf('consentConfirm')} collapsable={false}>
        <ConsentBox
          testID="signinup-complete-kvkk-checkbox"
          isChecked={values.consentConfirm}
          onValueChange={(consentConfirm) => change({ consentConfirm })}
          error={form.errorOf('consentConfirm')}
        >
          {'KVKK kapsamında hazırlanan '}
          {link('KVKK_CONSENT', 'Açık Rıza Metni')}
          {"'ni onaylıyorum."}
        </ConsentBox>
      </View>
      <ConsentBox
        testID="signinup-complete-commercial-checkbox"
        isChecked={values.messageConfirm}
        onValueChange={(messageConfirm) => change({ messageConfirm, ...(!messageConfirm && noChannels) })}
      >
        {'ZentraVoya tarafından 6563 sayılı ETK kapsamında '}
        {link('COMMERCIAL_ETK', 'ticari elektronik ileti')}
        {' gönderimine onay veriyorum.'}
      </ConsentBox>
      {values.messageConfirm && (
        <View style={styles.channels}>
          {channels.map(({ field, label, testID }) => (
            <View key={field} style={styles.channel}>
              <ConsentBox
                testID={testID}
                isChecked={values[field]}
                onValueChange={(isChecked) => change({ [field]: isChecked })}
              >
                {label}
              </ConsentBox>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Three channels of at least 90 with two gaps of 12 need a width of 294 or more to share a row;
 * otherwise they wrap.
 */
const styles = StyleSheet.create({
  boxes: { gap: 16 },
  channels: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  channel: { minWidth: 90 },
});
