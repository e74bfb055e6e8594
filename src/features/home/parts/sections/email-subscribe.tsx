/*
 * Shows a subscription form with an address, a consent box and a send button. Address and consent
 * sit together in one state object, which typing and ticking change in part. Sending passes both
 * to the caller along with a callback, and the form keeps its contents until the caller runs that
 * callback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CustomCheckBox } from '@/components/fields/custom-check-box';
import { Picture } from '@/components/picture';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import { TextField, TextFieldBox } from '@/components/text-field';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize, getTabletSize } from '@/core/helpers/size';
import { Drawing } from '@/icons/drawing';

interface EmailSubscribeProps {
  /** `onAccepted` empties the form, unless another address stands there by then. */
  onSend: (email: string, hasConsent: boolean, onAccepted: () => void) => void;
}

/**
 * Serves as first state, as reset value and as the type of a partial change, so a new form field
 * needs its starting value here.
 */
const blank = { email: '', hasConsent: false };

export function EmailSubscribe({ onSend }: EmailSubscribeProps) {
  const [form, setForm] = useState(blank);
  const { email, hasConsent } = form;
  // Merges into the state held at that moment, not the one of this render. Typing and ticking
  // before the next render therefore both survive.
  const change = (part: Partial<typeof blank>) => setForm((held) => ({ ...held, ...part }));
  // `email` is the address of the render whose button was pressed, `held` the state when the
  // callback runs. If a@x was sent and a@x still stands there, address and consent are both
  // cleared; if b@x has been typed meanwhile, the same object is returned and nothing changes.
  const empty = () => setForm((held) => (held.email === email ? blank : held));

  return (
    <View style={styles.box}>
      <Picture source={require('@/assets/png/kosanadam.png')} style={styles.picture} />
      <Text fontSize={getResponsiveFontSize(20, 24)} color={colors.black}>
        Üyelere özel indirimlere ve harika fiyatlara erişim sağlayın
      </Text>
      <TextFieldBox style={styles.field}>
        <Drawing name="ContactIcon" width={18} />
        <TextField
          testID="homepage-email-subscribe-input"
          accessibilityLabel="E-posta adresi"
          value={email}
          onChangeText={(text) => change({ email: text })}
          placeholder="ornek@eposta.com"
          keyboardType="email-address"
          inputMode="email"
          autoCapitalize="none"
          autoComplete="email"
          style={styles.input}
        />
      </TextFieldBox>
      <View style={styles.consent}>
        <CustomCheckBox
          testID="homepage-email-subscribe-checkbox"
          accessibilityLabel={consentText}
          isChecked={hasConsent}
          onValueChange={(isTicked) => change({ hasConsent: isTicked })}
          size={getTabletSize(20, 30)}
          shape="square"
          borderColor={colors.ink}
        />
        <Touchable
          testID="homepage-email-subscribe-consent"
          onPress={() => change({ hasConsent: !hasConsent })}
          style={styles.consentText}
        >
          <Text look="caption" color={colors.black}>
            {consentText}
          </Text>
        </Touchable>
      </View>
      <PillButton
        testID="homepage-email-subscribe-button"
        label="Gönder"
        color={colors.white}
        textStyle={styles.buttonLabel}
        onPress={() => onSend(email, hasConsent, empty)}
        style={styles.button}
      />
    </View>
  );
}

/**
 * Used both as the visible text and as the checkbox's accessibility label, so the two can't drift
 * apart. Pressing the text toggles the box too.
 */
const consentText = "%50'ye varan Fırsat ve Kampanyalardan haberdar olmak istiyorum";

/**
 * The picture is positioned absolutely and drawn first, so the form's contents lie over it, and
 * `overflow` clips it to the box's round corners. The field's radius of 25 is half its height,
 * which gives it round ends.
 */
const styles = StyleSheet.create({
  box: {
    gap: 16,
    marginHorizontal: 20,
    padding: 24,
    borderRadius: getTabletSize(26, 32),
    overflow: 'hidden',
    backgroundColor: colors.sun,
  },
  picture: { position: 'absolute', right: 0, bottom: 0, width: 130, height: 130 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 50,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.ink,
    borderRadius: 25,
    backgroundColor: colors.white,
  },
  input: { flex: 1, height: '100%' },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  consentText: { flex: 1 },
  button: { alignSelf: 'flex-start', minWidth: 140 },
  buttonLabel: { color: colors.ink },
});
