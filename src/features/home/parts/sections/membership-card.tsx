/*
 * Draws a one-line invitation to become a member. The whole card is the button; the underlined
 * words at its end merely look like a link and have no handler of their own.
 */
import { StyleSheet } from 'react-native';

import { colors } from '@/components/colors';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import { getResponsiveFontSize } from '@/core/helpers/size';
import { Drawing } from '@/icons/drawing';

export function MembershipInvitation({ onPress }: { onPress: () => void }) {
  // Shared by both texts, so that they stay the same size on one line.
  const fontSize = getResponsiveFontSize(12, 14);
  return (
    <Touchable testID="homepage-membership-button" onPress={onPress} style={styles.card}>
      <Drawing name="club-mark" width={16} color={colors.accent} />
      <Text fontSize={fontSize} style={styles.words}>
        Ayrıcalıklar seni bekliyor!
      </Text>
      <Text fontFamily="semibold" fontSize={fontSize} color={colors.accent} style={styles.link}>
        Üye Ol
      </Text>
    </Touchable>
  );
}

/**
 * `words` takes up the free width, which pushes the link to the right edge and lets a long text
 * wrap instead of pushing it out.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 20,
    padding: 16,
    borderRadius: 13,
    backgroundColor: colors.tint,
  },
  words: { flex: 1 },
  link: { textDecorationLine: 'underline' },
});
