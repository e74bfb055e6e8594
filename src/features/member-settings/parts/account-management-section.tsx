/*
 * Draws a card that warns that its actions can't be undone and offers them as underlined links. It
 * keeps no state and asks nothing back: a press calls the caller's callback at once, so a question
 * before the deletion has to come from the caller.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { AccountUser } from '@/core/records/member';

import { FormSection } from './form-section';

interface AccountManagementSectionProps {
  /**
   * Just isLoyaltyMember is read. When it is false, the link for leaving the club isn't rendered
   * and the delete link stands alone in the row.
   */
  accountUser: AccountUser;
  deleteAccountPressed: () => void;
  deleteZvClubMemberPressed: () => void;
}

export function AccountManagementSection({
  accountUser,
  deleteAccountPressed,
  deleteZvClubMemberPressed,
}: AccountManagementSectionProps) {
  return (
    <FormSection title="Hesap Yönetimi">
      <View style={styles.content}>
        <Text style={styles.text}>Bu bölümde yapacağınız işlemler kalıcıdır ve geri alınamaz.</Text>
        <Text look="prose" color={colors.hint} style={styles.text}>
          Hesabınızla birlikte tüm verileriniz sistemden silinir. Lütfen bu işlemi yalnızca emin olduğunuzda
          gerçekleştirin.
        </Text>
        <View style={styles.links}>
          {accountUser.isLoyaltyMember && (
            <Touchable
              testID="account-leave-club-link"
              accessibilityRole="link"
              hitSlop={8}
              onPress={deleteZvClubMemberPressed}
            >
              <Text style={styles.link}>ZV Üyeliğimi Sonlandır</Text>
            </Touchable>
          )}
          <Touchable testID="account-delete-link" accessibilityRole="link" hitSlop={8} onPress={deleteAccountPressed}>
            <Text look="emphasis" color={colors.errorFrame} style={styles.link}>
              Hesabımı Sil
            </Text>
          </Touchable>
        </View>
      </View>
    </FormSection>
  );
}

/**
 * flexWrap lets the second link move to a new line where the row is too narrow for both, and the
 * gap of 24 then also keeps the lines apart.
 */
const styles = StyleSheet.create({
  content: { gap: 10, paddingTop: 12 },
  text: { lineHeight: 20 },
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: 24, paddingVertical: 8 },
  link: { textDecorationLine: 'underline' },
});
