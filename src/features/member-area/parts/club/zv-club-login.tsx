/*
 * Shows what the club offers and a button that opens the dialog for joining it. The user is only
 * passed on to that dialog. The card doesn't check whether the user is a member already, so the
 * parent has to decide when to draw it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Card } from '@/components/card';
import { ZvClubMemberModal } from '@/components/club/zv-club-member-modal';
import { colors } from '@/components/colors';
import { PillButton } from '@/components/pill-button';
import { Text } from '@/components/text';
import type { AccountUser } from '@/core/records/member';
import { Drawing } from '@/icons/drawing';

import { ZvClubCards } from './zv-club-cards';

/** Invites a member into the club. */
export function ZvClubLogin({ user }: { user: AccountUser }) {
  // The modal stays mounted and gets both this flag and its setter: the button sets it to true,
  // and the modal can set it back to close itself. Without the setter the dialog would have no way
  // to report that it was closed.
  const [isJoining, setIsJoining] = useState(false);
  return (
    <Card testID="account-zv-club-login" style={styles.card}>
      <Drawing name="club-logo" width={81} />
      <Text color={colors.hint} style={styles.text}>
        Otel ve tur rezervasyonlarınızdan puan kazanın, sonraki tatillerinizde harcayın: VA Rude, harcadıkça kazandıran
        bir ayrıcalıklar dünyası.
      </Text>
      <ZvClubCards />
      <PillButton
        testID="account-zv-club-join-button"
        label="VA Rude'a Üye Ol"
        color={colors.white}
        onPress={() => setIsJoining(true)}
        style={styles.button}
        textStyle={styles.label}
      />
      <ZvClubMemberModal modalVisible={isJoining} setModalVisible={setIsJoining} user={user} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  text: { lineHeight: 21 },
  button: { borderWidth: 1, borderColor: colors.accent },
  label: { color: colors.accent },
});
