/*
 * Greets a guest with an icon, an invitation and a login button, stacked in one card. It doesn't
 * check whether someone is logged in: the caller decides when to draw it and where the button
 * leads.
 */
import { StyleSheet } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { MainButtonNew } from '@/components/main-button';
import { Text } from '@/components/text';
import { FeaturesSvg } from '@/icons/features-svg';

import { Avatar } from './avatar';

/** Shown to guests in place of the profile. */
export function LoginSection({ onPress }: { onPress: () => void }) {
  // The invitation is a string in braces because \n is a line break only there; as plain JSX text
  // it would show up as a backslash and a letter.
  return (
    <Card testID="account-login-section" style={styles.card}>
      <Avatar>
        <FeaturesSvg icon="person" width={28} height={28} color={colors.accent} />
      </Avatar>
      <Text role="heading" look="title">
        Hoşgeldiniz
      </Text>
      <Text color={colors.hint} style={styles.invitation}>
        {'Üyelere özel fiyatlardan\nyararlanmak için giriş yap.'}
      </Text>
      <MainButtonNew testID="account-login-button" label="Giriş Yap" color={colors.accent} onPress={onPress} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 10, paddingVertical: 20 },
  invitation: { marginBottom: 6, lineHeight: 21, textAlign: 'center' },
});
