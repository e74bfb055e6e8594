/*
 * Draws the privacy notice and four consent boxes of the call-back form. Each box reads its tick
 * and its error from the shared form and writes changes back there, so nothing is stored here. The
 * links in the texts hand their legal document to openPage, which leaves opening it to the owner.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { Form } from '@/components/fields/use-form';
import { ConsentBox } from '@/components/legal/consent-box';
import { LegalLink, LegalText } from '@/components/legal/legal-text';
import { LEGAL_DOCUMENTS, type LegalDocument } from '@/core/helpers/legal-pages';

import type { CallMeFormValues } from '../logic/call-me-form';

interface ConsentFieldsProps {
  form: Form<CallMeFormValues>;
  openPage: (page: LegalDocument) => void;
}

/**
 * Limits box to these four fields, so the name of another field doesn't compile.
 */
type Consent = 'explicitConsent' | 'commercialConsent' | 'phoneConsent' | 'smsConsent';

/** Consents that are needed before the agency may ring. */
export function ConsentFields({ form, openPage }: ConsentFieldsProps) {
  // Ties one field to its box. The outer View carries the form's ref for the field;
  // collapsable={false} keeps Android from dropping that View as mere layout, which would leave
  // the ref with nothing to measure.
  const box = (field: Consent, testID: string, words: ReactNode, style?: ViewStyle) => (
    <View ref={form.refOf(field)} collapsable={false} style={style}>
      <ConsentBox
        hasErrorLine
        testID={testID}
        isChecked={form.values[field]}
        onValueChange={(isChecked) => form.change({ [field]: isChecked })}
        error={form.errorOf(field)}
      >
        {words}
      </ConsentBox>
    </View>
  );
  // Texts beside a link are written as quoted strings because JSX drops blanks at line ends, and
  // the words would run into the link.
  return (
    <View style={styles.consents}>
      <LegalText style={styles.notice}>
        {'Kişisel Verileriniz, 6698 sayılı yasa ve '}
        <LegalLink testID="call-me-notice-link" page={LEGAL_DOCUMENTS.KVKK_LIGHTING} onPress={openPage}>
          Aydınlatma Metni
        </LegalLink>
        {' kapsamında işlenmektedir.'}
      </LegalText>
      {box(
        'explicitConsent',
        'call-me-explicit-consent-checkbox',
        <>
          {'KVKK kapsamında hazırlanan '}
          <LegalLink testID="call-me-consent-link" page={LEGAL_DOCUMENTS.KVKK_CONSENT} onPress={openPage}>
            Açık Rıza Metni
          </LegalLink>
          {"'ni onaylıyorum."}
        </>,
      )}
      {box(
        'commercialConsent',
        'call-me-commercial-consent-checkbox',
        'ZentraVoya tarafından 6563 sayılı ETK kapsamında ticari elektronik ileti gönderimine onay veriyorum.',
      )}
      <View style={styles.channels}>
        {box('phoneConsent', 'call-me-phone-consent-checkbox', 'Telefon*', styles.channel)}
        {box('smsConsent', 'call-me-sms-consent-checkbox', 'SMS', styles.channel)}
      </View>
    </View>
  );
}

/**
 * With flex 1 the two channel boxes share the row equally.
 */
const styles = StyleSheet.create({
  consents: { gap: 4, marginTop: 8 },
  notice: { marginBottom: 8 },
  channels: { flexDirection: 'row', gap: 12 },
  channel: { flex: 1 },
});
